/**
 * Builds `tel:`, `sms:` and `mailto:` links from plain numbers, addresses and texts. The parts are
 * percent-encoded before they are joined, so a `?` or `&` in one of them can't start a field.
 */
type Recipients = string | string[];
export type Email = {
  to: Recipients;
  cc?: Recipients;
  bcc?: Recipients;
  subject?: string;
  body?: string;
};

export const listRecipients = (recipients: Recipients = []): string[] => [recipients].flat();

export const compactNumber = (number: string): string => number.replace(/\s/g, '');

/**
 * The plus returns only at the start: `+33 6+1` becomes `+336%2B1`.
 */
const encodeNumber = (number: string) =>
  encodeURIComponent(compactNumber(number)).replace(/^%2B/, '+');

/**
 * Encoding comes before the join, so a comma within an address becomes `%2C` and doesn't split it.
 */
const encodeRecipients = (recipients?: Recipients) =>
  listRecipients(recipients).map(encodeURIComponent).join(',').replaceAll('%40', '@');

export const phoneLink = (number: string): string => `tel:${encodeNumber(number)}`;

export const smsLink = (number: string, text: string): string =>
  `sms:${encodeNumber(number)}?body=${encodeURIComponent(text)}`;

export function emailLink({ to, cc, bcc, subject = '', body = '' }: Email): string {
  // Empty fields drop out, and with none left the `?` goes too.
  const query = Object.entries({
    cc: encodeRecipients(cc),
    bcc: encodeRecipients(bcc),
    subject: encodeURIComponent(subject),
    body: encodeURIComponent(body.replace(/\r?\n/g, '\r\n')),
  })
    .filter(([, value]) => value)
    .map(([name, value]) => `${name}=${value}`)
    .join('&');
  return `mailto:${encodeRecipients(to)}${query && `?${query}`}`;
}
