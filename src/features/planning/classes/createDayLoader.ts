import { mapAnswer } from '@/app/http/mapAnswer';
import type { RequestPair } from '@/app/http/QueryManager';
import { createKeepUnchanged } from '@/app/loading/createKeepUnchanged';
import { type Seance, seanceSearch } from '@/stores/seance/seanceApi';

type DayOfClasses = { day: string; loadedAt: number; seances: Seance[] };

/** A class that has not changed since the last load stays the same object, and so does its row. */
export function createDayLoader() {
  const keepUnchanged = createKeepUnchanged<Seance>();
  return (clubs: readonly string[], day: string): RequestPair<DayOfClasses> =>
    mapAnswer(seanceSearch(clubs, { dateMin: day }), (seances) => ({
      day,
      loadedAt: Date.now(),
      seances: keepUnchanged(seances),
    }));
}
