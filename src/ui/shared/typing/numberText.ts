import { formatLocalNumber, getNumberFormatDecimalSeparator } from '@/localization/formats';

const replacements: Record<string, string> = { '': '0', '.': '0.', '-': '-0', '-.': '-0.' };

/**
 * Reads whatever a member typed as a plain number text: a point, at most two decimals, perhaps
 * still waiting for the next digit, as in "5." or "5.0".
 */
export function cleanStringValue(text: string): string {
  const plain = text
    .replace(/\p{Nd}/gu, readDigit)
    .replace(/\u2212/g, '-') // the minus that some languages write
    .replaceAll(getNumberFormatDecimalSeparator(), '.')
    .replace(/[^0-9.-]/g, '')
    .replace(/\.(?=.*\.)/g, '')
    .replace(/^0+(?!\.)/, '')
    .replace(/(?!^)-/g, '')
    .replace(/(\.\d\d).*/, '$1');
  return replacements[plain] ?? plain;
}

/** Some devices write digits of their own, as Arabic and Persian ones do. */
function readDigit(character: string): string {
  const digit = '0123456789'.split('').find((each) => formatLocalNumber(+each) === character);
  return digit ?? character;
}

/** Writes a plain number text as the device writes numbers, without losing what is being typed. */
export function displayString(plain: string): string {
  const separator = getNumberFormatDecimalSeparator();
  const written = formatLocalNumber(Number(plain), { maximumFractionDigits: 2 });
  // A grouping point would be read back as the decimal point.
  const number = separator === '.' ? written : written.replaceAll('.', '');
  const zeros = /\.(0*)$/.exec(plain);
  return zeros ? number + separator + zeros[1] : number;
}

/** Writes a number with a decimal point and nothing else, whatever its size. */
export const plainNumberText = (value: number): string =>
  value.toLocaleString('en-US', { useGrouping: false, maximumFractionDigits: 10 });

/**
 * Reads a typed text as a number from `min` to `max`, without a sign and with at most three
 * decimals behind a point. "5." stays, so that typing can go on; no number gives an empty text.
 */
export function boundedNumberText(typed: string, min: number, max: number): string {
  const withinBounds = (text: string) => {
    const number = Number.parseFloat(text);
    if (Number.isNaN(number)) return '';
    return number < min || number > max ? plainNumberText(number < min ? min : max) : text;
  };
  const pointed = typed.replaceAll(getNumberFormatDecimalSeparator(), '.');
  const [whole = '', ...decimals] = withinBounds(pointed)
    .replace(/[^\d.]/g, '')
    .split('.');
  // Dropping a stray character joins the digits around it into a larger number.
  return withinBounds(decimals.length > 0 ? `${whole}.${decimals.join('').slice(0, 3)}` : whole);
}

/** Adds `step` to a plain number text, free of binary rounding: 1.2 less 1 is 0.2. */
export const steppedNumberText = (plain: string, step: number): string =>
  plainNumberText(Number.parseFloat(plain) + step);
