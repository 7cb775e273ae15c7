/*
 * Wraps any content and pins a small icon badge to its lower right corner. Surface and icon share
 * one shade from the theme.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { addAlpha } from '@/ui/theme/colors';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

type PVLBadgeIconWrapperProps = {
  name: string;
  iconSize?: number;
  themeShade?: PVLShade;
  hideBadge?: boolean;
  style?: StyleProp<ViewStyle>;
  styleBadge?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function PVLBadgeIconWrapper({
  name,
  iconSize = 16,
  themeShade = 's1i',
  hideBadge = false,
  style,
  styleBadge,
  children,
}: PVLBadgeIconWrapperProps) {
  const { palette } = useContextTheme();
  // The badge follows the children, so it is painted over them, and hiding it does not change the
  // layout because it is positioned absolutely.
  return (
    <View style={style}>
      {children}
      {!hideBadge && (
        <PVLViewSurface
          themeShade={themeShade}
          style={[
            styles.badge,
            { minWidth: iconSize + 8 },
            { boxShadow: `0px 4px 4px 0px ${addAlpha(palette.sb.raw, 0.1)}` },
            styleBadge,
          ]}
        >
          <PVLIcon name={name} size={iconSize} themeShade={themeShade} />
        </PVLViewSurface>
      )}
    </View>
  );
}

/**
 * The padding of 4 on both sides matches the minimum width: an icon of 16 gives 4 + 16 + 4 = 24.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    alignItems: 'center',
    padding: 4,
    borderRadius: 100,
  },
});
