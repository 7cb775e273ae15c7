/*
 * Builds the props for navigators with tabs at the top, in three looks. Each exported function
 * turns a palette into colours and styles and hands them to `topTabs`, which adds the label, the
 * lazy building of screens and the first width. The result is spread onto the navigator, so it
 * holds props such as `tabBar` beside `screenOptions`.
 */
import {
  MaterialTopTabBar,
  type MaterialTopTabBarProps,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import { Dimensions, StyleSheet, Text } from 'react-native';
import { contentColor } from '@/ui/nvl/shades/shadeRules';
import { LittleProgress } from '@/ui/pvl/progress/PVLProgress';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { thinLine } from '@/ui/shared/layout/thinLine';
import { addAlpha } from '@/ui/theme/colors';
import { textContrast } from '@/ui/theme/contrast';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import type { NVLPalette } from '@/ui/theme/NVLThemeProvider';
import type { PVLPalette } from '@/ui/theme/PVLThemeProvider';
import { accentColor } from '@/ui/theme/pvlPalette';
import type { ResolvedMode } from '@/ui/theme/shadeColor';

type TabOptions = Pick<MaterialTopTabNavigationOptions, 'tabBarScrollEnabled'>;

/** What a navigator of tabs at the top takes in. A screen is built when its tab is first opened. */
const topTabs = (largestTextScale: number, screenOptions: MaterialTopTabNavigationOptions) => ({
  // `screenOptions` is spread last, so a look can replace any shared option; one with its own
  // `tabBarLabel` would lose the limit on text size. The label draws its own text, which is why it
  // has to apply `tabBarLabelStyle` itself.
  tabBar: (props: MaterialTopTabBarProps) => <MaterialTopTabBar {...props} />,
  initialLayout: { width: Dimensions.get('window').width },
  screenOptions: {
    lazy: true,
    // Tabs share the screen's width, so the largest system text would break their words.
    tabBarLabel: ({ children, color }) => (
      <Text
        maxFontSizeMultiplier={largestTextScale}
        style={[styles.text, { color }, screenOptions.tabBarLabelStyle]}
      >
        {children}
      </Text>
    ),
    ...screenOptions,
  } satisfies MaterialTopTabNavigationOptions,
});

/** Tabs in the second kit's colours. */
export function tabOptions(palette: NVLPalette, { tabBarScrollEnabled = false }: TabOptions = {}) {
  const { background } = palette;
  // One colour serves both the chosen tab's words and the line below them, so it has to be
  // readable as text on the background.
  const accent = contentColor(palette, { themeShadeAlt: 'c2' });
  // With a limit of 1.3, a label of 14 grows to 18.2 at most.
  return topTabs(1.3, {
    tabBarScrollEnabled,
    tabBarStyle: { backgroundColor: background.raw },
    tabBarLabelStyle: [styles.label, { fontFamily: foundFontFamily({ fontWeight: 'bold' }) }],
    tabBarItemStyle: styles.narrowItem,
    tabBarIndicatorStyle: { height: 3, backgroundColor: accent },
    tabBarActiveTintColor: accent,
    tabBarInactiveTintColor: background.on,
    sceneStyle: { backgroundColor: background.raw },
  });
}

/** Tabs in the first kit's colours. */
export function tabOptionsPVL(
  palette: PVLPalette,
  { tabBarScrollEnabled = false }: TabOptions = {},
) {
  const { s1, s2, b1, c1 } = palette;
  // Worked out against `s1`, the colour of the bar, and with the contrast that text needs, because
  // the accent also colours the chosen tab's words.
  const accent = accentColor(palette, 'c1', 's1', textContrast);
  // The order of the label styles counts. `roomyLabel` pads by 12 on all sides, and `sharedWidth`
  // takes the sides away again when the tabs do not scroll and have to share the width. The height
  // stays at 12 + 20 + 12 = 44, before the margin of the text.
  return topTabs(1.3, {
    tabBarScrollEnabled,
    tabBarStyle: [
      styles.flat,
      { backgroundColor: s1.raw, borderBottomWidth: 1, borderBottomColor: b1.raw },
    ],
    tabBarLabelStyle: [
      styles.label,
      styles.roomyLabel,
      !tabBarScrollEnabled && styles.sharedWidth,
      { fontFamily: foundFontFamily({ fontWeight: 500 }) },
    ],
    tabBarIndicatorStyle: { height: 2, backgroundColor: accent },
    tabBarActiveTintColor: accent,
    tabBarPressColor: c1.alt,
    tabBarInactiveTintColor: addAlpha(s1.on, 0.7),
    sceneStyle: { backgroundColor: s2.raw },
  });
}

/** Tabs that look like `PVLTabButtons`. Their bar has margins, which leave the words less room. */
export const tabButtonOptionsPVL = (mode: ResolvedMode, { s1, b1, c1, c2 }: PVLPalette) =>
  topTabs(1.15, {
    // The library counts only this padding when it places the indicator.
    tabBarContentContainerStyle: {
      paddingHorizontal: 2,
      borderBottomWidth: thinLine,
      borderBottomColor: b1.raw,
    },
    tabBarStyle: [styles.flat, styles.buttonBar, { backgroundColor: c2.raw }],
    tabBarLabelStyle: [PVLLabel.getStyleTag('b1'), styles.buttonLabel],
    tabBarItemStyle: styles.narrowItem,
    tabBarIndicatorContainerStyle: styles.buttonRail,
    tabBarIndicatorStyle: [styles.button, { backgroundColor: s1.raw, borderColor: b1.raw }],
    tabBarActiveTintColor: PVLLabel.oddColor(mode, 't1', s1.on),
    tabBarInactiveTintColor: PVLLabel.oddColor(mode, 't2', s1.on),
    tabBarPressColor: c1.alt,
    // Fills a tab's place while its screen has not been built yet, which `lazy` puts off until the
    // tab is opened.
    lazyPlaceholder: () => <LittleProgress size="large" style={styles.progress} />,
  });

/**
 * The radii of the button look depend on each other: the bar has 10 and a padding of 2, which
 * leaves 8 for the button inside, so the two curves run parallel. Whoever changes one of these
 * numbers should change the others, including the horizontal padding of 2 in
 * `tabButtonOptionsPVL`.
 */
const styles = StyleSheet.create({
  flat: { elevation: 0, boxShadow: 'none' },
  text: { margin: 4, textAlign: 'center' },
  label: { fontSize: 14, textTransform: 'none' },
  narrowItem: { paddingHorizontal: 2 },
  roomyLabel: { lineHeight: 20, padding: 12 },
  sharedWidth: { paddingHorizontal: 0 },
  buttonBar: {
    paddingVertical: 2,
    borderRadius: 10,
    marginTop: 4,
    marginBottom: 12,
    marginHorizontal: 16,
  },
  buttonRail: { marginVertical: 2 },
  buttonLabel: { marginHorizontal: 0 },
  button: { height: '100%', borderWidth: thinLine, borderRadius: 8 },
  progress: { margin: 24 },
});
