/*
 * Shows a title, a subtitle and a spinner near the bottom of the area, with no timing of its own:
 * the parent decides how long it stays.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Spinner } from '@/ui/shared/progress/Spinner';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { accentColor } from '@/ui/theme/pvlPalette';

export function NutritionDietProcessing() {
  const { localText } = useTranslation('NutritionDietProcessing');
  const { palette } = useContextTheme();
  return (
    <View style={styles.area}>
      <PVLLabel tag="h5" headingLevel={1} textAlign="center">
        {localText.title}
      </PVLLabel>
      <PVLLabel odd="t2" textAlign="center">
        {localText.subTitle}
      </PVLLabel>
      <Spinner size={60} color={accentColor(palette, 'ms')} style={styles.spinner} />
    </View>
  );
}

/**
 * `flex-end` ties the content to the bottom edge, so when the validation screen shrinks the height
 * around it, the texts travel up with that edge.
 */
const styles = StyleSheet.create({
  area: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    paddingHorizontal: 60,
    paddingBottom: 120,
  },
  spinner: { width: 56, height: 56, marginTop: 24 },
});
