/*
 * Lists a member's runs in two tabs, the current ones and the finished ones. Both tabs use the
 * same list component, which differs by one flag: it decides what is asked of the server and which
 * text an empty list shows. Each tab loads for itself and keeps its own state of loading and
 * refreshing.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { FlatList, StyleSheet, View } from 'react-native';
import { useFocusLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { workoutPackReportSearch } from '@/stores/training/workoutPackApi';
import { tabButtonOptionsPVL } from '@/ui/navigation/tabOptions';
import { WhileShown } from '@/ui/navigation/WhileShown';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { WorkoutPackReportWorkoutPackLine } from './WorkoutPackReportWorkoutPackLine';

/**
 * Created once, outside the component. A navigator made during render would be a new component
 * type each time and would lose its state.
 */
const Tab = createMaterialTopTabNavigator();

/**
 * The tabs take a component and not an element, so the flag is fixed in these two wrappers.
 * Written inline, they would be new types on each render and the lists would be mounted anew.
 */
const WorkoutPackReportListCurrent = () => <WorkoutPackReportList />;
const WorkoutPackReportListFinished = () => <WorkoutPackReportList showFinishedOnly />;

export function WorkoutPackReportListScreen() {
  const { localText } = useTranslation('WorkoutPackReportListScreen');
  const { modeTheme, palette } = useContextTheme();
  // With the back behaviour set to none, going back leaves this screen instead of returning to the
  // tab seen before.
  return (
    <PVLScreen themeShade="s1">
      <PVLLabel tag="h4" headingLevel={1} style={styles.title}>
        {localText.title}
      </PVLLabel>
      <Tab.Navigator
        {...tabButtonOptionsPVL(modeTheme, palette)}
        backBehavior="none"
        screenLayout={({ children }) => <WhileShown>{children}</WhileShown>}
      >
        <Tab.Screen
          name="current"
          component={WorkoutPackReportListCurrent}
          options={{ title: localText.tabCurrent }}
        />
        <Tab.Screen
          name="finished"
          component={WorkoutPackReportListFinished}
          options={{ title: localText.tabFinished }}
        />
      </Tab.Navigator>
    </PVLScreen>
  );
}

function WorkoutPackReportList({ showFinishedOnly = false }: { showFinishedOnly?: boolean }) {
  // The flag is sent as it is, so false asks for unfinished runs and not for runs of both kinds.
  const load = useFocusLoad(
    () => workoutPackReportSearch({ isFinished: showFinishedOnly }),
    [showFinishedOnly],
    { retriesOffline: true },
  );
  const { value: runs, isLoading, reload } = load;
  // Tests for a missing list, not for an empty one. An empty list is truthy and goes on to the
  // list below, which shows its own hint and can still be pulled to refresh.
  if (!runs) return <LoadState load={load} />;
  return (
    <FlatList
      data={runs}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <WorkoutPackReportWorkoutPackLine workoutPackReport={item} />}
      ListEmptyComponent={<WorkoutPackReportListEmpty showDoneOnly={showFinishedOnly} />}
      refreshing={isLoading}
      onRefresh={reload}
      contentContainerStyle={styles.list}
    />
  );
}

/**
 * The button to the packs is offered in both tabs; the flag changes the text alone.
 */
function WorkoutPackReportListEmpty({ showDoneOnly }: { showDoneOnly: boolean }) {
  const { localText } = useTranslation('WorkoutPackReportListEmpty');
  return (
    <View style={styles.empty}>
      <PVLIcon name="cards" size={48} odd="t2" />
      <PVLLabel odd="t2" textAlign="center">
        {showDoneOnly ? localText.emptyLabelDone : localText.emptyLabelCurrent}
      </PVLLabel>
      <PVLButton
        tag="p"
        title={localText.chooseWorkoutPack}
        onPress={() => openRoute('WorkoutPackListScreen')}
      />
    </View>
  );
}

/**
 * The content grows to the full height of the list, and the empty hint grows within it. Without
 * both, the hint would sit at the top instead of in the middle.
 */
const styles = StyleSheet.create({
  title: { marginHorizontal: 16, marginBottom: 12 },
  list: { flexGrow: 1, gap: 16, padding: 16 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
});
