import { isServerError } from '@/app/http/QueryManager';
import { getSession } from '@/app/session/session';
import { getCurrentTranslations } from '@/localization/LocalizationProvider';
import { postPureClient } from '@/stores/club/clientApi';
import { updateMainClub } from '@/stores/session/memberSession';
import { showToast } from '@/ui/shared/toast/toast';
import type { ClubEntry } from './ClubEntry';

const subscriptionNeeded = 412;

/** Joins a club and makes it the main club, which ends the choice. */
export async function joinFirstClub(club: ClubEntry): Promise<void> {
  const { userToken } = getSession();
  try {
    await postPureClient(club.id)[0];
    // Who has signed out meanwhile must not find a main club at the next sign-in.
    if (getSession().userToken === userToken) await updateMainClub(club);
  } catch (error) {
    const { handleAction, statusCode } = isServerError(error) ? error : {};
    if (handleAction) return; // The app shows another screen.
    const { clientRefused, clubLimitReached } = getCurrentTranslations().ClubSelectionScreen;
    const needsSubscription = statusCode === subscriptionNeeded;
    void showToast(needsSubscription ? clientRefused.activeClient : clubLimitReached);
  }
}
