/*
 * Joins `useClubDirectory`, which supplies the clubs and their loading, to `ClubPicker`, which
 * keeps the filter; a press goes straight to the caller, so nothing is joined here.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ClubEntry } from './ClubEntry';
import { ClubPicker } from './ClubPicker';
import { useClubDirectory } from './useClubDirectory';

export type ClubSelectionModeProps = { onClubPress: (club: ClubEntry) => void };

/** The first choice among all clubs. */
export function ClubSelectionCommon({ onClubPress }: ClubSelectionModeProps) {
  const { localText } = useTranslation('ClubSelectionList');
  return <ClubPicker localText={localText} source={useClubDirectory()} onClubPress={onClubPress} />;
}
