/** A phone's back button leads back through the screens by itself. */
export const takeWayBack = (_goBack: () => void) => () => {};
