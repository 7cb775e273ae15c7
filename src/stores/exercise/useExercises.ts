import { useAction } from '@/app/loading/useAction';
import type { Load } from '@/app/loading/useLoad';
import { useSlotValue } from '@/stores/slot/useSlotValue';
import type { Exercise } from './exerciseApi';
import { useStoreExercise } from './StoreExerciseProvider';

const ignore = () => {};

/** The main club's library. It is large and seldom changes, so `reload` keeps a fresh one. */
export function useExercises(): Load<Exercise[]> {
  const { slot, getStoreExercises } = useStoreExercise();
  const [reload, isReloading] = useAction(getStoreExercises, ignore);
  return { ...useSlotValue(slot), reload, isReloading };
}
