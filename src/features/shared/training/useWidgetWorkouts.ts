/*
 * Joins two workout searches into one load, which depends on the main club of the session. The
 * card cuts the joined list from the front.
 */
import { mapAnswer } from '@/app/http/mapAnswer';
import { allOf } from '@/app/loading/pending';
import { type Load, useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session/session';
import type { Workout } from '@/stores/workout/workout';
import { getWorkoutSearch } from '@/stores/workout/workoutApi';

/**
 * The order counts: with a card of 3 and two workouts of the member, only one of the club's is
 * shown.
 */
const loadWorkouts = (clubId: string) =>
  mapAnswer(
    allOf(
      getWorkoutSearch({ clubs: clubId }, { sortDescending: true }),
      getWorkoutSearch({ client: true }, { limit: false }),
    ),
    ([ofClub, ofMember]) => [...ofMember, ...ofClub],
  );

/** The member's own and received workouts, then the newest of the main club. */
export function useWidgetWorkouts(): Load<Workout[]> {
  const { mainClubId } = useContextSession();
  // Without a main club neither search is sent.
  return useLoad(() => (mainClubId ? loadWorkouts(mainClubId) : null), [mainClubId], {
    retriesOffline: true,
  });
}
