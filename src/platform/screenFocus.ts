import { AccessibilityInfo, type HostInstance } from 'react-native';

/** What has the focus now, to be handed to `returnFocus`. A phone does not tell. */
export const getFocused = (): unknown => undefined;

/** Lets a screen reader continue on a view that has just come up. */
export function moveFocusTo(view: HostInstance | null): void {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}

export const returnFocus = (_to: unknown): void => {};
