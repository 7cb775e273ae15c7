import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ExerciseContent } from '@/stores/exercise/exerciseApi';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { ExerciseSeriesFormats } from './ExerciseSeriesFormats';

/** What the coach has planned for an exercise, if anything. */
export function ExerciseFormatDetail({ exerciseData }: { exerciseData?: ExerciseContent }) {
  const { localText } = useTranslation('ExerciseFormatDetail');
  const { formatComment, seriesFormats, seriesRecoveryTime } = exerciseData ?? {};
  if (!formatComment && !seriesFormats?.length) return null;
  return (
    <View style={styles.block}>
      <PVLSeparator />
      <PVLLabel tag="h6">{localText.title}</PVLLabel>
      <ExerciseSeriesFormats
        seriesFormats={seriesFormats}
        seriesRecoveryTime={seriesRecoveryTime}
      />
      <PVLLabel empty odd="t2">
        {formatComment}
      </PVLLabel>
      <PVLSeparator />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 16 } });
