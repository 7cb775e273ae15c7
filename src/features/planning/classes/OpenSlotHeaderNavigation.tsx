/*
 * Shows a bar with one button that opens OpenSlotScreen, provided the club's custom view enables
 * that section.
 */
import { StyleSheet } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';

/** Leads to the courts and rooms, in a club that lets members book them. */
export function OpenSlotHeaderNavigation() {
  const { localText } = useTranslation('OpenSlotHeaderNavigation');
  const { planningEnableOpenSlotSection } = useContextCustomView().customViewMap;
  // Returning null before the surface leaves no padded, empty strip in a club without the section.
  // The hooks stand above it because they must run on every render.
  if (!planningEnableOpenSlotSection) return null;
  return (
    <PVLViewSurface themeShade="s2" style={styles.bar}>
      <PVLButton
        size="s"
        title={localText.buttonTitle}
        iconL="clock-plus-outline"
        onPress={() => openRoute('OpenSlotScreen')}
      />
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({
  bar: { borderRadius: 0, paddingVertical: 8, paddingHorizontal: 16 },
});
