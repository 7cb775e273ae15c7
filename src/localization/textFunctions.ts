type FillValue = string | number | null | undefined;

/**
 * Puts the values in the place of a text's marks, in order. A value too many ends up behind the
 * text, so a form without a mark is given an empty one.
 */
export function fillString(text: string, values: FillValue | FillValue[], mark = '§'): string {
  const list = Array.isArray(values) ? values : [values];
  return text
    .split(mark)
    .map((segment, index) => segment + (list[index] ?? ''))
    .join('');
}

export const capitalize = (text: unknown): string =>
  typeof text === 'string' ? text.charAt(0).toUpperCase() + text.slice(1) : '';

export const capitalizeAllWords = (text: unknown, separator = ' '): string =>
  typeof text === 'string'
    ? text.toLowerCase().split(separator).map(capitalize).join(separator)
    : '';

// On Android each step below is a call into Java, and sorting or searching asks for the same
// names again and again.
const normalized = new Map<string, string>();
const mostNormalized = 10_000;

/** The form in which texts are searched and sorted: lower case, trimmed, without accents. */
export function normalize<T>(value: T): T extends string ? string : T;
export function normalize(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  const known = normalized.get(value);
  if (known !== undefined) return known;
  const text = value
    .toLowerCase()
    .trim()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');
  if (normalized.size >= mostNormalized) normalized.clear();
  normalized.set(value, text);
  return text;
}

/** Texts that a collator, another call into Java, would sort by their characters' codes too. */
const plainText = /^[a-z\d ]*$/;
let collator: Intl.Collator | undefined;

/** Sorts names. Empty ones follow the others, and what is no text comes last. */
export function compareOrder(a: unknown, b: unknown): number {
  if (typeof a !== 'string' || typeof b !== 'string') {
    return Number(typeof a !== 'string') - Number(typeof b !== 'string');
  }
  const [first, second] = [normalize(a), normalize(b)];
  if (!first || !second) return Number(!first) - Number(!second);
  if (plainText.test(first) && plainText.test(second))
    return Number(first > second) - Number(first < second);
  collator ??= new Intl.Collator(); // Made when it is needed: the first one takes its time.
  return collator.compare(first, second);
}

export const byName = (one: { name?: unknown }, other: { name?: unknown }): number =>
  compareOrder(one.name, other.name);

export const hasMatch = (search: string, text: string): boolean =>
  normalize(text).includes(normalize(search));

/** Unlike the language's own padding, it repeats a longer pad as a whole. */
export function padLeft(pad: string, value: string | number, width: number): string {
  const text = String(value);
  const count = width - text.length;
  return pad.repeat(Number.isInteger(count) ? Math.max(0, count) : 0) + text;
}
