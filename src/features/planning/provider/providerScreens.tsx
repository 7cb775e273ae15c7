/*
 * Leads the member from a gate either to a provider's web page or to the app's own screen.
 * `useProviderUrl` gives each gate an address, null for the app's own screen, or undefined while
 * there is no answer. The gate replaces itself on the first two and shows `GateWait` otherwise.
 * The web screens then show the address they get in their params.
 */
import { useEffect } from 'react';
import { allOf, mapAnswer } from '@/app/loading/pending';
import { type Load, useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session';
import { useStoreClient, useStoreClub } from '@/stores/club/StoreClubProvider';
import { useCloseOnClubChange } from '@/ui/navigation/useCloseOnClubChange';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { ScreenLoading } from '@/ui/pvl/progress/ScreenLoading';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { ScreenWebPage } from '@/ui/shared/layout/ScreenWebPage';
import { openURL } from '@/ui/shared/links/openURL';
import { getProviderUrl } from './getProviderUrl';

/** The value is null when the app has a screen of its own. */
function useProviderUrl(page: 'seances' | 'bookings'): Load<string | null> {
  const { mainClubId, athleteId } = useContextSession();
  const { getStoreClubOnce } = useStoreClub();
  const { getStoreClient } = useStoreClient();
  return useLoad(
    () =>
      mapAnswer(allOf(getStoreClubOnce(mainClubId), getStoreClient()), ([club, { clientId }]) => {
        // The error ends up in the load, where `GateWait` shows it. Returning null here would open
        // the app's own screen instead.
        if (!club || !athleteId) throw new Error('The main club is not in the directory');
        return getProviderUrl[page](club.provider, { clubId: club.id, athleteId, clientId });
      }),
    [mainClubId, athleteId],
    { retriesOffline: true },
  );
}

/**
 * Also covers the moment between the arrival of the address and the change of screen, when there
 * is no error either.
 */
const GateWait = ({ load }: { load: Load<unknown> }) =>
  load.error === undefined ? (
    <ScreenLoading />
  ) : (
    <PVLScreen>
      <LoadState load={load} />
    </PVLScreen>
  );

export function PlanningWebGate({ navigation }: ScreenProps<'PlanningWebGate'>) {
  const load = useProviderUrl('seances');
  const url = load.value;
  useEffect(() => {
    // `replace` keeps the gate out of the history, or going back would land on it and be sent
    // forward again. The strict test for null matters, since undefined means that the answer is
    // still to come.
    if (url) navigation.replace('PlanningWebviewScreen', { url });
    else if (url === null) navigation.replace('PlanningScreen');
  }, [navigation, url]);
  return <GateWait load={load} />;
}

export function BookingWebGate({ navigation }: ScreenProps<'BookingWebGate'>) {
  const load = useProviderUrl('bookings');
  const url = load.value;
  // Depends on the address, so the effect runs again when the load moves from undefined to its
  // answer.
  useEffect(() => {
    if (url) navigation.replace('BookingWebViewScreen', { url });
    else if (url === null) navigation.replace('BookingScreen');
  }, [navigation, url]);
  return <GateWait load={load} />;
}

export function PlanningWebviewScreen({ route }: ScreenProps<'PlanningWebviewScreen'>) {
  useCloseOnClubChange();
  return <ScreenWebPage url={route.params.url} />;
}

export function BookingWebViewScreen({ route }: ScreenProps<'BookingWebViewScreen'>) {
  useCloseOnClubChange();
  return <ScreenWebPage url={route.params.url} onDownload={openURL} />;
}
