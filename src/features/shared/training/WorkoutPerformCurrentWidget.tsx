/*
 * Looks for an unfinished workout report and, if there is one, shows a card from which the member
 * can take it up again. The report comes from findWorkoutToResume through useFocusLoad; its
 * picture and name fill the card, and its id goes to WorkoutPerformScreen, which can then reopen
 * that report rather than start an empty one.
 */
import { StyleSheet, View } from 'react-native';
import { useFocusLoad } from '@/app/loading/useLoad';
import { useThumbnailPicture } from '@/app/media/getExerciseThumbnail';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { ScreenFoot } from '@/ui/shared/toast/ScreenFoot';
import { findWorkoutToResume } from './findWorkoutToResume';

/** Offers to go on with a workout in progress. It stands at the foot of a screen. */
export function WorkoutPerformCurrentWidget() {
  const { localText } = useTranslation('WorkoutPerformCurrentWidget');
  // The loader is a module-level function that takes nothing from the render, hence the empty
  // dependencies.
  const { value: report } = useFocusLoad(findWorkoutToResume, [], {
    retriesOffline: true,
    runsOnReturn: true,
  });
  // Stands before the early return because hooks must run in the same order on each render; it
  // copes with a missing report through undefined arguments.
  const [picture] = useThumbnailPicture(report?.pictureFileName, report?.videoLink);
  // Covers loading, failure without a value and no workout alike: the screen simply has no foot
  // card.
  if (!report) return null;
  return (
    <ScreenFoot>
      <PVLViewSurface themeShade="s1" themeShadeBorder="b1" style={styles.card}>
        <PictureThumbnail source={picture} placeHolderIconSize={40} style={styles.picture} />
        <View style={styles.texts}>
          <PVLLabel tag="s1" numberOfLines={1}>
            {report.name}
          </PVLLabel>
          <PVLLabel tag="c2" odd="t2">
            {localText.text}
          </PVLLabel>
        </View>
        <PVLButton
          tag="p"
          title={localText.takeBack}
          onPress={() => openRoute('WorkoutPerformScreen', { workoutReportId: report.id })}
        />
      </PVLViewSurface>
    </ScreenFoot>
  );
}

/**
 * The two bottom radii override the general one, so the card is rounded only at the top and sits
 * flush with the foot.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 16,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  picture: { width: 40, height: 40, borderRadius: 6 },
  texts: { flex: 1 },
});
