import { StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { openRoute } from '@/app/navigation/openRoute';
import { ClubLine } from '@/features/shared/ClubLine';
import { useTranslation } from '@/localization/LocalizationProvider';
import { runAfterInteractions } from '@/platform/afterInteractions';
import type { Club } from '@/stores/club/clubApi';
import { updateMainClub } from '@/stores/session/memberSession';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { ClubBannerButton } from '../clubs/ClubBannerButton';
import { MyClubsPage } from './MyClubsPage';
import { OtherClubsHeader } from './OtherClubsHeader';
import { useOtherClubs } from './useOtherClubs';

/** The member's clubs. Pressing one makes it the main club. */
export function AccountClubSelectionScreen() {
  const { localText } = useTranslation('AccountClubSelectionScreen');
  const { otherClubs, clubCount, waiting } = useOtherClubs();
  const [switchTo, isSwitching] = useAction(async (club: Club) => {
    // The whole app renders again, so let the press animation end first.
    await new Promise<void>((resolve) => runAfterInteractions(resolve));
    await updateMainClub({ ...club });
  });

  return (
    <MyClubsPage waiting={waiting} isBusy={isSwitching} style={styles.content}>
      <PVLLabel tag="h4" headingLevel={1}>
        {localText.clubsLabel}
      </PVLLabel>
      <ClubBannerButton />
      {otherClubs.length > 0 ? (
        <View>
          <OtherClubsHeader localText={localText} clubCount={clubCount}>
            <PVLButton
              tag="t"
              title={localText.editClub}
              onPress={() => openRoute('AccountClubDeletionScreen')}
              style={styles.edit}
            />
          </OtherClubsHeader>
          {otherClubs.map((club) => (
            <ClubLine
              key={club.id}
              name={club.name}
              appIcon={club.appIcon}
              showChevron
              onSelect={() => switchTo(club)}
              style={styles.row}
            />
          ))}
        </View>
      ) : null}
    </MyClubsPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 0 },
  edit: { marginRight: -12 },
  row: { paddingVertical: 10 },
});
