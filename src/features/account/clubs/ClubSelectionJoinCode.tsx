import { useTranslation } from '@/localization/LocalizationProvider';
import type { ClubSelectionModeProps } from './ClubSelectionCommon';
import { JoinCodePicker } from './JoinCodePicker';
import { useClubDirectory } from './useClubDirectory';

/** The first choice of a chain whose clubs hand out codes. */
export function ClubSelectionJoinCode({ onClubPress }: ClubSelectionModeProps) {
  const { localText } = useTranslation('JoinClubList');
  const { athleteClubs, error, reload } = useClubDirectory();
  return <JoinCodePicker {...{ localText, athleteClubs, error, onClubPress }} onRetry={reload} />;
}
