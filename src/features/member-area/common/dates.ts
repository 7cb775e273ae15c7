import { DateUtils } from '@/localization/DateUtils';
import { getLocaleLanguage } from '@/localization/formats';

type Day = string | null | undefined;

/** Empty for a missing date, which `DateUtils.format` would take for today. */
export const formatDay = (day: Day, pattern = 'LL'): string =>
  day ? DateUtils.format(day, pattern) : '';

/** As the device writes dates, whatever the app's language. */
export function formatDeviceDay(day: string, options?: Intl.DateTimeFormatOptions): string {
  const date = DateUtils.date(day);
  return date.isValid() ? date.toDate().toLocaleDateString(getLocaleLanguage(), options) : '';
}

/** In ms. NaN for a missing date, so that it is neither before nor after anything. */
export const timeOf = (day: Day): number => (day ? DateUtils.date(day).valueOf() : Number.NaN);

/** "Expires in 5 months" or "Expired 2 days ago". Empty without a date. */
export function describeExpiry(
  date: string | null | undefined,
  texts: { expiresIn: string; expiredIn: string },
  now: number,
): string {
  const time = timeOf(date);
  if (Number.isNaN(time)) return '';
  return (time > now ? texts.expiresIn : texts.expiredIn) + DateUtils.getTimeAgo(time);
}
