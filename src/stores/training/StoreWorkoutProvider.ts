import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { allOf, mapAnswer } from '@/app/loading/pending';
import type { Load } from '@/app/loading/useLoad';
import { createStore } from '@/stores/createStore';
import { getWorkoutSearch, type Workout, workoutChanges } from './workoutApi';

type Workouts = {
  list: Workout[];
  /** The value of `workoutChanges` that it holds. */
  change: number;
};

function loadWorkouts(clubId: string) {
  const change = workoutChanges.get();
  return mapAnswer(
    allOf(
      getWorkoutSearch({ clubs: clubId }, { sortDescending: true }),
      getWorkoutSearch({ client: true }, { limit: false }),
    ),
    ([ofClub, ofMember]): Workouts => ({ change, list: [...ofMember, ...ofClub] }),
  );
}

export const [StoreWorkoutProvider, useStoreWorkout, useWorkouts] = createStore(
  {
    dependsOn: ['athleteId', 'mainClubId'],
    preload: false,
    load: ({ mainClubId }) => loadWorkouts(mainClubId),
  },
  (slot) => ({ reloadStoreWorkouts: slot.readAfterChange }),
);

const ignore = () => {};

/**
 * The member's own and received workouts, then the newest of the main club. After a change of the
 * member's they are loaded again by the first screen that is in front with them.
 */
export function useWidgetWorkouts(): Load<Workout[]> {
  const { value, ...load } = useWorkouts();
  const { reloadStoreWorkouts } = useStoreWorkout();
  const isFocused = useIsFocused();
  const change = workoutChanges.useValue();
  const isOutdated = value !== undefined && value.change !== change;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a further change outdates a load that is under way
  useEffect(() => {
    if (isOutdated && isFocused) reloadStoreWorkouts()[0].catch(ignore);
  }, [isOutdated, isFocused, change, reloadStoreWorkouts]);
  return { ...load, value: value?.list };
}
