/*
 * Opens the exercise list with the filters given by the route. The filters go down through the
 * shared context, which this screen writes and the list reads, while the count comes back up from
 * the list through state to the header.
 */
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/app/navigation/routes';
import { useContextExerciseFilterSetting } from '@/stores/exercise/ExerciseFilterSettingProvider';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { ExerciseFilterHeader } from '../../shared/exercises/ExerciseFilterHeader';
import { ExerciseList } from './ExerciseList';

export function ExerciseListScreen({ route: { params } }: ScreenProps<'ExerciseListScreen'>) {
  const { setExerciseFilterSettingValue } = useContextExerciseFilterSetting();
  const [count, setCount] = useState(0);

  // As an effect event it stays out of the dependencies, so the filters are preset only when
  // `params` changes and the member's own choices survive other renders. Without params both
  // filters are set to undefined, which drops those of an earlier visit.
  const preset = useEffectEvent((given: typeof params) => {
    setExerciseFilterSettingValue('exerciseTypeList', given?.exerciseTypes);
    setExerciseFilterSettingValue('exerciseMuscleList', given?.muscleIds);
  });
  // Before the first paint, so that the result of the former filters never shows.
  useLayoutEffect(() => preset(params), [params]);

  return (
    <PVLScreen themeShade="s1">
      <ExerciseFilterHeader contentCount={count} />
      <ExerciseList style={styles.list} onCountChange={setCount} />
    </PVLScreen>
  );
}

const styles = StyleSheet.create({ list: { gap: 12, paddingTop: 12, paddingHorizontal: 16 } });
