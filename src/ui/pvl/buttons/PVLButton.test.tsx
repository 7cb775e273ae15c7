/*
 * Tests the button in a real browser, because sizes, computed colours and hit areas need a real
 * layout. The cases cover pressing and resting, the colours of each state, the heights and reach
 * of the sizes, and titles that wrap.
 */
import { renderInApp } from '@test/renderInApp';
import { screen, waitFor } from '@testing-library/react';
import { View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { PVLButton } from './PVLButton';

/**
 * Reads the colours as the browser computes them, whichever style in the list supplied them.
 */
const look = (title: string) => {
  const { backgroundColor, borderTopColor, borderTopWidth, color } = getComputedStyle(
    screen.getByRole('button', { name: title }),
  );
  return { backgroundColor, borderTopColor, borderTopWidth, color };
};

test('a button is pressed by finger and keyboard, unless it rests', async () => {
  const onPress = vi.fn();
  renderInApp(
    <>
      <PVLButton title="Book" onPress={() => onPress('Book')} />
      <PVLButton title="Pay" loading onPress={() => onPress('Pay')} />
      <PVLButton title="Leave" disabled onPress={() => onPress('Leave')} />
    </>,
  );
  await userEvent.click(await screen.findByRole('button', { name: 'Book' }));
  // The click before has left the focus on the button, so Enter presses it a second time.
  await userEvent.keyboard('{Enter}');
  expect(onPress.mock.calls).toEqual([['Book'], ['Book']]);

  const pay = screen.getByRole('button', { name: 'Pay' });
  const leave = screen.getByRole('button', { name: 'Leave' });
  expect(pay.getAttribute('aria-busy')).toBe('true');
  expect(leave.getAttribute('aria-disabled')).toBe('true');
  // Clicks sent straight to the element don't wait for it to become enabled. The count has to stay
  // at the two presses of the first button.
  pay.click();
  leave.click();
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('each kind of button has its colours in every state', async () => {
  renderInApp(
    <>
      <PVLButton tag="p" title="filled" />
      <PVLButton tag="p" title="filled loading" loading />
      <PVLButton tag="p" title="filled disabled" disabled />
      <PVLButton title="outlined" />
      <PVLButton title="outlined disabled" disabled />
    </>,
  );
  await screen.findByText('filled');
  expect(look('filled').backgroundColor).toBe('rgb(82, 148, 150)');
  expect(look('filled loading').backgroundColor).toBe('rgb(61, 110, 112)');
  // Halfway between the filled colour and white: (82 + 255) / 2 = 168.5, rounded to 169.
  expect(look('filled disabled').backgroundColor).toBe('rgb(169, 202, 203)');
  expect(look('outlined')).toMatchObject({
    backgroundColor: 'rgb(255, 255, 255)',
    borderTopColor: 'rgb(227, 227, 227)',
    borderTopWidth: '1px',
  });
  // The border fades in the same way: (227 + 255) / 2 = 241.
  expect(look('outlined disabled').borderTopColor).toBe('rgb(241, 241, 241)');
});

test('a filled and an outlined button are equally large, and a small one is easy to hit', async () => {
  const onPress = vi.fn();
  renderInApp(
    <div style={{ padding: 20 }}>
      <PVLButton tag="p" title="filled" />
      <PVLButton tag="s" title="outlined" />
      <div style={{ height: 20 }} />
      <PVLButton size="s" title="small" onPress={onPress} />
    </div>,
  );
  const box = (title: string) =>
    screen.getByRole('button', { name: title }).getBoundingClientRect();
  await screen.findByText('filled');
  // A line of 20 and two paddings of 12.
  expect(box('filled').height).toBe(44);
  // Here each padding is 11 and the border adds 1 on either side, which gives 44 again.
  expect(box('outlined').height).toBe(44);

  const { top, left, height } = box('small');
  expect(height).toBe(28);
  // The small button is 28 high and reaches (44 - 28) / 2 = 8 beyond its box, so a point 7 above
  // it still belongs to it. The spacer keeps the outlined button away from that point.
  const beside = document.elementFromPoint(left + 20, top - 7) as HTMLElement;
  await waitFor(() => beside.click());
  expect(onPress).toHaveBeenCalledOnce();
});

test('a title without room for one line takes more, and the button beside it grows along', async () => {
  renderInApp(
    <View style={{ flexDirection: 'row', width: 240 }}>
      <PVLButton flex={1} title="Back" />
      <PVLButton flex={1} title="Continue with the payment" />
    </View>,
  );
  const title = await screen.findByText('Continue with the payment');
  const heights = screen.getAllByRole('button').map(({ offsetHeight }) => offsetHeight);
  // One line is 20 high, so more than that means the title has wrapped.
  expect(title.offsetHeight).toBeGreaterThan(20);
  expect(title.scrollWidth).toBeLessThanOrEqual(title.clientWidth);
  // The 24 are the paddings and borders above and below. A title of two lines, 40 high, makes both
  // buttons 64.
  expect(heights).toEqual([title.offsetHeight + 24, title.offsetHeight + 24]);
});
