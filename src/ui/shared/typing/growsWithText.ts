/** The style of a field of several lines. On a phone it grows by itself; a browser has to be told. */
export const growsWithText = { fieldSizing: 'content' } as object;
