/*
 * Sums up a pack in labelled boxes: its length in weeks and its difficulty, then the active and
 * rest days of a week with a bar. It only formats what the pack carries and keeps no state. The
 * text size decides the layout, for which the difficulty box is built once and then placed in one
 * of two spots.
 */
import { StyleSheet, View } from 'react-native';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useTrainingData } from '@/stores/reference/useTrainingData';
import type { WorkoutPack } from '@/stores/workout-pack/workoutPackApi';
import { PVLTagLabelBox } from '@/ui/pvl/badges/PVLTagLabelBox';
import { PVLIntensityBar } from '@/ui/pvl/charts/PVLIntensityBar';
import { useIsTextLarge } from '@/ui/shared/text/useIsTextLarge';
import { dayPerWeek } from '../calendar/weeks';

/** How long a pack lasts, how hard it is and how much of a week it takes. */
export function WorkoutPackBoard({ workoutData }: { workoutData: WorkoutPack }) {
  const { localText } = useTranslation('WorkoutPackBoard');
  const { TrainingDifficultyMap } = useTrainingData();
  // Two boxes side by side leave little width for enlarged text, so the difficulty box then moves
  // to a row of its own.
  const isTextLarge = useIsTextLarge();
  const { weekDuration, difficulty, activeDayCount } = workoutData;
  // A null or undefined difficulty looks up entry 0. If the map has no name for the number, the
  // text for a missing difficulty is shown instead.
  const difficultyBox = (
    <PVLTagLabelBox
      icon="stairs"
      label={localText.difficultyLabel}
      texts={TrainingDifficultyMap[difficulty ?? 0]?.name ?? localText.missingDifficulty}
    />
  );
  // Rest is what the active days leave of the week: with dayPerWeek at 7, 4 active days give 3 of
  // rest. Math.max holds the result at 0 if a pack counts more active days than that.
  return (
    <View style={styles.board}>
      <View style={styles.row}>
        <PVLTagLabelBox
          icon="timelapse"
          label={localText.durationLabel}
          texts={fillPluralRules(localText.durationValue, weekDuration)}
        />
        {!isTextLarge && difficultyBox}
      </View>
      {isTextLarge && <View style={styles.row}>{difficultyBox}</View>}
      <View style={styles.row}>
        <PVLTagLabelBox
          label={localText.intensityLabel}
          texts={[
            fillPluralRules(localText.intensityActive, activeDayCount),
            fillPluralRules(localText.intensityRest, Math.max(0, dayPerWeek - activeDayCount)),
          ]}
        >
          <PVLIntensityBar
            value={activeDayCount}
            total={dayPerWeek}
            shadeStart="training.weekGradient1"
            shadeEnd="training.weekGradient2"
            themeShade="s2"
            style={styles.bar}
            itemStyle={styles.segment}
          />
        </PVLTagLabelBox>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  board: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  bar: { gap: 2, padding: 2, borderRadius: 4 },
  segment: { height: 4, borderRadius: 2 },
});
