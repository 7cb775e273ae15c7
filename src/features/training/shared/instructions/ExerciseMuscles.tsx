/*
 * Lists the muscles of an exercise as pills under two labels. The exercise carries ids, which are
 * looked up in the reference list for their names. The position decides the role: the first muscle
 * is the primary one, and the rest are secondary.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Exercise } from '@/stores/exercise/exerciseApi';
import type { Muscle } from '@/stores/reference/exerciseData';
import { useExerciseData } from '@/stores/reference/useExerciseData';
import { PVLTagLabel } from '@/ui/pvl/badges/PVLTagLabel';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type ExerciseMusclesProps = {
  muscles?: Exercise['muscles'] | null;
  style?: StyleProp<ViewStyle>;
};

/** The muscles that an exercise works. Those that the app does not know are left out. */
export function ExerciseMuscles({ muscles, style }: ExerciseMusclesProps) {
  const { localText } = useTranslation('ExerciseMuscles');
  const { ExerciseMuscleListData } = useExerciseData();
  // Stands after the hooks, which must run on every render in the same order.
  if (!Array.isArray(muscles)) return null;

  // An unknown id gives undefined but keeps its place, so a later muscle never moves up to
  // primary.
  const [primary, ...others] = muscles.map((muscle) =>
    ExerciseMuscleListData.find(({ id }) => id === muscle?.id),
  );
  // Covers an empty list as well as a first muscle that is not in the reference data.
  if (!primary) return null;
  // The Set drops repeats because find returns the same object for the same id. For ids a, b, b
  // and an unknown x, a is primary and b the single secondary.
  const secondaries = [...new Set(others)].filter((muscle) => muscle !== undefined);

  return (
    <View style={[styles.block, style]}>
      <PVLLabel tag="h5">{localText.title}</PVLLabel>
      <MusclePills label={localText.primary} muscles={[primary]} />
      {secondaries.length > 0 ? (
        <MusclePills label={localText.secondaries} muscles={secondaries} />
      ) : null}
    </View>
  );
}

/**
 * Uses the muscle id as key, so the list must hold no muscle twice.
 */
function MusclePills({ label, muscles }: { label: string; muscles: Muscle[] }) {
  return (
    <View style={styles.section}>
      <PVLLabel tag="b4">{label}</PVLLabel>
      <View style={styles.pills}>
        {muscles.map(({ id, name }) => (
          <PVLTagLabel key={id} text={name} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  section: { gap: 8 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
