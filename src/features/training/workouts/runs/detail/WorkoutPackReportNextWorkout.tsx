/*
 * Shows the next session of a run as a large card with its weekday, name and picture, or nothing
 * when no session is left. The session is derived from the run and the current time at each
 * render, so the card moves on by itself once either changes.
 */
import { StyleSheet, View } from 'react-native';
import { useNow } from '@/app/loading/useNow';
import { useThumbnailPicture } from '@/app/media/useThumbnailPicture';
import { openRoute } from '@/app/navigation/openRoute';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { capitalize } from '@/localization/textFunctions';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { getNextSession, type RunProps } from '../runFacts';

export function WorkoutPackReportNextWorkout({ workoutPackReport }: RunProps) {
  const { localText } = useTranslation('WorkoutPackReportNextWorkout');
  const session = getNextSession(workoutPackReport, useNow(60_000));
  // This hook has to run before the early return, so it is called with undefined values when there
  // is no session.
  const [picture] = useThumbnailPicture(session?.pictureFileName, session?.videoLink);
  if (!session) return null;

  const open = () =>
    openRoute('WorkoutDetailScreen', {
      workoutReportId: session.id,
      fromWorkoutPackReportId: workoutPackReport.id,
    });
  // Some languages write weekdays in lower case, as in French "lundi", hence the capital for a
  // line that stands alone.
  return (
    <View style={styles.column}>
      <PVLLabel tag="o1" odd="t2">
        {localText.title}
      </PVLLabel>
      <Touchable onPress={open}>
        <PVLLabel tag="h6" odd="t2" headingLevel={null}>
          {capitalize(DateUtils.format(session.plannedAt, 'dddd'))}
        </PVLLabel>
        <PVLLabel tag="h4" headingLevel={null}>
          {session.name}
        </PVLLabel>
        <PictureThumbnail
          source={picture}
          themeShade="s4"
          placeHolderIconSize={64}
          style={styles.picture}
        />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 4 },
  picture: { height: 240, marginTop: 12, borderRadius: 16 },
});
