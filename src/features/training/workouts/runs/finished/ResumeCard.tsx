/*
 * Draws a small card with an icon and label above a value and an optional action text. The same
 * content goes into a touchable surface when there is a press handler and into a plain one
 * otherwise.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLTouchableSurface';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';

type ResumeCardProps = {
  icon: string;
  themeShadeAlt: PVLShade;
  label: string;
  value: string | number;
  /**
   * Independent of onPress: the text alone does not make the card touchable.
   */
  actionLabel?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function ResumeCard({
  icon,
  themeShadeAlt,
  label,
  value,
  actionLabel,
  onPress,
  style,
}: ResumeCardProps) {
  // Shared by both surfaces so that they look alike; the literal types keep the shade names valid
  // as props.
  const surface = { themeShade: 's1', themeShadeBorder: 'b1' } as const;
  const content = (
    <>
      <View style={styles.head}>
        <PVLIcon name={icon} size={16} themeShadeAlt={themeShadeAlt} />
        <PVLLabel tag="c2">{label}</PVLLabel>
      </View>
      <View style={styles.body}>
        <PVLLabel tag="b2">{value}</PVLLabel>
        <PVLLabel empty tag="b2" odd="t2">
          {actionLabel}
        </PVLLabel>
      </View>
    </>
  );
  // Without a handler the card is a plain view, so it does not present itself as something to
  // press. The caller's style comes last and can override the card's own.
  return onPress ? (
    <PVLTouchableSurface {...surface} onPress={onPress} style={[styles.card, style]}>
      {content}
    </PVLTouchableSurface>
  ) : (
    <PVLViewSurface {...surface} style={[styles.card, style]}>
      {content}
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  body: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
});
