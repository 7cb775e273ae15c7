/** On a phone the app covers the whole window. */
export const setPageColors = (_mode: 'light' | 'dark', _surface: string): void => {};
