/*
 * Shows the filtered exercises as rows that can be selected or pressed, under a header with their
 * number. The list data comes from useExerciseList and the filter from a shared context, while the
 * selection belongs to the parent. A row is marked by looking up its id in selectedIds, so nothing
 * about the selection is stored here.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextExerciseFilterSetting } from '@/stores/exercise/ExerciseFilterSettingProvider';
import type { Exercise } from '@/stores/exercise/exerciseApi';
import { toggleItem } from '@/ui/shared/inputs/toggleItem';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { ExerciseFilterHeader } from '../../shared/exercises/ExerciseFilterHeader';
import { useExerciseList } from '../../shared/exercises/useExerciseList';
import { FilteredRows } from '../../shared/FilteredRows';
import { ExerciseLineSelect } from './ExerciseLineSelect';

type ExerciseListSelectProps = {
  /** In the order of selection, also those that the filters hide. */
  selectedIds: string[];
  onExerciseSelect(ids: string[]): void;
  onExercisePress(exercise: Exercise): void;
};

export function ExerciseListSelect({
  selectedIds,
  onExerciseSelect,
  onExercisePress,
}: ExerciseListSelectProps) {
  const { localText } = useTranslation('ExerciseListSelect');
  const { filterExerciseSetting, resetExerciseFilterSetting } = useContextExerciseFilterSetting();
  const [refreshing, data, reload, hasFailed] = useExerciseList();
  const content = useSafeAreaStyle(styles.content);

  // Hands the parent a whole new id list, not a single change. The row's mark follows only when
  // the parent passes that list back as selectedIds.
  const toggle = ({ id }: Exercise) => onExerciseSelect(toggleItem(selectedIds, id));

  return (
    <>
      <ExerciseFilterHeader contentCount={data.length} />
      <FilteredRows
        rows={{ data, refreshing, reload }}
        hasFailed={hasFailed}
        renderRow={(exercise) => (
          <ExerciseLineSelect
            exercise={exercise}
            isSelected={selectedIds.includes(exercise.id)}
            onPress={onExercisePress}
            onSelect={toggle}
          />
        )}
        emptyTitle={localText.emptyTitle}
        emptySubTitle={localText.emptySubTitle}
        filterSetting={filterExerciseSetting}
        resetFilter={resetExerciseFilterSetting}
        disablePullToRefresh
        style={content}
      />
    </>
  );
}

/**
 * The large bottom padding lets the last rows scroll clear of the picker's footer, which is
 * positioned absolutely over the list.
 */
const styles = StyleSheet.create({ content: { paddingTop: 8, paddingBottom: 96 } });
