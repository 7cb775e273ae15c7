/*
 * Shares one slot holding the signed-in member's account with the components below the provider.
 * The slot loads through `getAthleteData` and depends on `athleteId`, and the context hands out
 * its read, reload and listen functions rather than the account itself.
 */
import { createContext, type ReactNode, useState } from 'react';
import type { Subscription } from '@/app/events/createListenerList';
import type { ReadPair } from '@/stores/slot/storeSlot';
import { useProvided } from '@/stores/slot/useProvided';
import { useStoreSlot } from '@/stores/slot/useStoreSlot';
import { type Athlete, getAthleteData } from './athleteApi';

/** The member's account. */
export type StoreAthlete = {
  getStoreAthlete(force?: boolean): ReadPair<Athlete>;
  /** For use after the account or its clubs have been changed. */
  reloadStoreAthlete(): ReadPair<Athlete>;
  addStoreAthleteListener(listener: (athlete: Athlete) => void): Subscription;
};

const StoreAthleteContext = createContext<StoreAthlete | null>(null);

export function StoreAthleteProvider({ children }: { children?: ReactNode }) {
  const slot = useStoreSlot({ dependsOn: ['athleteId'], load: () => getAthleteData() });
  // Built once by the state initialiser, so the context value keeps its identity across renders. A
  // changed account therefore doesn't re-render consumers through the context; they learn of it
  // through a listener. The functions come from the first render's slot.
  const [store] = useState<StoreAthlete>(() => ({
    getStoreAthlete: slot.read,
    reloadStoreAthlete: slot.readAfterChange,
    addStoreAthleteListener: slot.addListener,
  }));
  return <StoreAthleteContext value={store}>{children}</StoreAthleteContext>;
}

export const useStoreAthlete = (): StoreAthlete => useProvided(StoreAthleteContext);
