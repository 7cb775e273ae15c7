/*
 * Puts four blocks with different settings side by side and compares which of them have a height
 * before, during and after the keyboard is shown.
 */
import { renderInApp } from '@test/renderInApp';
import { act, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { ViewKeyboardHider } from './ViewKeyboardHider';

/**
 * Receives the provider's listener when `followKeyboard` is called, so that the test can play the
 * device.
 */
const keyboard = vi.hoisted(() => ({ tell: (_isShown: boolean) => {} }));
vi.mock('@/platform/keyboard', () => ({
  dismissKeyboard: () => {},
  followKeyboard: (listener: typeof keyboard.tell) => {
    keyboard.tell = listener;
    return () => {};
  },
}));

test('the keyboard takes the room of what hides from it', async () => {
  // This padding alone makes a block 20 high, so one that kept it when collapsed would still count
  // as visible.
  const padding = { paddingVertical: 10 };
  renderInApp(
    <>
      <ViewKeyboardHider style={padding}>
        <Text>hides</Text>
      </ViewKeyboardHider>
      <ViewKeyboardHider style={padding} inverseVisible>
        <Text>appears</Text>
      </ViewKeyboardHider>
      <ViewKeyboardHider style={padding} forceVisible>
        <Text>stays</Text>
      </ViewKeyboardHider>
      <ViewKeyboardHider style={padding} forceVisible={false} inverseVisible>
        <Text>never shows</Text>
      </ViewKeyboardHider>
    </>,
  );
  await screen.findByText('hides');
  // Collapsed blocks keep their text in the document, so the height of the parent decides, and 0
  // filters it out.
  const visible = () =>
    screen
      .getAllByText(/./)
      .filter((text) => text.parentElement?.offsetHeight)
      .map((text) => text.textContent);

  expect(visible()).toEqual(['hides', 'stays']);
  act(() => keyboard.tell(true));
  expect(visible()).toEqual(['appears', 'stays']);
  act(() => keyboard.tell(false));
  expect(visible()).toEqual(['hides', 'stays']);
});
