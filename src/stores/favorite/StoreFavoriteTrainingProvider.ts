/*
 * Holds the member's favourites in one slot, as a list of ids for each kind. The flat list from
 * the server is split by kind at loading, and an edit sends its request along with a function that
 * rebuilds the list of the one kind concerned.
 */
import { mapAnswer } from '@/app/http/mapAnswer';
import type { RequestPair } from '@/app/http/QueryManager';
import { createStore } from '@/stores/slot/createStore';
import {
  favoriteTrainingDelete,
  favoriteTrainingPost,
  favoriteTrainingSearch,
  type TrainingElementType,
} from './favoriteTrainingApi';

/** The ids of the member's favourites of each kind. */
export type FavoriteTraining = Record<TrainingElementType, string[]>;

const loadFavorites = (): RequestPair<FavoriteTraining> =>
  mapAnswer(favoriteTrainingSearch(), (favorites) => {
    // Entries of an unknown kind, or without an id, end up in none of the lists.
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
export const [StoreFavoriteTrainingProvider, useStoreFavoriteTraining] = createStore(
  { dependsOn: ['athleteId'], preload: false, load: loadFavorites },
  (slot) => ({
    getStoreFavoriteTraining: () => slot.read(),
    // Goes through `slot.read()`, so the answer comes as a request pair and not as a plain
    // boolean.
    isElementIsFavorite: (type: TrainingElementType, id: string) =>
      mapAnswer(slot.read(), (favorites) => favorites[type].includes(id)),
    // The lists of the other kinds are carried over as they are. An id that is already there moves
    // to the end instead of appearing twice.
    createFavoriteTraining: (type: TrainingElementType, id: string) =>
      slot.change(favoriteTrainingPost(type, id), (held) => ({
        ...held,
        [type]: [...without(held[type], id), id],
      })),
    deleteFavoriteTraining: (type: TrainingElementType, id: string) =>
      slot.change(favoriteTrainingDelete(type, id), (held) => ({
        ...held,
        [type]: without(held[type], id),
      })),
    // The listener is added before a load is started, and a load is started only while no value is
    // held. Its failure is swallowed here, so the listener's owner does not hear of it from this
    // call.
    addStoreFavoriteTrainingListener(listener: (favorites: FavoriteTraining) => void) {
      const subscription = slot.addListener(listener);
      if (!slot.getState().value) slot.read()[0].catch(() => {});
      return subscription;
    },
  }),
);
