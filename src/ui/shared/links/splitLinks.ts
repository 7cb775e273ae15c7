/** A stretch of a text. One with an `address` is a link to it. */
type TextPiece = { text: string; address?: string };

// No browser needs more, and every mark at the end of an address is looked at.
const webAddress = /\b(?:https?:\/\/|www\.)[^\s<>"«»“”]{1,2000}/gi;
const closingMarks = /[.,;:!?'’*_…]$/;

/** Leaves out the marks of the sentence around an address, and a bracket that it didn't open. */
function trimAddress(found: string): string {
  const count = (mark: string) => found.split(mark).length;
  const strayBracket =
    (found.endsWith(')') && count(')') > count('(')) ||
    (found.endsWith(']') && count(']') > count('['));
  return strayBracket || closingMarks.test(found) ? trimAddress(found.slice(0, -1)) : found;
}

/** Cuts a text into its web addresses and what stands between them. */
export function splitLinks(text: string): TextPiece[] {
  const pieces: TextPiece[] = [];
  let end = 0;
  for (const match of text.matchAll(webAddress)) {
    const found = trimAddress(match[0]);
    if (match.index > end) pieces.push({ text: text.slice(end, match.index) });
    pieces.push({ text: found, address: /^www/i.test(found) ? `https://${found}` : found });
    end = match.index + found.length;
  }
  if (end < text.length) pieces.push({ text: text.slice(end) });
  return pieces;
}
