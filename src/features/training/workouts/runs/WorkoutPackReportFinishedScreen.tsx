/*
 * Sums up a finished run: its name and dates, the time it took, the sessions done and the total
 * training time, followed by the list of its sessions. The route's id loads the run through the
 * same hook as the screen of a run in progress. The summary is handed to the session list as its
 * header, so the two form one scrolling page. The card with the elapsed time also leads to the
 * run's calendar.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import type { ScreenProps } from '@/app/navigation/routes';
import { DateUtils } from '@/localization/DateUtils';
import { formatDurationSecond } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { capitalize } from '@/localization/textFunctions';
import { useLeaveScreen } from '@/ui/navigation/useLeaveScreen';
import { HeaderTextButton } from '@/ui/pvl/buttons/HeaderTextButton';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLTouchableSurface, PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { addAlpha } from '@/ui/theme/colors';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { countSessions, getTotalTimeInMs, type RunProps } from './runFacts';
import { useRun, WorkoutPackReportWorkouts } from './WorkoutPackReportWorkouts';

export function WorkoutPackReportFinishedScreen({
  route,
}: ScreenProps<'WorkoutPackReportFinishedScreen'>) {
  const { workoutPackReportId } = route.params;
  const load = useRun(workoutPackReportId);
  const run = load.value;
  // The bar with the quit button stands outside the choice between list and load state. It needs
  // no run, so the member can leave while the run is loading or after the load has failed.
  return (
    <PVLScreen themeShade="s1">
      <WorkoutPackReportFinishedHeaderBar />
      {run ? (
        <WorkoutPackReportWorkouts
          workoutPackReport={run}
          ListHeaderComponent={<WorkoutPackReportFinishedHeader workoutPackReport={run} />}
        />
      ) : (
        <LoadState load={load} />
      )}
    </PVLScreen>
  );
}

function WorkoutPackReportFinishedHeaderBar() {
  const { localText } = useTranslation('WorkoutPackReportFinishedHeaderBar');
  const { close } = useLeaveScreen();
  return <HeaderTextButton title={localText.quit} onPress={close} style={styles.quit} />;
}

/**
 * Takes a loaded run for granted, since the screen builds it in the branch where the run exists.
 */
const WorkoutPackReportFinishedHeader = ({ workoutPackReport }: RunProps) => (
  <View style={styles.header}>
    <WorkoutPackReportFinishedTitle workoutPackReport={workoutPackReport} />
    <WorkoutPackReportResume workoutPackReport={workoutPackReport} />
  </View>
);

function WorkoutPackReportFinishedTitle({ workoutPackReport: run }: RunProps) {
  const { palette } = useContextTheme();
  // The glow is the shadow of a dot 2 wide. A spread of 30 on each side makes it 62 wide before
  // the blur of 60 softens the edge. The dot is placed absolutely and rendered ahead of the flag,
  // so it takes no room and stays behind the icon. Shadow and dot share this colour, which keeps
  // the dot from standing out.
  const glow = addAlpha(palette.ms.raw, 0.35);
  return (
    <View style={styles.column}>
      <View style={styles.flag}>
        <View
          style={[styles.glow, { backgroundColor: glow, boxShadow: `0 0 60px 30px ${glow}` }]}
        />
        <PVLIcon name="flag-checkered" size={56} themeShadeAlt="ms" />
      </View>
      <PVLLabel tag="h4" headingLevel={1} textAlign="center">
        {run.name}
      </PVLLabel>
      <View style={styles.dates}>
        <PVLLabel odd="t2">{DateUtils.format(run.startedAt, 'LL')}</PVLLabel>
        <PVLIcon name="arrow-right" size={16} odd="t2" />
        <PVLLabel odd="t2">{DateUtils.format(run.finishedAt ?? null, 'LL')}</PVLLabel>
      </View>
    </View>
  );
}

/**
 * The total time comes in milliseconds while the formatter takes seconds, hence the division:
 * 5,400,000 becomes 5400. The elapsed time on the first card is something else, the span of the
 * calendar between start and finish, rests included.
 */
function WorkoutPackReportResume({ workoutPackReport: run }: RunProps) {
  const { localText } = useTranslation('WorkoutPackReportResume');
  // The difference is in milliseconds, which is what a duration is built from. Its wording is
  // rounded, so 30 days read in English as "a month", and the capital is added because the text
  // stands alone on the card.
  const elapsed = DateUtils.date.duration(DateUtils.date(run.finishedAt).diff(run.startedAt));
  return (
    <View style={styles.cards}>
      <ResumeCard
        icon="calendar-month"
        themeShadeAlt="training.weekGradient1"
        label={localText.durationWeek}
        value={capitalize(elapsed.humanize())}
        actionLabel={localText.durationSeeDetail}
        onPress={() =>
          openRoute('WorkoutPackReportCalendarScreen', { workoutPackReportId: run.id })
        }
      />
      <View style={styles.pair}>
        <ResumeCard
          icon="jump-rope"
          themeShadeAlt="training.repetition"
          label={localText.workoutDoneCount}
          value={countSessions(run).workoutDoneCount}
          style={styles.half}
        />
        <ResumeCard
          icon="timetable"
          themeShadeAlt="training.duration"
          label={localText.durationTotal}
          value={formatDurationSecond(getTotalTimeInMs(run) / 1000)}
          style={styles.half}
        />
      </View>
    </View>
  );
}

/**
 * The press handler alone decides whether a card can be pressed. The action label is just text, so
 * give the two together.
 */
type ResumeCardProps = {
  icon: string;
  themeShadeAlt: PVLShade;
  label: string;
  value: string | number;
  actionLabel?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

function ResumeCard({
  icon,
  themeShadeAlt,
  label,
  value,
  actionLabel,
  onPress,
  style,
}: ResumeCardProps) {
  // Without "as const" the values would widen to plain strings and no longer fit the named shades
  // that the surfaces accept.
  const surface = { themeShade: 's1', themeShadeBorder: 'b1' } as const;
  // Built once and placed in either surface, so a card that can be pressed and one that cannot
  // keep the same layout.
  const content = (
    <>
      <View style={styles.head}>
        <PVLIcon name={icon} size={16} themeShadeAlt={themeShadeAlt} />
        <PVLLabel tag="c2">{label}</PVLLabel>
      </View>
      <View style={styles.body}>
        <PVLLabel tag="b2">{value}</PVLLabel>
        <PVLLabel empty tag="b2" odd="t2">
          {actionLabel}
        </PVLLabel>
      </View>
    </>
  );
  // A card without a handler gets a plain view, so it does not present itself as something to
  // press. The caller's style comes last in the list and wins over the card's own.
  return onPress ? (
    <PVLTouchableSurface {...surface} onPress={onPress} style={[styles.card, style]}>
      {content}
    </PVLTouchableSurface>
  ) : (
    <PVLViewSurface {...surface} style={[styles.card, style]}>
      {content}
    </PVLViewSurface>
  );
}

/**
 * The two small cards each take half of their row through an equal flex, whatever the length of
 * their values.
 */
const styles = StyleSheet.create({
  quit: { alignSelf: 'flex-end' },
  header: { gap: 24 },
  column: { alignItems: 'center', gap: 8 },
  flag: { alignItems: 'center', justifyContent: 'center', marginTop: 44, marginBottom: 16 },
  glow: { position: 'absolute', width: 2, height: 2, borderRadius: 1 },
  dates: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 8,
  },
  cards: { gap: 8 },
  pair: { flexDirection: 'row', gap: 8 },
  half: { flex: 1 },
  card: { gap: 8, padding: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  body: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
});
