import { ScrollView, StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { openRoute } from '@/app/navigation/openRoute';
import { ClubLine } from '@/features/shared/ClubLine';
import { useTranslation } from '@/localization/LocalizationProvider';
import { runAfterInteractions } from '@/platform/afterInteractions';
import type { Club } from '@/stores/club/clubApi';
import { updateMainClub } from '@/stores/session/memberSession';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLLoaderWrapper';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { ClubBannerButton } from '../clubs/ClubBannerButton';
import { OtherClubsHeader } from './OtherClubsHeader';
import { useOtherClubs } from './useOtherClubs';

/** The member's clubs. Pressing one makes it the main club. */
export function AccountClubSelectionScreen() {
  const { localText } = useTranslation('AccountClubSelectionScreen');
  const { otherClubs, clubCount, waiting } = useOtherClubs();
  const [switchTo, isSwitching] = useAction(async (club: Club) => {
    // The whole app renders anew, so the press gets to end first.
    await new Promise<void>((resolve) => runAfterInteractions(resolve));
    await updateMainClub({ ...club });
  });

  if (waiting)
    return (
      <PVLScreen>
        <LoadState {...waiting} />
      </PVLScreen>
    );
  return (
    <PVLScreen>
      <PVLLoaderWrapper isLoading={isSwitching}>
        <ScrollView contentContainerStyle={styles.content}>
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
        </ScrollView>
      </PVLLoaderWrapper>
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  content: { ...formColumn, gap: 16, padding: 16, paddingTop: 0 },
  edit: { marginRight: -12 },
  row: { paddingVertical: 10 },
});
