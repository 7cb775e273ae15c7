import { useEffect, useState } from 'react';
import { retryDelayInMs } from '@/app/http/QueryManager';
import type { Load } from '@/app/loading/useLoad';
import { RestrictedNavigator } from '@/features/home/restricted/RestrictedNavigator';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import type { Client } from '@/stores/club/clubApi';
import { useClient } from '@/stores/club/StoreClubProvider';
import { MediumProgress } from '@/ui/pvl/progress/PVLProgress';
import { useSplashHold } from '@/ui/shared/progress/splashHold';
import { CoreNavigator } from './CoreNavigator';

/** Some clubs open the whole app only to members whose registration is complete. */
export function CoreSwitch() {
  const area = useArea();
  useSplashHold(area === 'waiting');
  if (area === 'waiting') return <WaitingArea />;
  return area === 'restricted' ? <RestrictedNavigator /> : <CoreNavigator />;
}

/** While the club does not respond, the restricted area still leads to another club or out. */
function WaitingArea() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), retryDelayInMs);
    return () => clearTimeout(timer);
  }, []);
  return isLong ? <RestrictedNavigator /> : <MediumProgress />;
}

function useArea(): Area {
  const { isPending, customViewMap } = useContextCustomView();
  const { restrictedAreaEnabled } = customViewMap;
  const { value, error, reload } = useClient();
  const [shown, setShown] = useState<Area>('waiting');
  const area = chooseArea({ isPending, restrictedAreaEnabled }, { value, error }) ?? shown;
  if (area !== shown) setShown(area);

  // The store gives up after a refusal, but the member is to get in once the club responds.
  const isStuck = area === 'waiting' && !value && error !== undefined;
  useEffect(() => {
    if (!isStuck) return;
    const timer = setInterval(reload, retryDelayInMs);
    return () => clearInterval(timer);
  }, [isStuck, reload]);

  return area;
}

type Area = 'waiting' | 'restricted' | 'full';

type ClubView = {
  /** The main club's view has not loaded yet, so the switch is a former club's or the default. */
  isPending: boolean;
  restrictedAreaEnabled: boolean;
};

/** What a signed-in member may see. Undefined while nothing is known: the present area stays. */
function chooseArea(
  { isPending, restrictedAreaEnabled }: ClubView,
  { value: client, error }: Pick<Load<Client>, 'value' | 'error'>,
): Area | undefined {
  if (!client) {
    if (isPending && !error) return undefined;
    return restrictedAreaEnabled ? 'waiting' : 'full';
  }
  if (client.isRestrictedAccess !== true) return 'full';
  if (isPending) return 'waiting';
  return restrictedAreaEnabled ? 'restricted' : 'full';
}
