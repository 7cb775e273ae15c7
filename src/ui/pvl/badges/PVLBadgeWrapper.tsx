import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';

type PVLBadgeWrapperProps = {
  hideBadge?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A dot at the corner of what it wraps: something new waits there. */
export function PVLBadgeWrapper({ hideBadge = false, style, children }: PVLBadgeWrapperProps) {
  const { palette } = useContextTheme();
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
});
