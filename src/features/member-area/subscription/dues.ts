/*
 * Picks and orders dues by the time of their date, either what lies ahead or the whole schedule.
 */
import type { DueScheduleItem } from '@/stores/member-area/duesScheduleApi';
import { timeOf } from '../common/dates';

/** The dues that lie ahead, the nearest first. */
export const listUpcoming = (dues: DueScheduleItem[], now: number): DueScheduleItem[] =>
  dues.filter(({ date }) => timeOf(date) > now).sort((a, b) => timeOf(a.date) - timeOf(b.date));

/**
 * Sorts a copy, since `sort` would reorder the caller's array. An unreadable date counts as 0 and
 * lands behind present-day ones.
 */
export const sortLatestFirst = (dues: DueScheduleItem[]): DueScheduleItem[] =>
  [...dues].sort((a, b) => (timeOf(b.date) || 0) - (timeOf(a.date) || 0));
