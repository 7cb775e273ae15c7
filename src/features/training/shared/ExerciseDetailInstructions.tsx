/*
 * Presents an exercise from top to bottom: video or pictures, format, name and info, instruction
 * and muscles. The parts are independent, and those without content drop out, except the
 * instruction, which has a default text. For the muscles, the exercise carries only references,
 * which are matched by id with the app's own list to get their names. The first muscle counts as
 * the primary one and the rest as secondary.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type Muscle, useExerciseData } from '@/stores/reference/exerciseData';
import type { Exercise, ExerciseContent } from '@/stores/training/exerciseApi';
import { PVLTagLabel } from '@/ui/pvl/badges/PVLTagLabel';
import { PVLVideoThumbnail } from '@/ui/pvl/pictures/PVLVideoThumbnail';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { DisplayPicture } from './getDisplayPictures';
import { ExerciseFormatDetail } from './series/ExerciseFormatDetail';

type ExerciseDetailInstructionsProps = {
  /**
   * The muscles are optional, so content that does not carry them can be shown as well, without
   * the muscle section.
   */
  exerciseData: ExerciseContent & Partial<Pick<Exercise, 'muscles'>>;
  displayPictures?: readonly DisplayPicture[];
  onVideoOpen?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** How an exercise is done. */
export function ExerciseDetailInstructions({
  exerciseData,
  displayPictures,
  onVideoOpen,
  style,
}: ExerciseDetailInstructionsProps) {
  const { localText } = useTranslation('ExerciseDetailInstructions');
  // An instruction made up of spaces alone is trimmed to nothing and gives way to the default
  // text.
  const { name, info, instruction, videoLink, provider, muscles } = exerciseData;
  return (
    <View style={[styles.block, style]}>
      <PVLVideoThumbnail
        pictures={displayPictures}
        videoUrl={videoLink}
        provider={provider}
        onVideoOpen={onVideoOpen}
      />
      <ExerciseFormatDetail exerciseData={exerciseData} />
      {name || info ? (
        <View>
          <PVLLabel empty tag="s1">
            {name}
          </PVLLabel>
          <PVLLabel empty odd="t2">
            {info}
          </PVLLabel>
        </View>
      ) : null}
      <View style={styles.instruction}>
        <PVLLabel tag="h5">{localText.instructionTitle}</PVLLabel>
        <PVLLabel tag="b3" odd="t2">
          {instruction?.trim() || localText.instructionDefault}
        </PVLLabel>
      </View>
      <ExerciseMuscles muscles={muscles} />
    </View>
  );
}

type ExerciseMusclesProps = {
  muscles?: Exercise['muscles'] | null;
  style?: StyleProp<ViewStyle>;
};

/** The muscles that an exercise works. Those that the app does not know are left out. */
function ExerciseMuscles({ muscles, style }: ExerciseMusclesProps) {
  const { localText } = useTranslation('ExerciseMuscles');
  const { ExerciseMuscleListData } = useExerciseData();
  // Covers a missing list as well as null, before anything is mapped.
  if (!Array.isArray(muscles)) return null;

  // Unknown muscles stay in place as undefined, so that a later one does not move up and pass for
  // the primary one.
  const [primary, ...others] = muscles.map((muscle) =>
    ExerciseMuscleListData.find(({ id }) => id === muscle?.id),
  );
  // The section depends on the first entry: when the list is empty or that muscle is unknown,
  // nothing is shown.
  if (!primary) return null;
  // `find` returns the same object for the same id, so the Set can drop repeats. With the ids a,
  // b, b and an unknown one, a is primary and only b remains here. MusclePills needs this, as it
  // uses the ids as keys.
  const secondaries = [...new Set(others)].filter((muscle) => muscle !== undefined);

  return (
    <View style={[styles.muscles, style]}>
      <PVLLabel tag="h5">{localText.title}</PVLLabel>
      <MusclePills label={localText.primary} muscles={[primary]} />
      {secondaries.length > 0 ? (
        <MusclePills label={localText.secondaries} muscles={secondaries} />
      ) : null}
    </View>
  );
}

function MusclePills({ label, muscles }: { label: string; muscles: Muscle[] }) {
  return (
    <View style={styles.muscleGroup}>
      <PVLLabel tag="b4">{label}</PVLLabel>
      <View style={styles.pills}>
        {muscles.map(({ id, name }) => (
          <PVLTagLabel key={id} text={name} />
        ))}
      </View>
    </View>
  );
}

/**
 * The parts are spaced by `gap` alone, so one that renders nothing leaves no hole.
 */
const styles = StyleSheet.create({
  block: { gap: 20 },
  instruction: { gap: 8 },
  muscles: { gap: 12 },
  muscleGroup: { gap: 8 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
