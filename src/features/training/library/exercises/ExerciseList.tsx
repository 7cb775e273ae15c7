/*
 * Loads the exercises and shows them through FilteredRows, along with the filters in force and the
 * way to reset them. The filters live in a shared context, so a change made elsewhere on the
 * screen reaches this list without props.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextExerciseFilterSetting } from '@/stores/exercise/ExerciseFilterSettingProvider';
import { useExerciseList } from '../../shared/exercises/useExerciseList';
import { FilteredRows } from '../../shared/FilteredRows';
import { ExerciseLine } from './ExerciseLine';

type ExerciseListProps = {
  /** Of the content. Its `gap` spaces the rows. */
  style?: StyleProp<ViewStyle>;
  /**
   * Handed on to useExerciseList, so that a parent can show the count without loading the list
   * itself.
   */
  onCountChange?: (count: number) => void;
};

export function ExerciseList({ style, onCountChange }: ExerciseListProps) {
  const { localText } = useTranslation('ExerciseList');
  const { filterExerciseSetting, resetExerciseFilterSetting } = useContextExerciseFilterSetting();
  const [refreshing, data, reload, hasFailed] = useExerciseList(onCountChange);
  // The gap is taken out of the content's style and given to each row as a bottom margin: a gap of
  // 12 becomes marginBottom 12, and no gap becomes 0. Left in both, it would count twice.
  const { gap, ...contentStyle } = StyleSheet.flatten(style) ?? {};
  const rowStyle = { marginBottom: Number(gap ?? 0) };
  return (
    <FilteredRows
      rows={{ data, refreshing, reload }}
      hasFailed={hasFailed}
      renderRow={(exercise) => <ExerciseLine exercise={exercise} style={rowStyle} />}
      emptyTitle={localText.emptyTitle}
      emptySubTitle={localText.emptySubTitle}
      filterSetting={filterExerciseSetting}
      resetFilter={resetExerciseFilterSetting}
      style={contentStyle}
    />
  );
}
