/*
 * Loads the classes of a day and narrows them to what the member wants to see. The loader stamps
 * each answer with its day and time of loading, and the filter takes such a day and time as its
 * circumstances, so it never reads the clock itself.
 */
import type { RequestPair } from '@/app/http/QueryManager';
import { createKeepUnchanged, mapAnswer } from '@/app/loading/pending';
import { DateUtils } from '@/localization/DateUtils';
import { normalize } from '@/localization/textFunctions';
import type { PlanningFilterSetting } from '@/stores/seance/planningSettings';
import { type Seance, seanceSearch } from '@/stores/seance/seanceApi';

type Circumstances = { day: string; now: number; favorites: readonly string[] };

/**
 * Without a list everything passes, but an empty list lets nothing through. Only the name is
 * normalized here, so the chosen values must be normalized already: 'velo' finds 'Vélo ', whereas
 * 'Vélo' would not.
 */
const isChosen = (chosen: readonly string[] | undefined, name: string | null | undefined) =>
  !Array.isArray(chosen) || chosen.includes(normalize(name));

const isBookable = ({ bookable }: Seance) =>
  Boolean(bookable?.externalLink) ||
  (bookable?.enabled === true && bookable.type !== 'waitingList');

/** The classes of a day that pass the member's filters. */
export function filterSeances(
  seances: readonly Seance[],
  setting: PlanningFilterSetting,
  { day, now, favorites }: Circumstances,
): Seance[] {
  // On a day before today every class has begun, so hiding those would leave the list empty.
  const showsStarted = setting.pastClass || DateUtils.date(day).isBefore(now, 'day');
  return seances.filter(
    (seance) =>
      isChosen(setting.coach, seance.coach) &&
      isChosen(setting.class, seance.name) &&
      isChosen(setting.room, seance.room?.name) &&
      (!setting.favoriteClass || favorites.includes(seance.templateCourseId ?? '')) &&
      (showsStarted || DateUtils.date(seance.starts).isAfter(now)) &&
      (!setting.bookingEnable || isBookable(seance)),
  );
}

type DayOfClasses = { day: string; loadedAt: number; seances: Seance[] };

/** A class that has not changed since the last load stays the same object, and so does its row. */
export function createDayLoader() {
  // Belongs to this one loader, so a new loader starts with nothing to compare against.
  const keepUnchanged = createKeepUnchanged<Seance>();
  return (clubs: readonly string[], day: string): RequestPair<DayOfClasses> =>
    mapAnswer(seanceSearch(clubs, { dateMin: day }), (seances) => ({
      day,
      loadedAt: Date.now(),
      seances: keepUnchanged(seances),
    }));
}
