/*
 * Holds the club directory in one slot and shares it through a React context. A single club is
 * found in the whole list, not requested on its own.
 */
import { createContext, type ReactNode, useState } from 'react';
import { mapAnswer } from '@/app/http/mapAnswer';
import type { ReadPair } from '@/stores/slot/storeSlot';
import { useProvided } from '@/stores/slot/useProvided';
import { useStoreSlot } from '@/stores/slot/useStoreSlot';
import { type Club, getAllClubs } from './clubApi';

/** The club directory. The member's own clubs are those that the athlete record names. */
export type StoreClub = {
  getStoreClubAll(): ReadPair<Club[]>;
  getStoreClubOnce(clubId: string | null): ReadPair<Club | undefined>;
};

const StoreClubContext = createContext<StoreClub | null>(null);

export function StoreClubProvider({ children }: { children?: ReactNode }) {
  // The loader takes nothing from the session and passes no join code, so it asks for the
  // unfiltered directory.
  const slot = useStoreSlot({ dependsOn: [], load: () => getAllClubs() });
  const [store] = useState<StoreClub>(() => ({
    getStoreClubAll: () => slot.read(),
    // A null id gives an already rejected promise without reading the slot, while an id that the
    // directory lacks resolves with undefined.
    getStoreClubOnce: (clubId) =>
      clubId === null
        ? [Promise.reject(), { cancel() {} }]
        : mapAnswer(slot.read(), (clubs) => clubs.find(({ id }) => id === clubId)),
  }));
  return <StoreClubContext value={store}>{children}</StoreClubContext>;
}

export const useStoreClub = (): StoreClub => useProvided(StoreClubContext);
