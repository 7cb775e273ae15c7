/** A page has no say over the screen. */
export const brightenScreen = (): (() => void) => () => {};

/** A page cannot keep itself out of screenshots. */
export const preventScreenCapture = (): (() => void) => () => {};
