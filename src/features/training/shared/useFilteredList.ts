import type { Load } from '@/app/loading/useLoad';
import type { TrainingElementType } from '@/stores/favorite/favoriteTrainingApi';
import { useFavoriteTraining } from '@/stores/favorite/useFavoriteTraining';

type FilteredList<Item> = {
  /** Empty until both the list and the favourites have come. */
  data: Item[];
  refreshing: boolean;
  reload(): void;
};

/**
 * A loaded list of exercises, workouts or packs after its filters. Favourites that cannot be read
 * count as none.
 */
export function useFilteredList<Item>(
  { value, isLoading, isReloading, reload }: Load<Item[]>,
  elementType: TrainingElementType,
  filter: (items: Item[], favoriteIds: readonly string[]) => Item[],
): FilteredList<Item> {
  const favorites = useFavoriteTraining();
  const awaitsFavorites = favorites.isLoading && !favorites.value && !favorites.error;
  const favoriteIds = favorites.value?.[elementType];
  return {
    data: value && !awaitsFavorites ? filter(value, favoriteIds ?? []) : [],
    refreshing: isLoading || isReloading || awaitsFavorites,
    reload,
  };
}
