import type { WorkoutPlannedStatus } from '@/stores/reference/plannedStatuses';
import type { PlannedWorkout, WorkoutPack } from '@/stores/training/workoutPackApi';
import { addDays, dayPerWeek, getWeekdayIndex, startOfWeek } from '../calendar/calendarMonths';

export type ScheduleChoice = {
  startDate: string;
  /** Places in the week, ascending. 0 is the first day of the week in the app's language. */
  selectedDays: number[];
};

type ScheduledWorkout = PlannedWorkout & { status: WorkoutPlannedStatus };

type PlannedWeek = { id: string; workouts: ({ id: string } | null)[] };

export const getDefaultSelectedDays = (activeDayCount: number): number[] =>
  activeDayCount >= dayPerWeek ? [0, 1, 2, 3, 4, 5, 6] : [];

/** Dates a plan: slot n of each week falls on the n-th chosen day, and none before the start. */
export function layOutPlan(
  workoutPlan: PlannedWeek[],
  { startDate, selectedDays }: ScheduleChoice,
  now: number,
  firstWeekday: number,
): ScheduledWorkout[] {
  const [firstDay] = selectedDays;
  if (firstDay === undefined) return [];
  const startWeek = startOfWeek(startDate, firstWeekday);
  const delayInWeeks = getWeekdayIndex(startDate, firstWeekday) > firstDay ? 1 : 0;

  return workoutPlan.flatMap((week, weekIndex) =>
    selectedDays.slice(0, week.workouts.length).map((dayIndex, slotIndex) => {
      const slot = week.workouts[slotIndex];
      const day = addDays(startWeek, (delayInWeeks + weekIndex) * dayPerWeek + dayIndex);
      const status = day.isBefore(now, 'day') ? 'skipped' : 'planned';
      return {
        weekPlanId: week.id,
        workoutPlanId: slot?.id ?? null,
        date: day.toISOString(),
        status: slot ? status : 'rest',
      };
    }),
  );
}

/** Whether every training day of the pack has its date. Rests count. */
export const isScheduleComplete = (
  { weekDuration, activeDayCount }: Pick<WorkoutPack, 'weekDuration' | 'activeDayCount'>,
  layout: ScheduledWorkout[],
): boolean => layout.length >= weekDuration * activeDayCount;

/** The schedule as the server takes it. Its weekdays run from 1, Monday, to 7, Sunday. */
export const toRunSchedule = (
  { startDate, selectedDays }: ScheduleChoice,
  layout: ScheduledWorkout[],
  firstWeekday: number,
) => ({
  startedAt: startDate,
  selectedIsoWeekDay: selectedDays
    .map((index) => ((index + firstWeekday + 6) % dayPerWeek) + 1)
    .sort((a, b) => a - b),
  plannedWorkouts: layout.map(({ status: _status, ...planned }): PlannedWorkout => planned),
});
