import { useEffect, useRef, useState } from 'react';
import { isAbortError, isServerError, type RequestPair } from '@/app/http/QueryManager';
import { useTranslation } from '@/localization/LocalizationProvider';
import { postPureClient } from '@/stores/clientApi';
import { updateMainClub } from '@/stores/memberSession';
import { showToast } from '@/ui/shared/toast';
import type { ClubEntry } from './ClubEntry';

const subscriptionNeeded = 412;

/** Joins the club that the member picks first and makes it the main club, which ends the choice. */
export function useJoinClub() {
  const { localText } = useTranslation('ClubSelectionScreen');
  const [joiningClubId, setJoiningClubId] = useState<string>();
  const pending = useRef<RequestPair<unknown>[1]>(undefined);
  // Who signs out meanwhile must not find a main club at the next sign-in.
  useEffect(() => () => pending.current?.abort(), []);

  const joinClub = async (club: ClubEntry) => {
    if (pending.current) return;
    const [answer, request] = postPureClient(club.id);
    pending.current = request;
    setJoiningClubId(club.id);
    try {
      await answer;
      await updateMainClub(club);
    } catch (error) {
      const refusal = isServerError(error) ? error : {};
      if (isAbortError(error) || refusal.handleAction) return; // The app shows another screen.
      const needsSubscription = refusal.statusCode === subscriptionNeeded;
      void showToast(
        needsSubscription ? localText.clientRefused.activeClient : localText.clubLimitReached,
      );
    } finally {
      pending.current = undefined;
      setJoiningClubId(undefined);
    }
  };

  return { joiningClubId, joinClub };
}
