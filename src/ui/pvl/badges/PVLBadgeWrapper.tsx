/*
 * Offers two wrappers that overlay their children with a mark, a plain dot at the top right or an
 * icon badge at the bottom right. Both place the mark absolutely after the children, so it lies on
 * top and takes no room in the layout.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { addAlpha } from '@/ui/theme/colors';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

type PVLBadgeWrapperProps = {
  hideBadge?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A dot at the corner of what it wraps: something new waits there. */
export function PVLBadgeWrapper({ hideBadge = false, style, children }: PVLBadgeWrapperProps) {
  const { palette } = useContextTheme();
  // The style goes to the wrapper, whose edges position the dot, so extra width there moves the
  // dot away from the content.
  return (
    <View style={style}>
      {children}
      {!hideBadge && (
        <View
          testID="badge"
          style={[styles.dot, { backgroundColor: palette.md.raw, borderColor: palette.s1.raw }]}
        />
      )}
    </View>
  );
}

type PVLBadgeIconWrapperProps = {
  name: string;
  iconSize?: number;
  themeShade?: PVLShade;
  hideBadge?: boolean;
  style?: StyleProp<ViewStyle>;
  styleBadge?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * Shares one shade between badge and icon; styleBadge is applied last and can move or recolour the
 * badge.
 */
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
  // The minimum width follows the icon size, 16 + 8 = 24 by default, which covers the padding of 4
  // on each side.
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

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 8,
    height: 8,
    borderRadius: 4,
    borderWidth: 1,
  },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    alignItems: 'center',
    padding: 4,
    borderRadius: 100,
  },
});
