const longestIBAN = 34;

/** Writes an IBAN as on paper: capitals, in groups of four. */
export const formatIBAN = (text: string): string =>
  text
    .replace(/[^a-zA-Z0-9]/g, '')
    .toUpperCase()
    .slice(0, longestIBAN)
    .replace(/.{4}(?=.)/g, '$& ');
