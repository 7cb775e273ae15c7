import { useEffect, useState } from 'react';
import { retryDelayInMs } from '@/app/http/retry';
import { RestrictedNavigator } from '@/features/home/restricted/RestrictedNavigator';
import { useStoreClient } from '@/stores/club/StoreClientProvider';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { useSlotValue } from '@/stores/slot/useSlotValue';
import { MediumProgress } from '@/ui/pvl/progress/MediumProgress';
import { CoreNavigator } from './CoreNavigator';
import { type Area, chooseArea } from './chooseArea';

function useArea(): Area {
  const { isPending, customViewMap } = useContextCustomView();
  const { restrictedAreaEnabled } = customViewMap;
  const { value, error, reload } = useSlotValue(useStoreClient().slot);
  const [shown, setShown] = useState<Area>('waiting');
  const area = chooseArea({ isPending, restrictedAreaEnabled }, { value, error }) ?? shown;
  if (area !== shown) setShown(area);

  // The store gives up after a refusal, but the member has no way past the spinner.
  const isStuck = area === 'waiting' && !value && error !== undefined;
  useEffect(() => {
    if (!isStuck) return;
    const timer = setInterval(reload, retryDelayInMs);
    return () => clearInterval(timer);
  }, [isStuck, reload]);

  return area;
}

/** Some clubs open the whole app only to members whose registration is complete. */
export function CoreSwitch() {
  const area = useArea();
  if (area === 'waiting') return <MediumProgress />;
  return area === 'restricted' ? <RestrictedNavigator /> : <CoreNavigator />;
}
