/*
 * Binds the favourites store to one kind of training element, so that a caller passes only an
 * item's id.
 */
import type { ReadPair } from '@/app/loading/pending';
import type { TrainingElementType } from '@/stores/favorite/favoriteTrainingApi';
import { useStoreFavoriteTraining } from '@/stores/favorite/StoreFavoriteTrainingProvider';

/** What a heart button needs to read and change the favourites of one kind. */
export function useTrainingFavorite(elementType: TrainingElementType) {
  const store = useStoreFavoriteTraining();
  return {
    getFavorites: (): ReadPair<string[]> => {
      // The store reads all kinds together. Only the promise is narrowed to the ids of this kind;
      // the reader is handed on unchanged.
      const [favorites, reader] = store.getStoreFavoriteTraining();
      return [favorites.then((ids) => ids[elementType]), reader];
    },
    addFavorite: (id: string) => store.createFavoriteTraining(elementType, id),
    deleteFavorite: (id: string) => store.deleteFavoriteTraining(elementType, id),
  };
}
