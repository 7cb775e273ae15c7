/*
 * Checks the picture screen from outside: where its form stands, which colour it asks for the
 * status bar and gives back on leaving, and whether the keyboard scrolls it. The keyboard is a
 * mock whose listener the tests call by hand.
 */
import { renderInApp } from '@test/renderInApp';
import { screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useContextGeometry } from '@/ui/theme/GeometryProvider';
import { UXScreenImageGradient } from './UXScreenImageGradient';

/**
 * Hoisted along with the mock below, whose factory runs before the rest of this module.
 */
const keyboard = vi.hoisted(() => ({ tell: (_isShown: boolean) => {} }));
vi.mock('@/platform/keyboard', () => ({
  followKeyboard: (listener: (isShown: boolean) => void) => {
    keyboard.tell = listener;
    return () => {};
  },
  dismissKeyboard: () => {},
}));

const picture = 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" width="4" height="4"/>';

test('a form stands at the foot of the picture, under which the status bar is clear', async () => {
  function SignIn() {
    // Read outside the picture screen, so the colour can still be seen after that screen is gone.
    const { colorStatusBar } = useContextGeometry();
    const [isShown, setIsShown] = useState(true);
    if (!isShown) return <PVLLabel>{`Next: ${colorStatusBar}`}</PVLLabel>;
    return (
      <UXScreenImageGradient
        imageSource={picture}
        styleContent={{ padding: 10, paddingBottom: 30 }}
      >
        <PVLLabel>{colorStatusBar}</PVLLabel>
        <PVLButton title="Sign in" onPress={() => setIsShown(false)} />
      </UXScreenImageGradient>
    );
  }
  renderInApp(<SignIn />);
  // The last two digits are the alpha: 00 is fully clear, and the `cc` expected after leaving is
  // 204 of 255, or 0.8.
  await screen.findByText('#ffffff00');
  const button = screen.getByRole('button', { name: 'Sign in' });
  // 30 is the form's own `paddingBottom`, which wins over its `padding` of 10.
  expect(innerHeight - button.getBoundingClientRect().bottom).toBe(30);

  // Unmounts the picture screen, which has to release the status bar colour it forced.
  await userEvent.click(button);
  await screen.findByText('Next: #ffffffcc');
});

// The filler of 2000 pushes the last field out of the window, so it comes into sight only if
// something scrolls.
test.each([
  { keyboardBehavior: 'scrollToEnd', isEndInSight: true },
  { keyboardBehavior: undefined, isEndInSight: false },
] as const)('a long form answers the keyboard as asked: $keyboardBehavior', async (form) => {
  renderInApp(
    <UXScreenImageGradient imageSource={picture} keyboardBehavior={form.keyboardBehavior}>
      <View style={{ height: 2000 }} />
      <PVLLabel>Last field</PVLLabel>
    </UXScreenImageGradient>,
  );
  const field = await screen.findByText('Last field');
  keyboard.tell(true);
  const isInSight = () => field.getBoundingClientRect().bottom <= innerHeight;
  // Gives an unwanted scroll time to happen. Without this pause the second case would pass at
  // once, before anything could move.
  await new Promise((resolve) => setTimeout(resolve, 50));
  await waitFor(() => expect(isInSight()).toBe(form.isEndInSight));
});
