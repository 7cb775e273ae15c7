/** Leaves out the screens and tabs behind, which load at their own pace. */
export const inFront = { ignore: '[aria-hidden=true] *' };
