/** A page has no say over the screen. */
export const brightenScreen = (): (() => void) => () => {};
