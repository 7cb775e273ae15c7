/*
 * Shows the report of a workout once it has ended. The route gives the report's id; until the
 * report has loaded, a load state with a way out stands in, and then the header bar and the report
 * body share the loaded value. The header bar decides where quitting leads, while the title is
 * handed to the body as an element, so the body places it within its own content.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import type { ScreenProps } from '@/app/navigation/routes';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { getWorkoutReport, type WorkoutReport } from '@/stores/training/workoutReportApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { WorkoutReportBody } from '../reports/WorkoutReportBody';

/** Takes the live workout's place once the server has accepted its end. */
export function WorkoutFinishedScreen({ navigation, route }: ScreenProps<'WorkoutFinishedScreen'>) {
  const { quit } = useTranslation('WorkoutFinishedHeaderBar').localText;
  const { workoutReportId } = route.params;
  // A new id in the route loads anew. Reading creates nothing, so this load can opt for retries,
  // unlike the creation of a report in `WorkoutPerformScreen`.
  const load = useLoad(() => getWorkoutReport(workoutReportId), [workoutReportId], {
    retriesOffline: true,
  });
  const contentStyle = useSafeAreaStyle();
  const report = load.value;
  return (
    <PVLScreen disableSafeViewArea themeShade="s1">
      {report ? (
        <>
          <WorkoutFinishedHeaderBar workoutReportData={report} />
          <WorkoutReportBody
            workoutReport={report}
            finishedTitle={<WorkoutFinishedTitle workoutReport={report} />}
            disableNavigation
            contentContainerStyle={contentStyle}
          />
        </>
      ) : (
        <LoadState load={load} wayOut={{ title: quit, onPress: navigation.goBack }} />
      )}
    </PVLScreen>
  );
}

/** "Quit" leads back, and after a session of a pack on to that pack's run. */
function WorkoutFinishedHeaderBar({ workoutReportData }: { workoutReportData: WorkoutReport }) {
  const { localText } = useTranslation('WorkoutFinishedHeaderBar');
  const navigation = useNavigation();
  const { workoutPackReportId } = workoutReportData;
  const quit = () => {
    // A second press while the screen is already leaving would go back once more and close the
    // screen beneath as well.
    if (!navigation.isFocused()) return;
    navigation.goBack();
    // Comes after the step back, so that this screen has left the stack before the pack's report
    // opens. A report without a pack id ends with the step back.
    if (workoutPackReportId) openRoute('WorkoutPackReportDetailScreen', { workoutPackReportId });
  };
  return (
    <View style={useSafeAreaStyle(styles.bar, { keyStyle: 'paddingTop' })}>
      <PVLButton tag="t" title={localText.quit} onPress={quit} />
    </View>
  );
}

/**
 * The glow is a view of no size whose box shadow blurs by 60 and spreads by 30 pixels. It is
 * placed absolutely, so it takes no room, and it comes before the icon, so it lies behind it. A
 * report without a date leaves the last line empty.
 */
function WorkoutFinishedTitle({ workoutReport }: { workoutReport: WorkoutReport }) {
  const { palette } = useContextTheme();
  const { name, reportDate } = workoutReport;
  return (
    <View style={styles.column}>
      <View style={styles.flag}>
        <View style={[styles.glow, { boxShadow: `0px 0px 60px 30px ${palette.ms.raw}` }]} />
        <PVLIcon name="flag-checkered" size={56} themeShadeAlt="ms" />
      </View>
      <PVLLabel empty tag="h4" headingLevel={1} textAlign="center">
        {name}
      </PVLLabel>
      <PVLLabel empty odd="t2" textAlign="center">
        {reportDate ? DateUtils.format(reportDate, 'LL') : ''}
      </PVLLabel>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end', paddingVertical: 4 },
  column: {
    alignItems: 'center',
    gap: 4,
    paddingTop: 56,
    paddingBottom: 16,
    paddingHorizontal: 16,
  },
  flag: { alignItems: 'center', justifyContent: 'center', marginBottom: 20 },
  glow: { position: 'absolute', width: 0, height: 0 },
});
