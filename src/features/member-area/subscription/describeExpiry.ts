import { DateUtils } from '@/localization/DateUtils';
import { timeOf } from '../common/dates';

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
