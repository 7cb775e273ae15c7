import { createStore, useSlotValue } from '@/stores/createStore';
import { takeStartAnswer } from '@/stores/startAnswers';
import { type Athlete, getAthleteData } from './athleteApi';

/** The member's account. */
export const [StoreAthleteProvider, useStoreAthlete] = createStore(
  { dependsOn: ['athleteId'], load: () => takeStartAnswer('athlete') ?? getAthleteData() },
  (slot) => ({
    getStoreAthlete: slot.read,
    /** For use after the account or its clubs have been changed. */
    reloadStoreAthlete: slot.readAfterChange,
    addStoreAthleteListener: slot.addListener,
  }),
);

export type StoreAthlete = ReturnType<typeof useStoreAthlete>;

/** The signed-in member's account, current after every change. */
export function useAthlete(): Athlete | undefined {
  return useSlotValue(useStoreAthlete().slot).value;
}
