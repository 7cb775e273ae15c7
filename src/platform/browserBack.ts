/** On a phone the navigation library listens to the back button itself. */
export const interceptBrowserBack = (_goBack: () => boolean) => () => {};
