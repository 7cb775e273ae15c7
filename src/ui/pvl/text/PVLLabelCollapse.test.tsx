/*
 * Runs the collapsible text in a real browser and reads its state from what a user meets: the name
 * of the button at its end and the height of the text in pixels.
 */
import { renderInApp } from '@test/renderInApp';
import { fireEvent, screen } from '@testing-library/react';
import { View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { PVLLabelCollapse } from './PVLLabelCollapse';

const findText = () => screen.findByText(/^One/);
const findMark = (name: string) => screen.findByRole('button', { name });

test('a long text opens and folds at a press anywhere on it, or by the keyboard', async () => {
  renderInApp(<PVLLabelCollapse text={'One\nTwo\nThree'} />);
  // The button appears only after the text has been measured, so waiting for it comes before any
  // check of the height.
  await findMark('…see more');
  // Lines are 20 high here: two make 40 when folded, all three make 60 when opened.
  expect((await findText()).clientHeight).toBe(40);

  await userEvent.click(await findText());
  await findMark('Collapse');
  expect((await findText()).clientHeight).toBe(60);

  await userEvent.tab();
  await userEvent.keyboard('{Enter}');
  await findMark('…see more');
  expect((await findText()).clientHeight).toBe(40);
});

test('the marks come and go with the room and with the text', async () => {
  const block = (width: number, text: string) => (
    <View style={{ width }}>
      <PVLLabelCollapse text={text} maxNumberOfLines={1} />
    </View>
  );
  const view = renderInApp(block(300, 'One line that just fits in'));
  fireEvent.click(await findText());
  expect(screen.queryByRole('button')).toBeNull();

  view.rerender(block(100, 'One line that just fits in'));
  await findMark('…see more');
  view.rerender(block(100, 'One'));
  // The old line count stays in use until the new text is measured, so the button goes a moment
  // later.
  await expect.poll(() => screen.queryByRole('button')).toBeNull();
});

test('a link in the text opens its page and leaves the text folded', async () => {
  const open = vi.fn();
  const text = 'One https://club.example\nTwo\nThree';
  renderInApp(<PVLLabelCollapse text={text} onLinkPress={open} />);
  await findMark('…see more');
  await userEvent.click(await screen.findByRole('link'));
  expect(open).toHaveBeenCalledExactlyOnceWith('https://club.example');
  // Had the press on the link also reached the block, the button would now read "Collapse".
  await findMark('…see more');
});
