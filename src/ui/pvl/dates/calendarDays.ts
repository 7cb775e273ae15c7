import { DateUtils } from '@/localization/DateUtils';

const daysInWeek = 7;
/** A drag of more than two days turns the page. */
const turningShare = 2 / daysInWeek;

/** The whole weeks from the first selectable instant to the last, each day at its start. */
export function calendarDays(minDate: string, maxDate: string): string[] {
  const first = DateUtils.date(minDate).startOf('week');
  const end = DateUtils.date(maxDate).endOf('week');
  const days: string[] = [];
  for (let day = first; day.isBefore(end); day = first.add(days.length, 'day').startOf('day')) {
    days.push(day.toISOString());
  }
  return days;
}

/** The page with the selected day; the last one when that day lies behind them all. */
export function pageOfDay(days: readonly string[], selectedDate: string): number {
  const selected = DateUtils.date(selectedDate);
  const index = days.findIndex((day) => !DateUtils.date(day).isBefore(selected));
  return Math.floor((index < 0 ? days.length - 1 : index) / daysInWeek);
}

/** The page on which the strip comes to rest, after a drag from `page` to `progress` pages. */
export function pageAfterDrag(page: number, progress: number, pageCount: number): number {
  const delta = progress - page;
  let target = page;
  if (Math.abs(delta) >= 1) target = Math.round(progress);
  else if (Math.abs(delta) > turningShare) target = page + Math.sign(delta);
  return Math.min(Math.max(target, 0), pageCount - 1);
}

/** The month of a day's week, or both months when the week runs from one into the next. */
export function weekLabel(day: string | undefined): string {
  if (!DateUtils.isDate(day)) return '';
  const date = DateUtils.date(day);
  const months = [date, date.endOf('week')].map((end) => end.format('MMMM'));
  return [...new Set(months)].join(' & ');
}
