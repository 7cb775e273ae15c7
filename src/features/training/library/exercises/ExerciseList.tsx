import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { dismissKeyboard } from '@/platform/keyboard';
import { useContextExerciseFilterSetting } from '@/stores/exercise/ExerciseFilterSettingProvider';
import type { Exercise } from '@/stores/exercise/exerciseApi';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { ListCell } from '@/ui/shared/lists/ListCell';
import { useExerciseList } from '../../shared/exercises/useExerciseList';
import { ExerciseLine } from './ExerciseLine';

type ExerciseListProps = {
  /** Of the content. Its `gap` spaces the rows. */
  style?: StyleProp<ViewStyle>;
  onCountChange?: (count: number) => void;
};

export function ExerciseList({ style, onCountChange }: ExerciseListProps) {
  const { localText } = useTranslation('ExerciseList');
  const { filterExerciseSetting, resetExerciseFilterSetting } = useContextExerciseFilterSetting();
  const [refreshing, exercises, reload] = useExerciseList(onCountChange);
  const { gap, ...contentStyle } = StyleSheet.flatten(style) ?? {};
  const rowStyle = { marginBottom: Number(gap ?? 0) };

  const list = useRef<FlashListRef<Exercise>>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new result starts from its top
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [filterExerciseSetting]);

  return (
    <FlashList
      CellRendererComponent={ListCell}
      ref={list}
      data={exercises}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <ExerciseLine exercise={item} style={rowStyle} />}
      // An empty list has a spinner of its own.
      refreshing={refreshing && exercises.length > 0}
      onRefresh={reload}
      maintainVisibleContentPosition={{ disabled: true }}
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={dismissKeyboard}
      contentContainerStyle={contentStyle}
      ListEmptyComponent={
        <PVLEmptyListView
          title={localText.emptyTitle}
          subTitle={localText.emptySubTitle}
          isLoading={refreshing}
          resetFilter={resetExerciseFilterSetting}
        />
      }
    />
  );
}
