/*
 * Lays out the instructions of an exercise from top to bottom: video picture, planned sets, name
 * and info, instruction text, muscles. The display pictures come from the caller. The plan and the
 * muscles are left to child components that draw nothing when they have no data, so they are
 * rendered here without a check.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Exercise, ExerciseContent } from '@/stores/exercise/exerciseApi';
import { PVLVideoThumbnail } from '@/ui/pvl/pictures/PVLVideoThumbnail';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { ExerciseFormatDetail } from '../series/ExerciseFormatDetail';
import { ExerciseMuscles } from './ExerciseMuscles';
import type { DisplayPicture } from './getDisplayPictures';

/**
 * Muscles are optional, so content that carries none fits too; ExerciseMuscles then returns null.
 */
type ExerciseDetailInstructionsProps = {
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
  // Name and info share a View that is left out when both are empty, because an empty View would
  // still take a gap of 20 in the block. An instruction of spaces alone is trimmed to nothing and
  // gives way to the default text.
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

const styles = StyleSheet.create({ block: { gap: 20 }, instruction: { gap: 8 } });
