/** On a phone the app covers the whole window. */
export const setPageColors = (_mode: 'light' | 'dark', _surface: string): void => {};

/** Only a page has to say in which language it is written. */
export const setPageLanguage = (_tag: string): void => {};
