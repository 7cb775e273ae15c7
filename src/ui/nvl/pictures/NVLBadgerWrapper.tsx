/*
 * Draws its children in a plain view and, after them, a small surface with an icon. Being
 * absolutely placed, the badge takes no room and leaves the layout of the children alone.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon, type NVLIconProps } from '@/ui/nvl/text/NVLIcon';
import type { NVLShade } from '@/ui/theme/NVLThemeProvider';

type NVLBadgerWrapperProps = {
  /**
   * Spread after the badge's own shade, so a `themeShade` in here recolours the icon but not its
   * circle.
   */
  iconsProps: NVLIconProps;
  themeShade?: NVLShade;
  hideBadge?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Of the badge's circle. */
  iconStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Puts a round badge on the lower right corner of its child. */
export function NVLBadgerWrapper({
  iconsProps,
  themeShade = 'c3',
  hideBadge = false,
  style,
  iconStyle,
  children,
}: NVLBadgerWrapperProps) {
  return (
    <View style={style}>
      {children}
      {hideBadge ? null : (
        <NVLViewSurface themeShade={themeShade} style={[styles.badge, iconStyle]}>
          <NVLIcon themeShade={themeShade} {...iconsProps} />
        </NVLViewSurface>
      )}
    </View>
  );
}

/**
 * The badge hangs 4 over the edge, so a `style` that hides overflow would cut it.
 */
const styles = StyleSheet.create({
  badge: { position: 'absolute', right: -4, bottom: -4, padding: 4, borderRadius: 100 },
});
