import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { dismissKeyboard } from '@/platform/keyboard';
import { useContextExerciseFilterSetting } from '@/stores/exercise/ExerciseFilterSettingProvider';
import type { Exercise } from '@/stores/exercise/exerciseApi';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { ListCell } from '@/ui/shared/lists/ListCell';
import { ExerciseFilterHeader } from '../../shared/exercises/ExerciseFilterHeader';
import { useExerciseList } from '../../shared/exercises/useExerciseList';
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
  const [isLoading, exercises, reload] = useExerciseList();
  const content = useSafeAreaStyle(styles.content);

  const list = useRef<FlashListRef<Exercise>>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new result starts from its top
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [filterExerciseSetting]);

  const toggle = ({ id }: Exercise) =>
    onExerciseSelect(
      selectedIds.includes(id) ? selectedIds.filter((other) => other !== id) : [...selectedIds, id],
    );
  const startOver = () => {
    resetExerciseFilterSetting();
    // The list is also empty when the library could not be read.
    reload();
  };

  return (
    <>
      <ExerciseFilterHeader contentCount={exercises.length} />
      <FlashList
        ref={list}
        data={exercises}
        CellRendererComponent={ListCell}
        extraData={selectedIds}
        keyExtractor={({ id }) => id}
        maintainVisibleContentPosition={{ disabled: true }}
        keyboardShouldPersistTaps="handled"
        onScrollBeginDrag={dismissKeyboard}
        contentContainerStyle={content}
        renderItem={({ item }) => (
          <ExerciseLineSelect
            exercise={item}
            isSelected={selectedIds.includes(item.id)}
            onPress={onExercisePress}
            onSelect={toggle}
          />
        )}
        ListEmptyComponent={
          <PVLEmptyListView
            title={localText.emptyTitle}
            subTitle={localText.emptySubTitle}
            isLoading={isLoading}
            resetFilter={startOver}
          />
        }
      />
    </>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: 8, paddingBottom: 96 } });
