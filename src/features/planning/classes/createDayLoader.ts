import { mapAnswer } from '@/app/http/mapAnswer';
import type { RequestPair } from '@/app/http/QueryManager';
import { type Seance, seanceSearch } from '@/stores/seance/seanceApi';

type DayOfClasses = { day: string; loadedAt: number; seances: Seance[] };

/** A class that has not changed since the last load stays the same object, and so does its row. */
export function createDayLoader() {
  let known = new Map<string, Seance>();

  function keepUnchanged(seances: Seance[]): Seance[] {
    const entries = seances.map((seance): [string, Seance] => {
      const content = JSON.stringify(seance);
      return [content, known.get(content) ?? seance];
    });
    known = new Map(entries);
    return [...known.values()];
  }

  return (clubs: readonly string[], day: string): RequestPair<DayOfClasses> =>
    mapAnswer(seanceSearch(clubs, { dateMin: day }), (seances) => ({
      day,
      loadedAt: Date.now(),
      seances: keepUnchanged(seances),
    }));
}
