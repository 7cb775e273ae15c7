/*
 * Drives the keyboard context through a mocked platform module. The mock keeps the listener that
 * it is given, and the tests call that listener to play the device, while a probe inside the app
 * hands out the context.
 */
import { renderInApp } from '@test/renderInApp';
import { act, screen } from '@testing-library/react';
import { Text, TextInput, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { dismissKeyboard } from '@/platform/keyboard';
import { useContextKeyboard } from './KeyboardProvider';

/**
 * Hoisted because `vi.mock` is moved above the imports, and its factory needs this object.
 */
const device = vi.hoisted(() => ({ tell: (_isShown: boolean) => {} }));
vi.mock('@/platform/keyboard', () => ({
  followKeyboard: (listener: (isShown: boolean) => void) => {
    device.tell = listener;
    return () => {};
  },
  dismissKeyboard: vi.fn(),
}));

/**
 * Replaced on each render of the probe, so read its fields afresh after every event.
 */
let keyboard: ReturnType<typeof useContextKeyboard>;
function Probe() {
  keyboard = useContextKeyboard();
  return (
    <View style={{ flex: 1 }}>
      <TextInput aria-label="Name" />
      <Text>Beside</Text>
    </View>
  );
}

test('listeners hear of the keyboard from the next event until they are removed', async () => {
  renderInApp(<Probe />);
  await screen.findByText('Beside');
  const heard: string[] = [];
  const first = keyboard.addKeyboardListener((isShown) => heard.push(`first ${isShown}`));
  keyboard.addKeyboardListener((isShown) => heard.push(`second ${isShown}`));
  expect(keyboard.isKeyboardShown).toBe(false);

  // `act` applies the state update before the next line reads it.
  act(() => device.tell(true));
  expect(keyboard.isKeyboardShown).toBe(true);
  first.remove();
  act(() => device.tell(false));
  expect(keyboard.isKeyboardShown).toBe(false);
  // The first listener was removed between the two events and so misses the second.
  expect(heard).toEqual(['first true', 'second true', 'second false']);
});

test('a tap beside the fields dismisses the keyboard, and only while it is shown', async () => {
  renderInApp(<Probe />);
  const beside = await screen.findByText('Beside');
  await userEvent.click(beside);
  // Checked before the keyboard is shown; the count at the end covers both clicks.
  expect(dismissKeyboard).not.toHaveBeenCalled();
  act(() => device.tell(true));
  await userEvent.click(beside);
  expect(dismissKeyboard).toHaveBeenCalledOnce();
});
