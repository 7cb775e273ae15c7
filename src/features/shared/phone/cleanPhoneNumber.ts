const keepDialable = (text: string) => text.replace(/[^+\d]/g, '');

/** A stored number as "+" and digits. One in national form counts as French. */
export const cleanPhoneNumber = (text?: string | null): string =>
  keepDialable((text ?? '').replace(/^00/, '+').replace(/^0/, '+33'));

/** What is typed into the phone field always starts with a dial code. */
export const toInternational = (text: string): string =>
  keepDialable(text === '' || text.startsWith('+') ? text : `+${text}`);
