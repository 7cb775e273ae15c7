/** Only a page has to say in which language it is written. */
export const setPageLanguage = (_tag: string): void => {};
