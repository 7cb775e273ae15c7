import dayjs, { type Dayjs } from 'dayjs';
import english from 'dayjs/locale/en-gb';
import spanish from 'dayjs/locale/es';
import french from 'dayjs/locale/fr';
import portuguese from 'dayjs/locale/pt';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import duration, { type DurationUnitType } from 'dayjs/plugin/duration';
import isSameOrAfter from 'dayjs/plugin/isSameOrAfter';
import isSameOrBefore from 'dayjs/plugin/isSameOrBefore';
import localeData from 'dayjs/plugin/localeData';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import { padLeft } from './textFunctions';

export type DateValue = Dayjs | Date | number | string;

dayjs.extend(customParseFormat);
dayjs.extend(duration);
dayjs.extend(isSameOrAfter);
dayjs.extend(isSameOrBefore);
dayjs.extend(localeData);
dayjs.extend(localizedFormat);
dayjs.extend(relativeTime);
for (const language of [english, spanish, portuguese, french]) dayjs.locale(language);

// A missing number counts as 0. The library would make every figure of the duration NaN.
const makeDuration = dayjs.duration;
Object.assign(dayjs, {
  duration: (amount?: number, unit?: DurationUnitType) => makeDuration(amount || 0, unit),
});

/** Lets all dates follow a language tag, and returns the name of the locale they now have. */
export function setDateLocale(tag: string): string {
  const names = [tag, tag.split('-')[0] ?? ''].map((name) => name.toLowerCase());
  return dayjs.locale(names.find((name) => Object.hasOwn(dayjs.Ls, name)) ?? 'fr');
}

/** A date that was made before the app changed its language would keep the former one. */
const inAppLanguage = (value: DateValue | null | undefined): Dayjs =>
  dayjs(value).locale(dayjs.locale());

/**
 * Reads a date that somebody types: its numbers may lack their leading zeros, and parts that are
 * not there yet are those of today.
 */
function parseTyped(text: string, pattern: string): number {
  const numbers = text.match(/\d+/g) ?? [];
  const parts = (pattern.match(/[A-Za-z]+/g) ?? []).slice(0, numbers.length);
  const padded = numbers.map((digits, index) => padLeft('0', digits, parts[index]?.length ?? 0));
  return dayjs(padded.join(' '), parts.join(' '), true).valueOf();
}

/**
 * One part of a date that is being typed. It is completed as soon as no further digit can follow,
 * and kept within its bounds. `pad` says that the separator behind it has been typed.
 */
function checkPart(text: string, pad: boolean, min: number, max: number, width: number): string {
  if (!text.trim()) return pad ? ' '.repeat(width) : '';
  const value = Number.parseInt(text, 10);
  if (text.length < width && value * 10 < max) {
    return pad ? String(value).padEnd(width) : text;
  }
  if (value < min) return String(min);
  return value > max ? String(max) : padLeft('0', value, width);
}

/** The dates of the app, written in its language. */
export const DateUtils = {
  date: dayjs,
  /** Writes the present moment when the value is left out, and nothing when it is no date. */
  format(value: DateValue | null | undefined, pattern: string): string {
    const date = inAppLanguage(value);
    return date.isValid() ? date.format(pattern) : '';
  },
  /** Milliseconds since 1970, or NaN when the text is no such date. */
  parse(text: string, pattern: string): number {
    const date = dayjs(text, pattern, true);
    return date.isValid() ? date.valueOf() : parseTyped(text, pattern);
  },
  getTimeAgo: (value: DateValue, now: DateValue = Date.now()): string =>
    inAppLanguage(value).from(now),
  /** For what is planned for a day, not for an hour: at any time today, tomorrow is "in a day". */
  getDaysAgo: (value: DateValue, now: DateValue): string =>
    inAppLanguage(value).startOf('day').from(dayjs(now).startOf('day')),
  isInFuture: (value: DateValue): boolean => dayjs(value).isAfter(dayjs()),
  isUDate: (value: unknown): value is Dayjs => dayjs.isDayjs(value),
  isDate: (value: unknown): value is DateValue =>
    value !== null && !Number.isNaN(new Date(value as string).getTime()),
  checkAutoFormatDay: (text: string, pad = false): string => checkPart(text, pad, 1, 31, 2),
  checkAutoFormatMonth: (text: string, pad = false): string => checkPart(text, pad, 1, 12, 2),
  checkAutoFormatYear: (text: string, pad = false): string =>
    checkPart(text, pad, 1900, new Date().getFullYear(), 4),
};

/** Sorts the latest first. ISO texts of one form sort as they are. */
export function sortDate<T extends string | number | Date | { valueOf(): number }>(
  a: T,
  b: T,
): number {
  if (a < b) return 1;
  return a > b ? -1 : 0;
}
