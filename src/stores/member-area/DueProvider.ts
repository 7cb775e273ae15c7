import { useEffect, useState } from 'react';
import { createProvider } from '@/app/contexts';
import { useContextSession } from '@/app/session';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { useStateUntilChange } from '@/stores/useFilters';
import { pollDues } from './pollDues';

function useDues() {
  const { athleteId, mainClubId } = useContextSession();
  const { customViewMap } = useContextCustomView();
  const [toPay, setToPay] = useStateUntilChange(0, [athleteId, mainClubId]);
  const [isChecked, setIsChecked] = useStateUntilChange(false, [athleteId, mainClubId]);
  const [isActive, setIsActive] = useState(false);
  const due = toPay > 0;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a banner's focus and a new state check at once
  useEffect(() => {
    if (customViewMap.resamaniaDueEnabled && athleteId && mainClubId) {
      return pollDues(mainClubId, setToPay, () => setIsChecked(true));
    }
  }, [athleteId, mainClubId, customViewMap, setToPay, setIsChecked, isActive, due]);

  return { toPay, due, isUnknown: customViewMap.resamaniaDueEnabled && !isChecked, setIsActive };
}

/** What the member owes the main club, in cents. Banners pass their focus to `setIsActive`. */
export const [DueProvider, useContextDue] = createProvider(useDues);
