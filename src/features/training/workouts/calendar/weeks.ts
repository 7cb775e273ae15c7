import type { Dayjs } from 'dayjs';
import { DateUtils, type DateValue } from '@/localization/DateUtils';
import { capitalize } from '@/localization/textFunctions';

export const dayPerWeek = 7;

/** The day on which weeks begin in the app's language: 0 is Sunday, 1 Monday. */
export const getFirstWeekday = (): number => DateUtils.date().localeData().firstDayOfWeek();

/** The start of a local day, so many days on, whatever the clocks do in between. */
export const addDays = (date: DateValue, days: number): Dayjs =>
  DateUtils.date(date).add(days, 'day').startOf('day');

/** A day's place in its week, from 0. */
export const getWeekdayIndex = (date: DateValue, firstWeekday: number): number =>
  (DateUtils.date(date).day() - firstWeekday + dayPerWeek) % dayPerWeek;

export const startOfWeek = (date: DateValue, firstWeekday: number): Dayjs =>
  addDays(date, -getWeekdayIndex(date, firstWeekday));

export const daysOfWeek = (weekStart: DateValue): Dayjs[] =>
  Array.from({ length: dayPerWeek }, (_, index) => addDays(weekStart, index));

/** The names of the seven days in the app's language and order: "dd" short, "dddd" in full. */
export const getWeekdayNames = (pattern: 'dd' | 'dddd'): string[] =>
  daysOfWeek(startOfWeek(Date.now(), getFirstWeekday())).map((day) =>
    capitalize(DateUtils.format(day, pattern)),
  );
