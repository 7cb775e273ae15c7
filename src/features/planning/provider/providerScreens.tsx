import { useEffect } from 'react';
import { mapAnswer } from '@/app/http/mapAnswer';
import { allOf } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session/session';
import { WebPage } from '@/platform/WebPage';
import { useStoreClient } from '@/stores/club/StoreClientProvider';
import { useStoreClub } from '@/stores/club/StoreClubProvider';
import { ScreenLoading } from '@/ui/pvl/progress/ScreenLoading';
import { openURL } from '@/ui/shared/links/openURL';
import { getProviderUrl } from './getProviderUrl';

/** Undefined until it is known, null when the app has a screen of its own. */
function useProviderUrl(page: 'seances' | 'bookings'): string | null | undefined {
  const { mainClubId, athleteId } = useContextSession();
  const { getStoreClubOnce } = useStoreClub();
  const { getStoreClient } = useStoreClient();
  return useLoad(
    () =>
      mapAnswer(allOf(getStoreClubOnce(mainClubId), getStoreClient()), ([club, { clientId }]) =>
        club && athleteId
          ? getProviderUrl[page](club.provider, { clubId: club.id, athleteId, clientId })
          : undefined,
      ),
    [mainClubId, athleteId],
  ).value;
}

export function PlanningWebGate({ navigation }: ScreenProps<'PlanningWebGate'>) {
  const url = useProviderUrl('seances');
  useEffect(() => {
    if (url) navigation.replace('PlanningWebviewScreen', { url });
    else if (url === null) navigation.replace('PlanningScreen');
  }, [navigation, url]);
  return <ScreenLoading />;
}

export function BookingWebGate({ navigation }: ScreenProps<'BookingWebGate'>) {
  const url = useProviderUrl('bookings');
  useEffect(() => {
    if (url) navigation.replace('BookingWebViewScreen', { url });
    else if (url === null) navigation.replace('BookingScreen');
  }, [navigation, url]);
  return <ScreenLoading />;
}

export function PlanningWebviewScreen({ route }: ScreenProps<'PlanningWebviewScreen'>) {
  return <WebPage url={route.params.url} />;
}

export function BookingWebViewScreen({ route }: ScreenProps<'BookingWebViewScreen'>) {
  return <WebPage url={route.params.url} onDownload={openURL} />;
}
