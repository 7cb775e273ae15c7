/*
 * Draws the mark over the end of a folded text: a fade, then the word for more on a plain surface,
 * both in the shade passed in. It holds no state and always announces itself as not expanded, so
 * the caller should mount it only while the text is folded.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { LinearGradientBackground } from '@/ui/pvl/surfaces/LinearGradientBackground';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { PVLLabel } from './PVLLabel';

type PVLLabelCollapseMoreProps = { themeShade: PVLShade; onPress: () => void };

/** Fades out the end of the last line and says that there is more. */
export function PVLLabelCollapseMore({ themeShade, onPress }: PVLLabelCollapseMoreProps) {
  const { localText } = useTranslation('PVLLabelCollapse');
  return (
    <Pressable role="button" aria-expanded={false} onPress={onPress} style={styles.corner}>
      <View style={styles.fade}>
        <LinearGradientBackground direction="hLeft" themeShade={themeShade} />
      </View>
      <PVLViewSurface themeShade={themeShade} style={styles.surface}>
        <PVLLabel tag="s1" themeShade={themeShade}>
          {localText.more}
        </PVLLabel>
      </PVLViewSurface>
    </Pressable>
  );
}

/**
 * `corner` is placed against the parent's bottom right, so the parent has to end where the text
 * ends.
 */
const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 0, bottom: 0, flexDirection: 'row' },
  fade: { width: 50 },
  surface: { borderRadius: 0 },
});
