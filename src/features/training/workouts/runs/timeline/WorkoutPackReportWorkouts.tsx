/*
 * Lays out a run as a scrolling list with one section per week: a header with the week's number
 * and description, a row per session, and a footer that speaks up when the week is empty.
 * toTimelineSections prepares the data and passes the line's colour from row to row, so headers,
 * rows and footers can each draw their piece on their own.
 */
import type { ReactElement } from 'react';
import {
  type ScrollViewProps,
  SectionList,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useNow } from '@/app/loading/useNow';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { EmptyWeek } from '../../common/EmptyWeek';
import type { RunProps } from '../runFacts';
import { TimelineStrip } from './TimelineStrip';
import { TimelineWorkoutReport } from './TimelineWorkoutReport';
import { type TimelineSection, toTimelineSections } from './timelineSections';

type WorkoutPackReportWorkoutsProps = RunProps & {
  onScroll?: ScrollViewProps['onScroll'];
  /** Of the content. */
  style?: StyleProp<ViewStyle>;
  ListHeaderComponent?: ReactElement;
  ListFooterComponent?: ReactElement;
};

/** A run as a timeline of its weeks and their sessions. */
export function WorkoutPackReportWorkouts({
  workoutPackReport,
  style,
  ...list
}: WorkoutPackReportWorkoutsProps) {
  // The statuses depend on this time, so a session can change status while the timeline stays
  // open.
  const now = useNow(60_000);
  // The caller's props are spread first, so the ones set here win over them.
  return (
    <SectionList
      {...list}
      sections={toTimelineSections(workoutPackReport, now)}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <TimelineWorkoutReport workoutReport={item} />}
      renderSectionHeader={({ section }) => <WeekHeader section={section} />}
      renderSectionFooter={({ section }) => <WeekFooter section={section} />}
      stickySectionHeadersEnabled={false}
      scrollEventThrottle={16}
      ListHeaderComponentStyle={styles.header}
      contentContainerStyle={[styles.content, style]}
    />
  );
}

/**
 * No session lies in a header, so its strip keeps the colour of the last session before this week.
 * The space above a later week is padding on the texts, not on the row, so that the strip runs
 * through it.
 */
function WeekHeader({ section }: { section: TimelineSection }) {
  const { localText } = useTranslation('WorkoutPackReportWorkouts');
  return (
    <View style={styles.row}>
      <TimelineStrip from={section.statusPrevious} />
      <View style={[styles.texts, !section.isFirst && styles.laterWeek]}>
        <PVLLabel tag="h6">{fillString(localText.weekName, section.number)}</PVLLabel>
        <PVLLabel empty odd="t2">
          {section.description}
        </PVLLabel>
      </View>
    </View>
  );
}

/**
 * An empty week has no row to carry the line, so the footer draws it in the same colour as the
 * header. With sessions, the footer has no content, and just the last week adds 24 points below.
 */
function WeekFooter({ section }: { section: TimelineSection }) {
  const { localText } = useTranslation('WorkoutPackReportWorkouts');
  return (
    <View style={[styles.row, section.isLast && styles.lastWeek]}>
      {section.data.length === 0 ? (
        <>
          <TimelineStrip from={section.statusPrevious} />
          <EmptyWeek text={localText.emptyWeek} />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  header: { paddingBottom: 24 },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 4, paddingBottom: 8 },
  laterWeek: { paddingTop: 24 },
  lastWeek: { paddingBottom: 24 },
});
