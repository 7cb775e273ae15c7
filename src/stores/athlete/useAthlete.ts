import { useSlotValue } from '@/stores/slot/useSlotValue';
import type { Athlete } from './athleteApi';
import { useStoreAthlete } from './StoreAthleteProvider';

/** The signed-in member's account, current after every change. */
export function useAthlete(): Athlete | undefined {
  return useSlotValue(useStoreAthlete().slot).value;
}
