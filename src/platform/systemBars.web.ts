/** The browser chooses the tone of its own bars. */
export const setStatusBarIcons = (_tone: 'dark' | 'light'): void => {};
export const setNavigationBarMode = (_mode: 'dark' | 'light'): void => {};
export const setStatusBarHidden = (_isHidden: boolean): void => {};
