import { useState } from 'react';
import { showFailure } from '@/features/shared/showFailure';
import { dismissKeyboard } from '@/platform/keyboard';
import { getAllClubs } from '@/stores/club/clubApi';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import type { ClubEntry } from './ClubEntry';
import { JoinClubList, type JoinClubListProps } from './JoinClubList';
import { JoinCodeInput } from './JoinCodeInput';

type JoinCodePickerProps = Pick<JoinClubListProps, 'localText' | 'onClubPress'> & {
  /** Offered before any search. Absent until they have been loaded. */
  athleteClubs?: ClubEntry[];
  /** Why they have not been loaded. */
  error?: unknown;
  onRetry?(): void;
  /** Keeps the code's button busy. */
  isJoining?: boolean;
};

/** The clubs that a code opens. */
export function JoinCodePicker({
  athleteClubs,
  error,
  onRetry,
  isJoining = false,
  ...list
}: JoinCodePickerProps) {
  const [joinClubs, setJoinClubs] = useState<ClubEntry[]>();
  const [isSearching, setIsSearching] = useState(false);

  const search = async (joinCode: string | null) => {
    if (joinCode === null) return setJoinClubs(undefined);
    dismissKeyboard(); // It would cover what is found.
    setIsSearching(true);
    try {
      setJoinClubs(await getAllClubs({ joinCode })[0]);
    } catch (failure) {
      showFailure(failure);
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
        <LoadState error={error} onRetry={() => onRetry?.()} />
      )}
    </>
  );
}
