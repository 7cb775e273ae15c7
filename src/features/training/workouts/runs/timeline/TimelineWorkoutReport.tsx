/*
 * Draws one session of the timeline: its piece of the line with a status mark, then a touchable
 * row with picture, planned date and name. The session arrives with its own status and that of the
 * one before, so the row needs no knowledge of its neighbours. A press opens the screen that
 * getSessionRoute picks from the session's dates.
 */
import { StyleSheet, View } from 'react-native';
import { useThumbnailPicture } from '@/app/media/useThumbnailPicture';
import { openRoute } from '@/app/navigation/openRoute';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { capitalize } from '@/localization/textFunctions';
import { workoutReportTimelineStatusMap } from '@/stores/reference/plannedStatuses';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useIsTextLarge } from '@/ui/shared/text/useIsTextLarge';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { TimelineStrip } from './TimelineStrip';
import { getSessionRoute, type TimelineSession } from './timelineSections';

export function TimelineWorkoutReport({
  workoutReport: session,
}: {
  workoutReport: TimelineSession;
}) {
  const { localText } = useTranslation('TimelineWorkoutReport');
  const { localText: legend } = useTranslation('CalendarEventLegend');
  const { localText: nextTexts } = useTranslation('WorkoutPackReportNextWorkout');
  // With large text the name may take two lines, where one would cut it off too early.
  const isTextLarge = useIsTextLarge();
  const [picture] = useThumbnailPicture(session.pictureFileName, session.videoLink);
  const { iconName, iconSize, themeShade, themeShadeAlt } =
    workoutReportTimelineStatusMap[session.status];
  // The names are borrowed from the calendar's legend and the next-workout texts, so "ignored"
  // reads as skipped and "futur" as planned. They label the icon, which otherwise tells the status
  // by shape and colour alone.
  const statusNames = {
    next: nextTexts.title,
    done: legend.done,
    ignored: legend.skipped,
    futur: legend.planned,
  };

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
        <View style={styles.texts}>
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
 * The vertical padding belongs to the session and not to the row. The strip stretches to the row's
 * full height, so strips of neighbouring rows touch and the line has no gaps. The mark is as wide
 * as the strip, 20.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  mark: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
  session: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  picture: { width: 88, height: 56, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
});
