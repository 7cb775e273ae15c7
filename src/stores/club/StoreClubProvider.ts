import { mapAnswer } from '@/app/http/mapAnswer';
import type { ReadPair } from '@/app/loading/pending';
import { createStore } from '@/stores/slot/createStore';
import { type Club, getAllClubs } from './clubApi';

/** The club directory. The member's own clubs are those that the athlete record names. */
export const [StoreClubProvider, useStoreClub] = createStore(
  { dependsOn: [], load: () => getAllClubs() },
  (slot) => ({
    getStoreClubAll: () => slot.read(),
    getStoreClubOnce: (clubId: string | null): ReadPair<Club | undefined> =>
      clubId === null
        ? [Promise.reject(), { cancel() {} }]
        : mapAnswer(slot.read(), (clubs) => clubs.find(({ id }) => id === clubId)),
  }),
);

export type StoreClub = ReturnType<typeof useStoreClub>;
