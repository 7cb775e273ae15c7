/*
 * Shows the blocks as swipeable tabs under a header that rolls and fills along with the swipe. The
 * blocks and the tab state come from `useShownBlocks`, the operations from `useTrainingBlocks`.
 * The header works in both directions: it reports the current route to the shared state, and it
 * navigates to a block that was requested there. Title and separators follow the navigator's
 * animated `position`, so they move during a swipe without rendering again.
 */
import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { useEffect, useState } from 'react';
import { Animated, Dimensions, StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { WhileShown } from '@/ui/navigation/WhileShown';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { LinearGradientBackground } from '@/ui/pvl/surfaces/LinearGradientBackground';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { useShownBlocks, useTrainingBlocks } from './TrainingBlocksContext';
import { TrainingBlockTab } from './TrainingBlockTab';
import { TrainingEmpty } from './TrainingEmptyViews';

const Tab = createMaterialTopTabNavigator();

/** One tab for each block, named by the block's id. A change would only reach the first of an id. */
export function TrainingTabNavigator() {
  const { palette } = useContextTheme();
  // Drops blocks without an id and repeated ids, because the id becomes the route name and a
  // navigator needs unique names. With the ids a, b, a, the last one finds index 0 instead of its
  // own 2 and is left out.
  const blocks = useShownBlocks().blocks.filter(
    ({ id }, index, all) => id && all.findIndex((block) => block.id === id) === index,
  );
  // A navigator without any screen throws, so the empty view has to replace it entirely.
  if (blocks.length === 0) return <TrainingEmpty />;
  return (
    <Tab.Navigator
      backBehavior="none"
      tabBar={(bar) => <TrainingTabHeader {...bar} />}
      initialLayout={{ width: Dimensions.get('window').width }}
      screenLayout={({ children }) => <WhileShown>{children}</WhileShown>}
      screenOptions={{
        lazy: true,
        lazyPreloadDistance: 1,
        tabBarPressColor: palette.c1.alt,
        sceneStyle: { backgroundColor: palette.s3.raw },
      }}
    >
      {blocks.map(({ id, name }) => (
        <Tab.Screen key={id} name={id} component={TrainingBlockTab} options={{ title: name }} />
      ))}
    </Tab.Navigator>
  );
}

/** The bar above the block tabs. */
function TrainingTabHeader(bar: MaterialTopTabBarProps) {
  const { descriptors, navigation, position, state } = bar;
  const { HeaderTitle, displayBlockNavigation } = useTrainingBlocks();
  const { setCurrentBlockRoute, blockToShow, showBlock } = useShownBlocks();

  const current = state.routes[state.index]?.name ?? '';
  // Sheets and operations live outside the tabs and learn from this which block is on screen.
  useEffect(() => setCurrentBlockRoute(current), [current, setCurrentBlockRoute]);

  useEffect(() => {
    // A block that was just added may have no route yet. The request then stays pending, and the
    // effect runs again when `routeNames` changes.
    if (!blockToShow || !state.routeNames.includes(blockToShow)) return;
    navigation.navigate(blockToShow);
    // Clears the request once it is met. Otherwise a later change of the routes would pull the
    // member back to this block.
    showBlock(undefined);
  }, [blockToShow, showBlock, state.routeNames, navigation]);

  return (
    <View style={useSafeAreaStyle(null, { keyStyle: 'paddingTop' })}>
      <View style={styles.row}>
        <View style={styles.title}>
          <HeaderTitle />
        </View>
        <TrainingTabNavButton navigation={navigation} state={state} />
      </View>
      <TrainingBlockTabTitle
        descriptors={descriptors}
        position={position}
        state={state}
        onPress={() => displayBlockNavigation()}
      />
      <TrainingBlockTabSeparators position={position} state={state} />
    </View>
  );
}

type NavButtonProps = Pick<MaterialTopTabBarProps, 'navigation' | 'state'>;

function TrainingTabNavButton({ navigation, state }: NavButtonProps) {
  const { kind, finish } = useTrainingBlocks();
  const { localText } = useTranslation(`Workout${kind}TabNavButton`);
  const [close] = useAction(finish);
  // On the last tab the index equals the length, so `at` gives undefined and the button finishes
  // instead. With three routes, index 1 leads to the third, and index 2 has no next.
  const next = state.routes.at(state.index + 1);
  return (
    <PVLButton
      tag="t"
      size="s"
      title={next ? localText.next : localText.close}
      onPress={() => (next ? navigation.navigate(next.name) : close())}
    />
  );
}

type TitleProps = Pick<MaterialTopTabBarProps, 'descriptors' | 'position' | 'state'> & {
  onPress(): void;
};

/**
 * Serves as the height of a row and of the window, and as the distance of one roll. These must
 * stay equal, or the title would stop between two rows.
 */
const itemHeight = 44;
/**
 * The rows have a fixed height, so the font may grow with the system setting only up to this
 * factor.
 */
const maxFontScale = 1.4;

/** The number and name of the block on screen. The rows roll in step with a swipe. */
function TrainingBlockTabTitle({ descriptors, position, state, onPress }: TitleProps) {
  const { localText } = useTranslation('TrainingBlockTabTitle');
  // A label given as a render function cannot be shown as text here, so the title takes its place,
  // and then the route name.
  const rows = state.routes.map(({ key, name }, index) => {
    const { tabBarLabel, title } = descriptors[key]?.options ?? {};
    return {
      key,
      number: fillString(localText.tabIndex, [index + 1, state.routes.length]),
      label: typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? name),
    };
  });
  // Interpolation continues past its range at the same slope, so two points are enough for any
  // number of tabs: position 2 gives -88. A single row has nowhere to roll and stays at 0.
  const translateY = position.interpolate({
    inputRange: [0, 1],
    outputRange: [0, rows.length > 1 ? -itemHeight : 0],
  });
  return (
    <Touchable onPress={onPress} style={styles.strip}>
      <PVLIcon name="chevron-down-circle" odd="t2" />
      <View style={styles.window}>
        <Animated.View style={{ transform: [{ translateY }] }}>
          {rows.map(({ key, number, label }, index) => (
            <View key={key} aria-hidden={index !== state.index} style={styles.blockRow}>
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

type SeparatorsProps = Pick<MaterialTopTabBarProps, 'position' | 'state'>;

/** A line with one segment for each block, filled up to the block on screen. */
function TrainingBlockTabSeparators({ position, state: { routes } }: SeparatorsProps) {
  const { s1, s1i, sc2 } = useContextTheme().palette;
  const [width, setWidth] = useState(0);
  // The width is 0 until the first layout. Then, and with a single block, the segment is 0 and the
  // fill stays at 0, covering the whole track.
  const segment = routes.length > 1 ? width / routes.length : 0;
  const start = segment ? segment - width : 0;
  // The fill is as wide as the track and is shifted left by what is still to come. With a width of
  // 300 and three blocks, it starts at -200 and shows 100; position 2 brings it to 0, and the
  // track is full.
  const translateX = position.interpolate({
    inputRange: [0, 1],
    outputRange: [start, start + segment],
  });
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.track, { backgroundColor: sc2.raw }]}
    >
      <Animated.View
        style={[StyleSheet.absoluteFill, { backgroundColor: s1i.raw, transform: [{ translateX }] }]}
      />
      {routes.slice(1).map(({ key }) => (
        <View key={key} style={[styles.separator, { backgroundColor: s1.raw }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 52,
    paddingLeft: 16,
    paddingRight: 4,
  },
  title: { flex: 1 },
  strip: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  window: { flex: 1, height: itemHeight, overflow: 'hidden' },
  blockRow: { flexDirection: 'row', alignItems: 'center', gap: 8, height: itemHeight },
  topFade: { bottom: itemHeight - 12 },
  bottomFade: { top: itemHeight - 12 },
  track: { flexDirection: 'row', justifyContent: 'space-evenly', height: 2, overflow: 'hidden' },
  separator: { width: 2 },
});
