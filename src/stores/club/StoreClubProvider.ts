import { mapAnswer, type ReadPair } from '@/app/loading/pending';
import { useContextSession } from '@/app/session';
import { useAthlete } from '@/stores/account/StoreAthleteProvider';
import { createStore } from '@/stores/createStore';
import { takeStartAnswer } from '@/stores/startAnswers';
import { type Club, getAllClubs, getPureClientData } from './clubApi';

/** The club directory. The member's own clubs are those that the athlete record names. */
export const [StoreClubProvider, useStoreClub, useClubs] = createStore(
  { dependsOn: [], load: () => takeStartAnswer('clubs') ?? getAllClubs() },
  (slot) => ({
    getStoreClubAll: () => slot.read(),
    getStoreClubOnce: (clubId: string | null): ReadPair<Club | undefined> =>
      clubId === null
        ? [Promise.reject(), { cancel() {} }]
        : mapAnswer(slot.read(), (clubs) => clubs.find(({ id }) => id === clubId)),
  }),
);

export type StoreClub = ReturnType<typeof useStoreClub>;

/** What the main club knows of the member. */
export const [StoreClientProvider, useStoreClient, useClient] = createStore(
  {
    dependsOn: ['athleteId', 'mainClubId'],
    load: ({ mainClubId }) => getPureClientData(mainClubId),
  },
  (slot) => ({ getStoreClient: slot.read, addStoreClientListener: slot.addListener }),
);

/** The record of the member's main club, as soon as it is there. */
export function useMainClub(): Club | undefined {
  const { mainClubId } = useContextSession();
  return useClubs().value?.find(({ id }) => id === mainClubId);
}

/** The directory's records of the clubs that the member belongs to. */
export function useMemberClubs(): Club[] {
  const athlete = useAthlete();
  const directory = useClubs().value ?? [];
  return directory.filter(({ id }) => athlete?.clubs.some((club) => club.id === id));
}
