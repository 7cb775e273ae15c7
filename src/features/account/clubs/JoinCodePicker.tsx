import { useState } from 'react';
import { isAbortError, isServerError } from '@/app/http/QueryManager';
import { useTranslation } from '@/localization/LocalizationProvider';
import { dismissKeyboard } from '@/platform/keyboard';
import { getAllClubs } from '@/stores/club/clubApi';
import { LoadProgress } from '@/ui/pvl/progress/LoadProgress';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { showToast } from '@/ui/shared/toast/toast';
import type { ClubEntry } from './ClubEntry';
import { JoinClubList, type JoinClubListProps } from './JoinClubList';
import { JoinCodeInput } from './JoinCodeInput';

type JoinCodePickerProps = Pick<JoinClubListProps, 'localText' | 'onClubPress'> & {
  /** Offered before any search. Absent until they have been loaded. */
  athleteClubs?: ClubEntry[];
  isOffline?: boolean;
  /** Keeps the code's button busy. */
  isJoining?: boolean;
};

/** The clubs that a code opens. */
export function JoinCodePicker({
  athleteClubs,
  isOffline,
  isJoining = false,
  ...list
}: JoinCodePickerProps) {
  const { localText } = useTranslation('AppSwitchNavigator');
  const [joinClubs, setJoinClubs] = useState<ClubEntry[]>();
  const [isSearching, setIsSearching] = useState(false);

  const search = async (joinCode: string | null) => {
    if (joinCode === null) return setJoinClubs(undefined);
    dismissKeyboard(); // It would cover what is found.
    setIsSearching(true);
    try {
      setJoinClubs(await getAllClubs({ joinCode })[0]);
    } catch (error) {
      if (!isServerError(error) && !isAbortError(error)) {
        void showToast(localText.networkConnexionFailed);
      }
    }
    setIsSearching(false);
  };

  return (
    <>
      <JoinCodeInput loading={isSearching || isJoining} onCodeSubmit={search} />
      <PVLSeparator />
      {joinClubs || athleteClubs ? (
        <JoinClubList {...list} athleteClubs={athleteClubs ?? []} joinClubs={joinClubs} />
      ) : (
        <LoadProgress isOffline={isOffline} />
      )}
    </>
  );
}
