/*
 * Holds the exercise library in a slot that follows the main club and is not loaded before
 * somebody reads it.
 */
import { mapAnswer } from '@/app/http/mapAnswer';
import { byName } from '@/localization/textFunctions';
import { createStore } from '@/stores/slot/createStore';
import { exerciseSearch } from './exerciseApi';

/** The main club's exercise library, sorted by name. */
export const [StoreExerciseProvider, useStoreExercise] = createStore(
  {
    dependsOn: ['mainClubId'],
    preload: false,
    // Sorted once per load, so readers need not sort again.
    load: ({ mainClubId }) =>
      mapAnswer(exerciseSearch(mainClubId), (exercises) => exercises.sort(byName)),
  },
  (slot) => ({ getStoreExercises: () => slot.read() }),
);
