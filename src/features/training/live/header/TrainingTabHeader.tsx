/*
 * Lays out the title, the button to move on, the block's name and the progress line above the
 * tabs. It also ties the tab navigator to the shared block state in both directions: the route on
 * screen is reported to the context, and a block requested there through `blockToShow` is
 * navigated to.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { useShownBlocks, useTrainingBlocks } from '../blocks/TrainingBlocksContext';
import { TrainingBlockTabSeparators } from './TrainingBlockTabSeparators';
import { TrainingBlockTabTitle } from './TrainingBlockTabTitle';

/** The bar above the block tabs, in the editor and in the live workout. */
export function TrainingTabHeader(bar: MaterialTopTabBarProps) {
  const { descriptors, navigation, position, state } = bar;
  const { HeaderTitle, displayBlockNavigation } = useTrainingBlocks();
  const { setCurrentBlockRoute, blockToShow, showBlock } = useShownBlocks();

  const current = state.routes[state.index]?.name ?? '';
  useEffect(() => setCurrentBlockRoute(current), [current, setCurrentBlockRoute]);

  // A request waits while its block has no route yet. `routeNames` is a dependency, so the tab's
  // later arrival sets it off.
  useEffect(() => {
    if (!blockToShow || !state.routeNames.includes(blockToShow)) return;
    navigation.navigate(blockToShow);
    // The request is cleared once served, or a later change of the routes would pull the member
    // back to this block.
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
  // `kind` selects the group of texts, so the same button can be worded differently for each use
  // of the tabs.
  const { localText } = useTranslation(`Workout${kind}TabNavButton`);
  const [close] = useAction(finish);
  // Past the last tab `at` gives undefined: with three blocks, index 2 looks up 3, and the button
  // calls `finish` instead of moving on.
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
});
