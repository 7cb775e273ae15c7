import type { Load } from '@/app/loading/useLoad';
import { useSlotValue } from '@/stores/slot/useSlotValue';
import { type FavoriteTraining, useStoreFavoriteTraining } from './StoreFavoriteTrainingProvider';

/** The member's favourite exercises, workouts and packs, current after every change. */
export function useFavoriteTraining(): Load<FavoriteTraining> {
  return useSlotValue(useStoreFavoriteTraining().slot);
}
