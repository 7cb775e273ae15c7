/*
 * Draws a round icon button with its title below, as a column whose width follows the reader's
 * text size. While it loads it can't be pressed, and a small progress lies over the icon.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { LittleProgress } from '@/ui/pvl/progress/PVLProgress';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { largestTextGrowth, useTextGrowth } from '@/ui/shared/text/useTextGrowth';
import { Touchable } from '@/ui/shared/touch/Touchable';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';

type IconProps = ComponentProps<typeof PVLIcon>;

type PVLActionBarButtonProps = {
  title?: string;
  icon?: IconProps['name'] | IconProps;
  /** For a button that stays pressed, as a favourite's does. */
  active?: boolean;
  themeShade?: PVLShade;
  loading?: boolean;
  onPress?: () => void;
};

const columnWidth = 80;

/** One of the round buttons that line up under the head of a detail screen. */
export function PVLActionBarButton({
  title,
  icon,
  active,
  themeShade = 's1',
  loading = false,
  onPress,
}: PVLActionBarButtonProps) {
  // The active look wins over the shade that the caller chose.
  const shade = active ? 's1i' : themeShade;
  // A bare name becomes props, and a missing icon stays undefined and draws nothing. The icon's
  // own props may replace the shade, but not its look during loading. It stays mounted then,
  // because the progress is positioned absolutely and wouldn't hold the circle open.
  const iconProps = typeof icon === 'string' ? { name: icon } : icon;
  const textGrowth = useTextGrowth();
  // With a text growth of 1.5 the column asks for 80 × 1.5 = 120.
  return (
    <Touchable
      aria-busy={loading}
      aria-pressed={active}
      disabled={loading}
      style={[styles.column, { flexBasis: columnWidth * textGrowth }]}
      onPress={onPress}
    >
      <PVLViewSurface themeShade={shade} style={styles.circle}>
        {iconProps ? (
          <PVLIcon themeShade={shade} {...iconProps} odd={loading ? 't0' : iconProps.odd} />
        ) : null}
        {loading ? (
          <View style={styles.progress}>
            <LittleProgress size="small" />
          </View>
        ) : null}
      </PVLViewSurface>
      <PVLLabel
        empty
        tag="c2"
        textAlign="center"
        maxFontSizeMultiplier={largestTextGrowth}
        style={styles.title}
      >
        {title}
      </PVLLabel>
    </Touchable>
  );
}

/**
 * Columns shrink in a crowded row but don't grow to fill a wide one.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 0, flexShrink: 1, alignItems: 'center', gap: 8 },
  circle: { alignItems: 'center', minWidth: 48, padding: 14, borderRadius: 28 },
  title: { alignSelf: 'stretch' },
  progress: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
