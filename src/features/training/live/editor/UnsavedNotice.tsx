/*
 * Shows a bar with a warning text and a retry button, which spins while `isSaving` is true. It
 * holds no state: the parent decides when to mount it and what a retry does.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';

/** Stays for as long as the screen shows something that the server does not hold. */
export function UnsavedNotice({ isSaving, onRetry }: { isSaving: boolean; onRetry(): unknown }) {
  const { localText } = useTranslation('UnsavedNotice');
  // The button's label is borrowed from the texts of `PVLLoadFailure`, so a change of that text
  // shows here too.
  const { retry } = useTranslation('PVLLoadFailure').localText;
  // The arrow around `onRetry` keeps the press event from reaching it as an argument.
  return (
    <PVLViewSurface themeShade="sd" style={useSafeAreaStyle(styles.bar)}>
      <PVLIcon name="cloud-off-outline" themeShade="sd" />
      <PVLLabel tag="b2" flex={1}>
        {localText.title}
      </PVLLabel>
      <PVLButton title={retry} loading={isSaving} onPress={() => onRetry()} />
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 0,
  },
});
