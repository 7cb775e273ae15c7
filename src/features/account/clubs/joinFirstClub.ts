/*
 * Joins the chosen club on the server, then stores it as the main club, and turns a failure into a
 * toast.
 */
import { isServerError } from '@/app/http/QueryManager';
import { isCalledOff } from '@/app/loading/pending';
import { getCurrentTranslations } from '@/localization/LocalizationProvider';
import { postPureClient } from '@/stores/club/clientApi';
import { updateMainClub } from '@/stores/session/memberSession';
import { showToast } from '@/ui/shared/toast/toast';
import type { ClubEntry } from './ClubEntry';

const subscriptionNeeded = 412;

/** Joins a club and makes it the main club, which ends the choice. */
export async function joinFirstClub(club: ClubEntry): Promise<void> {
  try {
    // The joining must succeed first: if it throws, the main club stays untouched.
    await postPureClient(club.id)[0];
    await updateMainClub(club);
  } catch (error) {
    // The empty object lets errors of other kinds pass through the same lines with both fields
    // undefined, which ends in the text about the club limit.
    const { handleAction, statusCode } = isServerError(error) ? error : {};
    if (handleAction || isCalledOff(error)) return; // The app shows another screen.
    const { clientRefused, clubLimitReached } = getCurrentTranslations().ClubSelectionScreen;
    const needsSubscription = statusCode === subscriptionNeeded;
    void showToast(needsSubscription ? clientRefused.activeClient : clubLimitReached);
  }
}
