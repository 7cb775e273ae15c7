/*
 * Drives the code input with real browser typing, pasting and caret moves. `renderCode` mounts it
 * and returns `state`, which reads the boxes and the focus afresh at each call. Most cases turn on
 * a box that still holds an old character while new text arrives, since the input then has to tell
 * the two apart.
 */
import { renderInApp } from '@test/renderInApp';
import { act, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { PVLInputOpt } from './PVLInputOpt';

/**
 * `props` are spread last, so a case can replace the label or the callback.
 */
async function renderCode(props: ComponentProps<typeof PVLInputOpt>) {
  const onValueChange = vi.fn();
  renderInApp(<PVLInputOpt label="Code" onValueChange={onValueChange} {...props} />);
  const boxes = await screen.findAllByRole<HTMLInputElement>('textbox');
  return {
    boxes,
    onValueChange,
    /** What the boxes hold, a dot for an empty one, and the focused box. */
    state: () => [
      boxes.map(({ value }) => value || '.').join(''),
      boxes.indexOf(document.activeElement as HTMLInputElement) + 1,
    ],
  };
}

test('a code is typed in one go, corrected, and reported at every change', async () => {
  const { boxes, onValueChange, state } = await renderCode({});
  await userEvent.click(boxes[0] as HTMLElement);
  await userEvent.keyboard('12x34');
  // The `x` is refused without moving the focus, so the four digits fill four boxes and the fifth
  // waits.
  expect(state()).toEqual(['1234..', 5]);
  await userEvent.keyboard('{Backspace}{Backspace}9');
  // The first Backspace finds box 5 empty and clears box 4, the second finds box 4 empty and
  // clears box 3, where the 9 then goes.
  expect(state()).toEqual(['129...', 4]);
  expect(onValueChange.mock.calls.flat()).toEqual(['1', '12', '123', '1234', '123', '12', '129']);
});

// The columns after the props are the box, counted from 1, the pasted text, the boxes afterwards
// and the focused box. Pasted into box 4, `12a34` becomes `1234`; three digits fit and the last is
// dropped.
test.each<[string, ComponentProps<typeof PVLInputOpt>, number, string, string, number]>([
  ['a whole code', {}, 1, '123456', '123456', 6],
  ['more than fits', {}, 4, '12a34', '...123', 6],
  ['a part', { type: 'numeric+upper' }, 1, 'b7', 'B7....', 3],
  ['nothing usable', { defaultValue: '12' }, 2, 'abc', '12....', 2],
])('%s can be pasted', async (_, props, box, pasted, held, focused) => {
  const { boxes, state } = await renderCode(props);
  const field = boxes[box - 1] as HTMLElement;
  await userEvent.click(field);
  await userEvent.fill(field, pasted);
  expect(state()).toEqual([held, focused]);
});

// The caret stands before the old 1, the 1 is selected, or the caret stands after it. The raw text
// is then `1234561`, `123456` or `1123456`, and each must lose the old 1 but keep the new one.
test.each([
  [0, 0],
  [0, 1],
  [1, 1],
])('a code is pasted over one that begins alike, from %i to %i of its box', async (from, to) => {
  const { boxes, state } = await renderCode({ defaultValue: '199999' });
  const box = boxes[0] as HTMLInputElement;
  await userEvent.click(box);
  box.setSelectionRange(from, to);
  act(() => void document.execCommand('insertText', false, '123456'));
  expect(state()).toEqual(['123456', 6]);
});

// Typing 9 beside the old 1 gives `91` or `19`, depending on the caret; both must come out as 9.
test.each([0, 1])('a code is typed over an old one, with the caret at %i', async (caret) => {
  const { boxes, state } = await renderCode({ defaultValue: '123456' });
  for (const [index, character] of [...'90'].entries()) {
    const box = boxes[index] as HTMLInputElement;
    await userEvent.click(box);
    box.setSelectionRange(caret, caret);
    await userEvent.keyboard(character);
  }
  expect(state()).toEqual(['903456', 3]);
});

// Typing 1, 3 or 5 over its like changes no text, so the focus has to move on by the key press
// alone.
test('a code is typed over one that shares characters with it', async () => {
  const { boxes, state } = await renderCode({ defaultValue: '123456' });
  await userEvent.click(boxes[0] as HTMLElement);
  await userEvent.keyboard('143256');
  expect(state()).toEqual(['143256', 6]);
});

test('two characters typed before a phone has moved the focus are both kept', async () => {
  const { boxes, state } = await renderCode({ defaultValue: '1' });
  // With `focus` silenced, the 7 still arrives in box 1, behind the 4. The text `47` must then
  // count as two new characters, not as an old one and a new one.
  vi.spyOn(boxes[1] as HTMLElement, 'focus').mockImplementation(() => {});
  await userEvent.click(boxes[0] as HTMLElement);
  await userEvent.keyboard('47');
  expect(state()).toEqual(['47....', 3]);
});

test('Backspace clears the box, then the ones before it', async () => {
  const { boxes, onValueChange, state } = await renderCode({ defaultValue: '1234567' });
  // The seventh character has no box, and 0 means that no box has the focus.
  expect(state()).toEqual(['123456', 0]);
  await userEvent.click(boxes[1] as HTMLElement);
  const after = [];
  for (let press = 0; press < 4; press++) {
    await userEvent.keyboard('{Backspace}');
    after.push(state());
  }
  expect(after).toEqual([
    ['1.3456', 2],
    ['..3456', 1],
    ['..3456', 1],
    ['..3456', 1],
  ]);
  // The empty boxes leave no gap in the reported text. A Backspace in the empty first box is
  // reported too, hence four calls for four presses.
  expect(onValueChange).toHaveBeenLastCalledWith('3456');
  expect(onValueChange).toHaveBeenCalledTimes(4);
});
