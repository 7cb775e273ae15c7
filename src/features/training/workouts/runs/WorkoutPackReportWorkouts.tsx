/*
 * Draws a run as a sectioned list, one section per week and one row per session, with a dashed
 * line running down the left side. toTimelineSections turns the run and the current time into
 * sections that already carry the statuses, and the rows only display them. The line has no
 * element of its own: each row draws its piece with TimelineStrip, starting from the status that
 * the row above ended on. The same statuses select the shades, the icons and their spoken names.
 * The hook that loads a run for the screens is here too.
 */
import type { ReactElement, ReactNode } from 'react';
import {
  type ScrollViewProps,
  SectionList,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useFocusLoad } from '@/app/loading/useLoad';
import { useNow } from '@/app/loading/useNow';
import { useThumbnailPicture } from '@/app/media/getExerciseThumbnail';
import { openRoute } from '@/app/navigation/openRoute';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { capitalize, fillString } from '@/localization/textFunctions';
import {
  type WorkoutReportTimelineStatus,
  workoutReportTimelineStatusMap,
} from '@/stores/reference/plannedStatuses';
import { getWorkoutPackReport } from '@/stores/training/workoutPackApi';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLSpecialSurface } from '@/ui/pvl/surfaces/PVLSpecialSurface';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useIsTextLarge } from '@/ui/shared/text/useTextGrowth';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { EmptyWeek } from '../screenPieces';
import {
  getSessionRoute,
  type RunProps,
  type TimelineSection,
  type TimelineSession,
  toTimelineSections,
} from './runFacts';

/**
 * The scroll handler, header and footer go to the list untouched; the style is added after the
 * default padding, so it can override it.
 */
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
  const now = useNow(60_000);
  // The rest props are spread first, so the settings below win over them. Sticky headers are the
  // default on iOS and must stay off: a pinned week title would carry its piece of the dashed line
  // away from the rows it joins. The throttle of 16 ms allows about one scroll event per frame at
  // 60 frames a second.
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
 * The strip gets no end status, so a title row continues the line in the shade it inherits. Weeks
 * after the first have extra space above, put inside the text column so that the strip beside it
 * stretches and the line has no gap.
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

function WeekFooter({ section }: { section: TimelineSection }) {
  const { localText } = useTranslation('WorkoutPackReportWorkouts');
  // A week without sessions has no item rows, so its footer draws the strip and the empty message
  // in their place. For other weeks this is a row without content, which takes up height only in
  // the last week, through its bottom padding.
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

function TimelineWorkoutReport({ workoutReport: session }: { workoutReport: TimelineSession }) {
  const { localText } = useTranslation('TimelineWorkoutReport');
  const { localText: legend } = useTranslation('CalendarEventLegend');
  const { localText: nextTexts } = useTranslation('WorkoutPackReportNextWorkout');
  const isTextLarge = useIsTextLarge();
  const [picture] = useThumbnailPicture(session.pictureFileName, session.videoLink);
  // The status is the lookup key here and in statusNames below, so a new status needs an entry in
  // both.
  const { iconName, iconSize, themeShade, themeShadeAlt } =
    workoutReportTimelineStatusMap[session.status];
  // These names are the icon's accessibility label: the mark shows the status by shape and shade
  // only. The keys must match the status values as spelled, "futur" included.
  const statusNames = {
    next: nextTexts.title,
    done: legend.done,
    ignored: legend.skipped,
    futur: legend.planned,
  };

  // The strip runs from the previous row's status to this session's own. After a done session, the
  // next one gets a line from the shade of "done" to the shade of "next", and the row below it
  // starts from "next".
  return (
    <View style={styles.row}>
      <TimelineStrip from={session.statusPrevious} to={session.status}>
        <PVLViewSurface themeShade={themeShade} style={styles.mark}>
          <PVLIcon
            aria-label={statusNames[session.status]}
            name={iconName}
            size={iconSize}
            themeShade={themeShade}
            themeShadeAlt={themeShadeAlt}
          />
        </PVLViewSurface>
      </TimelineStrip>
      <Touchable onPress={() => openRoute(...getSessionRoute(session))} style={styles.session}>
        <PictureThumbnail source={picture} style={styles.picture} />
        <View style={styles.sessionTexts}>
          <PVLLabel tag="c1" odd="t2">
            {capitalize(DateUtils.format(session.plannedAt ?? null, localText.plannedDateFormat))}
          </PVLLabel>
          <PVLLabel tag="s1" numberOfLines={isTextLarge ? 2 : 1}>
            {session.name}
          </PVLLabel>
        </View>
        <PVLIcon name="chevron-right" odd="t3" />
      </Touchable>
    </View>
  );
}

/**
 * When "to" is left out, "from" is used for both ends: "done" alone gives the same shade twice and
 * so an even line, while "done" with "next" gives two different shades.
 */
type TimelineStripProps = {
  from: WorkoutReportTimelineStatus;
  /** Reached at half the height. */
  to?: WorkoutReportTimelineStatus;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** One row's piece of the dashed line down the left of a timeline. */
const TimelineStrip = ({ from, to, style, children }: TimelineStripProps) => (
  <PVLSpecialSurface
    mode="dashedLineGradient"
    themeShades={[from, to ?? from].map(
      (status) => workoutReportTimelineStatusMap[status].themeShade,
    )}
    style={[styles.strip, style]}
  >
    {children}
  </PVLSpecialSurface>
);

/** A run of a pack. It reloads at each focus, since its timeline leads to sessions that change it. */
export const useRun = (id: string) =>
  useFocusLoad(() => getWorkoutPackReport(id), [id], { retriesOffline: true });

/**
 * Rows stretch their children and have no vertical space between them; the spacing is padding
 * inside the text and session columns. That lets each strip fill its row's height and meet the
 * next one, so a margin on a row would break the line. The mark is as wide as the strip, 20, and
 * covers its full width.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  header: { paddingBottom: 24 },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 4, paddingBottom: 8 },
  laterWeek: { paddingTop: 24 },
  lastWeek: { paddingBottom: 24 },
  mark: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
  session: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  picture: { width: 88, height: 56, borderRadius: 8 },
  sessionTexts: { flex: 1, gap: 2 },
  strip: { width: 20, justifyContent: 'center', borderRadius: 0 },
});
