import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session/session';
import { useStoreAthlete } from '@/stores/athlete/StoreAthleteProvider';
import { useStoreClub } from '@/stores/club/StoreClubProvider';
import { loadUrlTemplate } from '@/stores/club/urlTemplate';

/** A club's link, filled in for the main club and the member. Undefined until both are known. */
export function useUrlTemplate(template: unknown): string | undefined {
  const { mainClubId } = useContextSession();
  const { getStoreClubOnce } = useStoreClub();
  const { getStoreAthlete } = useStoreAthlete();
  const url = typeof template === 'string' ? template : '';
  return useLoad(
    () => (url ? loadUrlTemplate(url, mainClubId, { getStoreClubOnce, getStoreAthlete }) : null),
    [url, mainClubId],
    { retriesOffline: true },
  ).value;
}
