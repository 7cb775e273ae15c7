/*
 * Sums up a run in three cards: a wide one for the time from start to finish, which leads to the
 * run's calendar, and two halves for the sessions done and the time spent in them. The counts come
 * from the helpers in runFacts, so this component just formats them.
 */
import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { DateUtils } from '@/localization/DateUtils';
import { formatDurationSecond } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { capitalize } from '@/localization/textFunctions';
import { countSessions, getTotalTimeInMs, type RunProps } from '../runFacts';
import { ResumeCard } from './ResumeCard';

export function WorkoutPackReportResume({ workoutPackReport: run }: RunProps) {
  const { localText } = useTranslation('WorkoutPackReportResume');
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

const styles = StyleSheet.create({
  cards: { gap: 8 },
  pair: { flexDirection: 'row', gap: 8 },
  half: { flex: 1 },
});
