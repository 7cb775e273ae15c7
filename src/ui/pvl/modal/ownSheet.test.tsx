/*
 * Tests sheets that a screen renders itself and controls through `visible`. The first tests check
 * that context and state still reach the content from the screen around it. The others drag with
 * the mouse from a control inside the sheet, and tell by the calls to `setVisible` whether the
 * sheet took the drag as a request to close.
 */
import { renderInApp } from '@test/renderInApp';
import { screen, waitFor } from '@testing-library/react';
import { type ReactNode, use, useState } from 'react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { createScreenContext } from '@/app/contexts';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { PVLWheelPicker } from '@/ui/pvl/inputs/PVLWheelPicker';
import { PVLModalSheet } from './PVLModalSheet';

const WorkoutName = createScreenContext('none');
const ShownName = () => <Text>{use(WorkoutName)}</Text>;

test("a sheet's content follows the contexts of its screen", async () => {
  // Both renders use this same element, so no new props reach the sheet; only the context can
  // bring "Back" to the text.
  const sheet = (
    <PVLModalSheet visible>
      <ShownName />
    </PVLModalSheet>
  );
  const { rerender } = renderInApp(<WorkoutName value="Legs">{sheet}</WorkoutName>);
  await screen.findByText('Legs');
  rerender(<WorkoutName value="Back">{sheet}</WorkoutName>);
  await screen.findByText('Back');
});

test("the caret stays in a sheet's field whose text is the screen's state", async () => {
  function Screen() {
    const [text, setText] = useState('ad');
    return (
      <PVLModalSheet visible>
        <PVLInputText label="Note" value={text} onChangeText={setText} />
      </PVLModalSheet>
    );
  }
  renderInApp(<Screen />);
  const field = await screen.findByRole<HTMLInputElement>('textbox');
  await userEvent.click(field);
  // The caret goes between a and d. Were it to jump to the end after the first letter, the result
  // would be "abdc".
  await userEvent.keyboard('{End}{ArrowLeft}bc');
  expect(field.value).toBe('abcd');
});

/** Drags from the top of the content to the bottom of the window. Returns the sheet's `setVisible`. */
async function dragDown(content: ReactNode, role: string) {
  // The mock records the request to close but leaves `visible` true, so the sheet stays mounted
  // for later checks.
  const setVisible = vi.fn();
  renderInApp(
    <PVLModalSheet visible setVisible={setVisible}>
      {content}
      <Text style={{ height: 300 }}>Foot</Text>
    </PVLModalSheet>,
  );
  const sheet = await screen.findByRole('dialog');
  // Full opacity and a bottom edge on the window's edge mean that the opening movement is over, so
  // the drag starts from a still target.
  await waitFor(() => expect(sheet.style.opacity).toBe('1'));
  await waitFor(() => expect(sheet.getBoundingClientRect().bottom).toBeCloseTo(innerHeight));
  await userEvent.dragAndDrop(screen.getByRole(role), document.body, {
    sourcePosition: { x: 30, y: 20 },
    targetPosition: { x: 30, y: innerHeight - 2 },
    steps: 30,
    force: true,
  });
  return setVisible;
}

test('a sheet dragged away by a button does not press it', async () => {
  const onPress = vi.fn();
  const setVisible = await dragDown(<PVLButton title="Delete" onPress={onPress} />, 'button');
  await waitFor(() => expect(setVisible).toHaveBeenCalledWith(false));
  expect(onPress).not.toHaveBeenCalled();
  // Only the click that ends the drag is dropped. A later key press has to work, and exactly once.
  await userEvent.keyboard('{Enter}');
  expect(onPress).toHaveBeenCalledOnce();
});

const options = [1, 2, 3].map((value) => ({ value, label: String(value) }));

// These controls have their own use for a mouse drag, so the sheet must not take it.
test.each([
  ['textbox', <PVLInputText key="field" defaultValue="Some text" />],
  ['slider', <PVLWheelPicker key="wheel" options={options} value={3} onValueChange={() => {}} />],
])('a mouse drag on a %s leaves the sheet in place', async (role, content) => {
  expect(await dragDown(content, role)).not.toHaveBeenCalled();
  // A bottom edge back on the window's edge shows that the sheet was not left part of the way
  // down.
  expect(screen.getByRole('dialog').getBoundingClientRect().bottom).toBeCloseTo(innerHeight);
});
