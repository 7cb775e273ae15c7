const keycaps = /[#-9]\uFE0F?\u20E3/g;
const beyondBasicPlane = /[\uD800-\uDBFF][\uDC00-\uDFFF]/g;
const symbolRanges =
  /[\u2190-\u21FF\u2600-\u27BF\u23E9-\u23F3\u23F8-\u23FA\u25AA\u25AB\u25FB-\u25FE]/g;
const singleSymbols =
  /[\u00A9\u00AE\u203C\u2049\u2122\u2139\u231A\u231B\u2328\u23CF\u24C2\u25B6\u25C0\u2934\u2935\u2B05-\u2B07\u2B1B\u2B1C\u2B50\u2B55\u3030\u303D\u3297\u3299]/g;
const emojiSelector = /\uFE0F/g;
/** Inside of a name a joiner may be part of its spelling. */
const blankEnds = /^[\s\u200D]+|[\s\u200D]+$/g;

/** A name without the emoji that the management service refuses. */
export const cleanForResamania2 = (text?: string | null): string =>
  [keycaps, beyondBasicPlane, symbolRanges, singleSymbols, emojiSelector, blankEnds].reduce(
    (rest, unwanted) => rest.replace(unwanted, ''),
    text ?? '',
  ) || 'non-spécifié';
