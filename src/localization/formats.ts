import { getDecimalSeparator, getLocaleTagList } from '@/platform/device';
import { fillString, padLeft } from './textFunctions';

export type PluralForms = { one: string; other: string };
type GenderForms = { female: string; male: string; other: string };
type DurationUnit = 'h' | 'min' | 's';

/** The device's own language tag. Numbers follow it, whatever the language of the texts. */
export const getLocaleLanguage = (): string => getLocaleTagList()[0] ?? 'fr-FR';

export const getShortLocaleLanguage = (): string => getLocaleLanguage().split('-')[0] ?? 'fr';

export const getNumberFormatDecimalSeparator = (): string => getDecimalSeparator();

export const getCurrenciesData = () => ({ name: 'EUR', symbol: '€' });

const numberFormats = new Map<string, Intl.NumberFormat>();

// Making a format costs far more than using it, and lists write hundreds of numbers.
function formatNumber(value: number, options: Intl.NumberFormatOptions): string {
  const locale = getLocaleLanguage();
  const key = locale + JSON.stringify(options);
  const format = numberFormats.get(key) ?? new Intl.NumberFormat(locale, options);
  numberFormats.set(key, format);
  return format.format(value);
}

export const formatLocalNumber = (
  value: number,
  {
    minimumFractionDigits = 0,
    maximumFractionDigits,
  }: Pick<Intl.NumberFormatOptions, 'minimumFractionDigits' | 'maximumFractionDigits'> = {},
): string => formatNumber(value, { minimumFractionDigits, maximumFractionDigits });

/** Writes a fraction as a percentage: 0.25 is 25 %. */
export const formatNumberPercent = (
  fraction: number,
  { minimumFractionDigits = 0 }: Pick<Intl.NumberFormatOptions, 'minimumFractionDigits'> = {},
): string => formatNumber(fraction, { style: 'percent', minimumFractionDigits });

export const formatNumberCurrency = (amount: number, currency = getCurrenciesData().name): string =>
  formatNumber(amount, { style: 'currency', currency });

export function formatNumberUnit(
  value: number,
  unit?: string | null,
  {
    maximumFractionDigits = 0,
    notation = 'standard',
    unitDisplay = 'short',
  }: Pick<Intl.NumberFormatOptions, 'maximumFractionDigits' | 'notation' | 'unitDisplay'> = {},
): string {
  if (!unit) return formatLocalNumber(value, { maximumFractionDigits });
  if (unit === 'percent') return formatNumberPercent(value);
  return formatNumber(value, { style: 'unit', unit, maximumFractionDigits, notation, unitDisplay });
}

/** "850 m", and from 1,000 m on "3.96 km". */
export const formatDistance = (meters: number): string =>
  Math.round(meters) < 1000
    ? formatNumberUnit(meters, 'meter')
    : formatNumberUnit(meters / 1000, 'kilometer', { maximumFractionDigits: 2 });

/** Writes a whole number of cents, without grouping. */
export function numberCurrencyFormat(
  cents: number,
  suffix = ` ${getCurrenciesData().symbol}`,
): string {
  const digits = padLeft('0', Math.abs(cents), 3);
  const sign = cents < 0 ? '-' : '';
  return sign + digits.slice(0, -2) + getDecimalSeparator() + digits.slice(-2) + suffix;
}

/** Writes a number with at most so many decimals, without grouping. */
export function toFixedLocal(value: number | string, digits = 2): string {
  const [whole = '', decimals = ''] = Number(value).toFixed(digits).split('.');
  const kept = decimals.replace(/0+$/, '');
  return kept ? whole + getDecimalSeparator() + kept : whole;
}

const durationUnits: [DurationUnit, number][] = [
  ['h', 3600],
  ['min', 60],
  ['s', 1],
];

/** Writes a duration, rounded up to whole units: 90 is "1min 30s", in minutes "2min". */
export function formatDurationSecond(seconds: number, unit: DurationUnit = 's'): string {
  const smallest = durationUnits.find(([label]) => label === unit)?.[1] ?? 1;
  let rest = Math.ceil(seconds / smallest) * smallest;
  const parts: string[] = [];
  for (const [label, worth] of durationUnits) {
    const count = Math.floor(rest / worth);
    if (count <= 0) continue;
    rest -= count * worth;
    parts.push(count + label);
  }
  return parts.join(' ') || '0s';
}

/** One rule for all four languages: none, like one, takes the singular. */
const getPluralRules = (count: unknown): keyof PluralForms =>
  typeof count === 'number' && Math.abs(count) < 2 ? 'one' : 'other';

export const fillPluralRules = <Count extends number | null | undefined>(
  forms: PluralForms,
  count: Count,
  format: (count: Count) => string | number | null | undefined = (plain) => plain,
): string => fillString(forms[getPluralRules(count)], format(count));

export function fillGenderRules(
  forms: string | GenderForms,
  value: string | number | null | undefined,
  gender?: string | null,
): string {
  if (typeof forms === 'string') return fillString(forms, value);
  return fillString(forms[gender === 'female' || gender === 'male' ? gender : 'other'], value);
}
