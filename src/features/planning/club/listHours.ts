const weekdays = [
  'mondays',
  'tuesdays',
  'wednesdays',
  'thursdays',
  'fridays',
  'saturdays',
  'sundays',
] as const;

type DayHours = { day: (typeof weekdays)[number]; hours: string };

/** Pairs a club's list of hours, Monday first, with the weekdays. Days without hours are left out. */
export const listHours = (week: unknown): DayHours[] =>
  weekdays.flatMap((day, index) => {
    const hours: unknown = Array.isArray(week) ? week[index] : undefined;
    return typeof hours === 'string' && hours ? { day, hours } : [];
  });
