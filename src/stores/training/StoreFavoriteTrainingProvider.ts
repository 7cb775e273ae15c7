/*
 * Keeps the member's favourites as three lists of ids, one for each kind of training element, all
 * filled from a single request. Reading, asking and changing go through the slot of the store. A
 * change hands the slot three things: the request, a test of whether the lists already show the
 * wanted result, and the function that makes the new lists from the held ones.
 */
import { apiPath } from '@/app/http/apiPath';
import { queryList } from '@/app/http/checkedQueries';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import { mapAnswer } from '@/app/loading/pending';
import { createStore } from '@/stores/createStore';

const { queryJSON } = initQueryManager();

export type TrainingElementType = 'exercise' | 'workout' | 'workoutPack';

type Favorite = { elementType?: string | null; elementId?: string | null };

const favoriteTrainingSearch = (): RequestPair<Favorite[]> =>
  queryList<Favorite>('favorite/training', {}, { ids: ['elementId'] });

const favoriteTrainingPost = (
  elementType: TrainingElementType,
  elementId: string,
): RequestPair<unknown> =>
  queryJSON('favorite/training', { method: 'POST', body: { elementType, elementId } });

const favoriteTrainingDelete = (
  elementType: TrainingElementType,
  elementId: string,
): RequestPair<unknown> =>
  queryJSON(apiPath('favorite', 'training', { elementType, elementId }), { method: 'DELETE' });

/** The ids of the member's favourites of each kind. */
type FavoriteTraining = Record<TrainingElementType, string[]>;

const loadFavorites = (): RequestPair<FavoriteTraining> =>
  mapAnswer(favoriteTrainingSearch(), (favorites) => {
    // Entries of another kind or without an id add nothing, as flatMap drops an empty array: a
    // workout 'a', an exercise 'b' and a workout with id null give ['a'] for workouts.
    const idsOf = (type: TrainingElementType) =>
      favorites.flatMap(({ elementType, elementId }) =>
        elementType === type && elementId ? elementId : [],
      );
    return {
      exercise: idsOf('exercise'),
      workout: idsOf('workout'),
      workoutPack: idsOf('workoutPack'),
    };
  });

const without = (ids: string[], id: string) => ids.filter((other) => other !== id);

/** Favourites belong to the member, so a change of club leaves them alone. */
export const [StoreFavoriteTrainingProvider, useStoreFavoriteTraining, useFavoriteTraining] =
  createStore({ dependsOn: ['athleteId'], preload: false, load: loadFavorites }, (slot) => ({
    getStoreFavoriteTraining: () => slot.read(),
    isElementIsFavorite: (type: TrainingElementType, id: string) =>
      mapAnswer(slot.read(), (favorites) => favorites[type].includes(id)),
    // The id is removed before it is appended, so a repeated one moves to the end instead of being
    // listed twice: ['a', 'b'] with 'a' becomes ['b', 'a'].
    createFavoriteTraining: (type: TrainingElementType, id: string) =>
      slot.change(
        favoriteTrainingPost(type, id),
        (favorites) => favorites[type].includes(id),
        (held) => ({ ...held, [type]: [...without(held[type], id), id] }),
      ),
    deleteFavoriteTraining: (type: TrainingElementType, id: string) =>
      slot.change(
        favoriteTrainingDelete(type, id),
        (favorites) => !favorites[type].includes(id),
        (held) => ({ ...held, [type]: without(held[type], id) }),
      ),
    addStoreFavoriteTrainingListener(listener: (favorites: FavoriteTraining) => void) {
      const subscription = slot.addListener(listener);
      // Without a held value a read is started. Nobody awaits it, so its failure is caught here
      // and does not surface as an unhandled rejection.
      if (!slot.getState().value) slot.read()[0].catch(() => {});
      return subscription;
    },
  }));
