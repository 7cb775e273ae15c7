import { useEffect, useState } from 'react';
import { RestrictedNavigator } from '@/features/restricted/RestrictedNavigator';
import { followAppState } from '@/platform/appState';
import { useContextCustomView } from '@/stores/CustomViewProvider';
import { useStoreClient } from '@/stores/StoreClientProvider';
import { MediumProgress } from '@/ui/pvl/MediumProgress';
import { CoreNavigator } from './CoreNavigator';

const pauseBetweenReads = 5000;

/** Whether the club keeps the member to the restricted area; unknown until it has said so. */
function useRestrictedAccess(isAsked: boolean): boolean | undefined {
  const { addStoreClientListener, getStoreClient } = useStoreClient();
  const [isRestricted, setIsRestricted] = useState<boolean>();

  useEffect(() => {
    const listener = addStoreClientListener((client) => setIsRestricted(client.isRestrictedAccess));
    return () => listener.remove();
  }, [addStoreClientListener]);

  const isUnknown = isAsked && typeof isRestricted !== 'boolean';
  useEffect(() => {
    if (!isUnknown) return;
    // The store does not try again by itself, and nobody else reads it behind the spinner.
    const read = () => getStoreClient()[0].catch(() => {});
    const timer = setInterval(read, pauseBetweenReads);
    const stopFollowing = followAppState((isActive) => isActive && read());
    return () => {
      clearInterval(timer);
      stopFollowing();
    };
  }, [isUnknown, getStoreClient]);

  return typeof isRestricted === 'boolean' ? isRestricted : undefined;
}

/** Some clubs open the whole app only to members whose registration is complete. */
export function CoreSwitch() {
  const { restrictedAreaEnabled } = useContextCustomView().customViewMap;
  const isRestricted = useRestrictedAccess(restrictedAreaEnabled);
  if (!restrictedAreaEnabled || isRestricted === false) return <CoreNavigator />;
  return isRestricted ? <RestrictedNavigator /> : <MediumProgress />;
}
