/*
 * Shows the member's runs under one title in two tabs, current and finished. Both tabs use the
 * same list with a different flag, and each tab's content is wrapped in WhileShown through the
 * navigator's screenLayout. The back action doesn't step through the tabs, since backBehavior is
 * "none".
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { tabButtonOptionsPVL } from '@/ui/navigation/tabOptions';
import { WhileShown } from '@/ui/navigation/WhileShown';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { WorkoutPackReportList } from './WorkoutPackReportList';

const Tab = createMaterialTopTabNavigator();

/**
 * The two wrappers stand at module level to keep their identity. Made inside the screen, they
 * would be new component types at each render, and React would remount the lists and lose their
 * state.
 */
const WorkoutPackReportListCurrent = () => <WorkoutPackReportList />;
const WorkoutPackReportListFinished = () => <WorkoutPackReportList showFinishedOnly />;

export function WorkoutPackReportListScreen() {
  const { localText } = useTranslation('WorkoutPackReportListScreen');
  const { modeTheme, palette } = useContextTheme();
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

const styles = StyleSheet.create({ title: { marginHorizontal: 16, marginBottom: 12 } });
