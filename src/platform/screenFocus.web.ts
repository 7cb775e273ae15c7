import type { HostInstance } from 'react-native';

/** What has the focus now, to be handed to `returnFocus`. */
export const getFocused = (): unknown => document.activeElement;

/** Lets the keyboard and screen readers continue inside a view that has just come up. */
export function moveFocusTo(view: HostInstance | null): void {
  const element = view as unknown as HTMLElement | null; // In a browser a view is its element.
  if (element?.contains(document.activeElement)) return; // a field has taken it already
  element?.focus({ preventScroll: true });
}

/** Gives the focus back, unless the member has moved it meanwhile. */
export function returnFocus(to: unknown): void {
  const isFree = !document.activeElement || document.activeElement === document.body;
  if (isFree && to instanceof HTMLElement) to.focus({ preventScroll: true });
}
