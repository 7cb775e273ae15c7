import { useEffect, useEffectEvent, useState } from 'react';
import { useContextSession } from '@/app/session';
import { useLeaveScreen } from './useLeaveScreen';

/**
 * For a screen that shows one record of the main club. It stays open in its tab while the club is
 * changed in the menu, and would then send that record along with the new club's id.
 */
export function useCloseOnClubChange(): void {
  const { mainClubId } = useContextSession();
  const [openedInClubId] = useState(mainClubId);
  const close = useEffectEvent(useLeaveScreen().close);
  useEffect(() => {
    if (mainClubId !== openedInClubId) close();
  }, [mainClubId, openedInClubId]);
}
