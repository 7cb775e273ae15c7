import { useEffect, useState } from 'react';
import { RestrictedNavigator } from '@/features/home/restricted/RestrictedNavigator';
import { followAppState } from '@/platform/appState';
import { useStoreClient } from '@/stores/club/StoreClientProvider';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { MediumProgress } from '@/ui/pvl/progress/MediumProgress';
import { CoreNavigator } from './CoreNavigator';

const pauseBetweenReads = 5000;

/** Whether the club keeps the member to its restricted area. Unknown until it has said so. */
function useRestrictedAccess(): boolean | undefined {
  const { customViewMap } = useContextCustomView();
  const { addStoreClientListener, getStoreClient } = useStoreClient();
  const [isRestricted, setIsRestricted] = useState(
    customViewMap.restrictedAreaEnabled ? undefined : false,
  );

  // Each club has a view of its own, and what the last one has said does not count at the next.
  useEffect(() => {
    const { restrictedAreaEnabled } = customViewMap;
    setIsRestricted(restrictedAreaEnabled ? undefined : false);
    if (!restrictedAreaEnabled) return;
    const listener = addStoreClientListener((client) => setIsRestricted(client.isRestrictedAccess));
    return () => listener.remove();
  }, [addStoreClientListener, customViewMap]);

  const isUnknown = typeof isRestricted !== 'boolean';
  useEffect(() => {
    if (!isUnknown) return;
    // The store does not try again by itself, and nobody else reads it behind the spinner.
    const read = () => getStoreClient(true)[0].catch(() => {});
    const timer = setInterval(read, pauseBetweenReads);
    const stopFollowing = followAppState((isActive) => isActive && read());
    return () => {
      clearInterval(timer);
      stopFollowing();
    };
  }, [isUnknown, getStoreClient]);

  return isUnknown ? undefined : isRestricted;
}

/** Some clubs open the whole app only to members whose registration is complete. */
export function CoreSwitch() {
  const isRestricted = useRestrictedAccess();
  if (isRestricted === undefined) return <MediumProgress />;
  return isRestricted ? <RestrictedNavigator /> : <CoreNavigator />;
}
