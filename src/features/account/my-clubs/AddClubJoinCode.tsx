/*
 * Wraps JoinCodePicker for adding a club: it passes an empty list as the member's clubs, swaps one
 * text and leaves the join to the caller.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ClubEntry } from '../clubs/ClubEntry';
import { JoinCodePicker } from '../clubs/JoinCodePicker';
import type { AddClubModeProps } from './AddClubCommon';

/**
 * Kept outside the component so that each render passes the same array.
 */
const noClubs: ClubEntry[] = [];

/** One more club of a chain whose clubs hand out codes. */
export function AddClubJoinCode({ onClubPress, isLoading }: AddClubModeProps) {
  const { localText } = useTranslation('AddJoinClubList');
  return (
    <JoinCodePicker
      localText={{ ...localText, emptyAthlete: localText.emptyNoSearch }}
      athleteClubs={noClubs}
      onClubPress={onClubPress}
      isJoining={isLoading}
    />
  );
}
