/** A page gets no event for the on-screen keyboard: the browser makes room for it by itself. */
export const followKeyboard = (_listener: (isShown: boolean) => void) => () => {};

export function dismissKeyboard(): void {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
}
