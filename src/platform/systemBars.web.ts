/** The browser chooses the tone of its own bars. */
export const setStatusBarIcons = (_tone: 'dark' | 'light'): void => {};
