/*
 * Renders a button that opens the screen for adding a club or, once the member is at the limit,
 * explains in a toast why it does not. The limit is checked at the press, so the button stays
 * pressable at the limit.
 */
import { StyleSheet } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { showToast } from '@/ui/shared/toast/toast';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { maximumNumberOfClub } from './memberClubs';
import { useOtherClubs } from './useOtherClubs';

/** The header's way to one more club, for a member who has room for it. */
export function AddClubButton({ tintColor }: { tintColor?: string }) {
  const { localText } = useTranslation('AccountClubSelectionScreen');
  const { clubCount } = useOtherClubs();
  const add = () => {
    // The count includes the main club: 49 still opens the screen, 50 shows the toast. Until the
    // clubs have loaded it is 1, so an early press opens the screen.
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

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 16,
  },
});
