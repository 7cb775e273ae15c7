/*
 * Shows the main club's banner with the other clubs below it, and switches the main club when one
 * of those is pressed. The switch runs as an action that keeps the page busy until it is done. The
 * header button for adding a club is separate from the page but reads the same club count, which
 * it checks against the limit before it opens the next screen.
 */
import { StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { openRoute } from '@/app/navigation/openRoute';
import { ClubLine } from '@/features/shared/ClubLine';
import { useTranslation } from '@/localization/LocalizationProvider';
import { runAfterInteractions } from '@/platform/afterInteractions';
import { updateMainClub } from '@/stores/account/memberSession';
import type { Club } from '@/stores/club/clubApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { showToast } from '@/ui/shared/toast/toast';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { ClubBannerButton } from '../clubs/ClubBannerButton';
import { MyClubsPage, OtherClubsHeader, useOtherClubs } from './MyClubsPage';
import { maximumNumberOfClub } from './memberClubs';

/** The member's clubs. Pressing one makes it the main club. */
export function AccountClubSelectionScreen() {
  const { localText } = useTranslation('AccountClubSelectionScreen');
  const { otherClubs, clubCount, waiting } = useOtherClubs();
  // The flag turns on before the wait for the animation, so the page is already busy during that
  // pause.
  const [switchTo, isSwitching] = useAction(async (club: Club) => {
    // The whole app renders again, so let the press animation end first.
    await new Promise<void>((resolve) => runAfterInteractions(resolve));
    // Hands over a shallow copy, so the top-level fields of the listed club are not shared with
    // the receiver.
    await updateMainClub({ ...club });
  });

  // The whole lower block, edit button included, is left out when there is no other club, as there
  // would be nothing to switch to or remove.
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

/** The header's way to one more club, for a member who has room for it. */
export function AddClubButton({ tintColor }: { tintColor?: string }) {
  const { localText } = useTranslation('AccountClubSelectionScreen');
  const { clubCount } = useOtherClubs();
  // The button stays pressable at the limit, so that a press can explain why no club can be added.
  const add = () => {
    // At exactly the maximum the test fails and the toast shows; one club below it, the screen
    // still opens.
    if (clubCount < maximumNumberOfClub) openRoute('AccountAddClubScreen');
    else void showToast(localText.clubLimitReached);
  };
  return (
    <Touchable onPress={add} style={styles.button}>
      <PVLLabel tag="s1">{localText.add}</PVLLabel>
      <PVLIcon name="plus-circle" size={24} color={tintColor} />
    </Touchable>
  );
}

/**
 * The negative margin moves the edit button 12 past the row's right edge. The header button has a
 * minimum height of 48, though its icon is only 24 high.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 0 },
  edit: { marginRight: -12 },
  row: { paddingVertical: 10 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 16,
  },
});
