/*
 * Draws a wide pressable row with a title above a subtitle, and an optional icon in a round badge
 * before them. The whole row is one touch target, and disabled and onPress go straight to the
 * touchable surface.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PVLTouchableSurface, PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';

type PVLButtonIconProps = {
  title?: string;
  subTitle?: string;
  iconName?: string;
  /**
   * Reaches only the icon, so it has no effect without an iconName.
   */
  iconThemeShadeAlt?: PVLShade;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function PVLButtonIcon({
  title,
  subTitle,
  iconName,
  iconThemeShadeAlt,
  onPress,
  disabled,
  style,
}: PVLButtonIconProps) {
  // Without an icon the badge is left out altogether and the texts move to the start of the row.
  // The caller's style comes last and wins.
  return (
    <PVLTouchableSurface disabled={disabled} onPress={onPress} style={[styles.button, style]}>
      {iconName && (
        <PVLViewSurface themeShade="sc2" style={styles.badge}>
          <PVLIcon name={iconName} size={24} themeShade="s2" themeShadeAlt={iconThemeShadeAlt} />
        </PVLViewSurface>
      )}
      <View style={styles.texts}>
        <PVLLabel empty tag="s1" themeShade="s2">
          {title}
        </PVLLabel>
        <PVLLabel empty tag="c1" odd="t2" themeShade="s2">
          {subTitle}
        </PVLLabel>
      </View>
    </PVLTouchableSurface>
  );
}

/**
 * The radius of 20 is half the badge's side, which makes it a circle. The texts may shrink, so a
 * long title wraps instead of running out of the row.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 24,
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
  },
  texts: { flexShrink: 1 },
});
