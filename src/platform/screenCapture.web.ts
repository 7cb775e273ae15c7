/** A page cannot keep itself out of screenshots. */
export const preventScreenCapture = (): (() => void) => () => {};
