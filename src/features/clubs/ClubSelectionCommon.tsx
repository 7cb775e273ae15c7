/*
 * Feeds ClubPicker with the club directory as its source and the 'ClubSelectionList' texts. The
 * press handler and the id of the club being joined pass through unchanged.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ClubEntry } from './ClubEntry';
import { ClubPicker } from './ClubPicker';
import { useClubDirectory } from './useClubDirectory';

export type ClubSelectionModeProps = {
  onClubPress: (club: ClubEntry) => void;
  joiningClubId?: string;
};

/** The first choice among all clubs. */
export function ClubSelectionCommon(props: ClubSelectionModeProps) {
  const { localText } = useTranslation('ClubSelectionList');
  return <ClubPicker {...props} localText={localText} source={useClubDirectory()} />;
}
