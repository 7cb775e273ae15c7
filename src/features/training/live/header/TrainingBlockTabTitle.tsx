/*
 * Shows one row of text at a time through a window of fixed height. The rows of all blocks stand
 * in one column, which moves up by a row for each step of `position`; between two tabs `position`
 * is a fraction, so parts of two rows are seen. The whole strip is one touch target for `onPress`.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { LinearGradientBackground } from '@/ui/pvl/surfaces/LinearGradientBackground';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';

type TitleProps = Pick<MaterialTopTabBarProps, 'descriptors' | 'position' | 'state'> & {
  onPress(): void;
};

/**
 * Shared by the window, the rows and the shift of the column. If they differed, rows would come to
 * rest out of place.
 */
const itemHeight = 44;
/**
 * The rows cannot grow with their text, so the system's font scale counts only up to this.
 */
const maxFontScale = 1.4;

/** The number and name of the block on screen. The rows roll in step with a swipe. */
export function TrainingBlockTabTitle({ descriptors, position, state, onPress }: TitleProps) {
  const { localText } = useTranslation('TrainingBlockTabTitle');
  // A `tabBarLabel` may also be a function, which is no text to show here; `title` is then used,
  // or the route's name without one.
  const rows = state.routes.map(({ key, name }, index) => {
    const { tabBarLabel, title } = descriptors[key]?.options ?? {};
    return {
      key,
      number: fillString(localText.tabIndex, [index + 1, state.routes.length]),
      label: typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? name),
    };
  });
  // The line goes on past 1, so the third block, at position 2, is reached at -88.
  const translateY = position.interpolate({
    inputRange: [0, 1],
    outputRange: [0, rows.length > 1 ? -itemHeight : 0],
  });
  // Rows outside the window stay mounted, so `aria-hidden` limits screen readers to the current
  // one.
  return (
    <Touchable onPress={onPress} style={styles.strip}>
      <PVLIcon name="chevron-down-circle" odd="t2" />
      <View style={styles.window}>
        <Animated.View style={{ transform: [{ translateY }] }}>
          {rows.map(({ key, number, label }, index) => (
            <View key={key} aria-hidden={index !== state.index} style={styles.row}>
              <PVLLabel tag="s1" odd="t2" maxFontSizeMultiplier={maxFontScale}>
                {number}
              </PVLLabel>
              <PVLLabel tag="s1" flex={1} numberOfLines={1} maxFontSizeMultiplier={maxFontScale}>
                {label}
              </PVLLabel>
            </View>
          ))}
        </Animated.View>
      </View>
      <LinearGradientBackground direction="vTop" themeShade="s1" style={styles.topFade} />
      <LinearGradientBackground direction="vBottom" themeShade="s1" style={styles.bottomFade} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  window: { flex: 1, height: itemHeight, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: itemHeight },
  topFade: { bottom: itemHeight - 12 },
  bottomFade: { top: itemHeight - 12 },
});
