import { isRefusal } from '@/app/http/QueryManager';
import { showFailure } from '@/features/shared/showFailure';
import { beginClubChoice, updateMainClub } from '@/stores/account/memberSession';
import { postPureClient } from '@/stores/club/clubApi';
import { showToast } from '@/ui/shared/toast/toast';
import type { ClubEntry } from './clubEntries';

type JoinOptions = {
  getRefusalText: (error: unknown) => string;
  /** Runs between the joining and the opening of the club. */
  onJoined?: () => Promise<unknown>;
};

/**
 * Joins a club and makes it the main club, unless the member chooses another one meanwhile.
 * Resolves with whether it has become the main club, and tells the member why it has not.
 */
export async function joinClub(
  club: ClubEntry,
  { getRefusalText, onJoined }: JoinOptions,
): Promise<boolean> {
  const isLatestChoice = beginClubChoice();
  try {
    await postPureClient(club.id)[0];
    await onJoined?.();
    if (!isLatestChoice()) return false;
    await updateMainClub({ ...club });
    return true;
  } catch (error) {
    if (!isLatestChoice()) return false;
    if (isRefusal(error)) void showToast(getRefusalText(error));
    else showFailure(error);
    return false;
  }
}
