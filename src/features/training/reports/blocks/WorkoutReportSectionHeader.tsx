/*
 * Draws the heading of a block with its title, a repeat count for a superset and the rest time
 * below. One test on supersetRepetition settles both the loop marks and the kind of rest time, so
 * the two cannot disagree.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { isSuperset } from '@/stores/workout/blocks';
import type { WorkoutReportSection } from '@/stores/workout-report/buildWorkoutReportBlockData';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { TrainingRestTime } from '../../shared/series/TrainingRestTime';

export function WorkoutReportSectionHeader({
  title,
  supersetRepetition,
  exerciseRecoveryTime,
}: Pick<WorkoutReportSection, 'title' | 'supersetRepetition' | 'exerciseRecoveryTime'>) {
  const { localText } = useTranslation('WorkoutReportSectionHeader');
  const hasLoops = isSuperset({ supersetRepetition });
  // The duration is exerciseRecoveryTime in both cases and only the type differs: a superset with
  // 60 there shows 60 as its seriesRecoveryTime.
  return (
    <PVLViewSurface themeShade="s1" style={styles.header}>
      <View style={styles.row}>
        <PVLLabel empty tag="h5" flex={1} numberOfLines={2}>
          {title}
        </PVLLabel>
        {hasLoops ? (
          <>
            <PVLLabel tag="o2">{localText.superset}</PVLLabel>
            <PVLIcon name="repeat" size={16} />
            <PVLLabel tag="o2">{supersetRepetition}</PVLLabel>
          </>
        ) : null}
      </View>
      <TrainingRestTime
        type={hasLoops ? 'seriesRecoveryTime' : 'exerciseRecoveryTime'}
        duration={exerciseRecoveryTime}
      />
    </PVLViewSurface>
  );
}

/**
 * The least height of 64 includes the padding of 8 above and below, which leaves 48 for the title
 * row, the gap and the rest time.
 */
const styles = StyleSheet.create({
  // One height for all: in a browser a sticky header covers the one before, and does not push it.
  header: {
    justifyContent: 'center',
    gap: 2,
    minHeight: 64,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 0,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
