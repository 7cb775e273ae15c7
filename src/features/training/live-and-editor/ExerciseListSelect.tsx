/*
 * Lets the member pick several exercises from a filtered list. The selection belongs to the
 * parent: a press sends it a complete new list of ids, and the checkboxes change once that comes
 * back as `selectedIds`. Filters change only the rows shown, so a hidden exercise stays selected.
 */
import { StyleSheet, View } from 'react-native';
import { getExerciseThumbnailSync } from '@/app/media/getExerciseThumbnail';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Exercise } from '@/stores/training/exerciseApi';
import { useContextExerciseFilterSetting } from '@/stores/training/StoreExerciseProvider';
import { PVLCheckBox } from '@/ui/pvl/inputs/PVLCheckBox';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { fadingHeight } from '@/ui/pvl/screens/PVLScreenFoot';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { toggleItem } from '@/ui/shared/inputs/toggleItem';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { ExerciseFilterHeader, useExerciseList } from '../shared/ExerciseFilterHeader';
import { FilteredRows } from '../shared/FilteredRows';

type ExerciseListSelectProps = {
  /** In the order of selection, also those that the filters hide. */
  selectedIds: string[];
  /**
   * Gets the whole new selection, not just the id that was pressed.
   */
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
  const rows = useExerciseList();
  const content = useSafeAreaStyle(styles.content);

  // Starts from all selected ids and not from the visible rows, otherwise a press would drop the
  // exercises that the filters hide.
  const toggle = ({ id }: Exercise) => onExerciseSelect(toggleItem(selectedIds, id));

  // The header stands beside the list and not inside it, so the filters and the count stay in view
  // while the rows scroll.
  return (
    <>
      <ExerciseFilterHeader contentCount={rows.data.length} />
      <FilteredRows
        rows={rows}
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
 * The row keeps no state. Both handlers get the whole exercise, so the list can pass the same two
 * functions to every row.
 */
type LineProps = {
  exercise: Exercise;
  isSelected: boolean;
  /** On the picture. */
  onPress(exercise: Exercise): void;
  onSelect(exercise: Exercise): void;
};

/**
 * Splits the row into two touch areas: the picture reports a press for the exercise itself, the
 * rest toggles the selection.
 */
function ExerciseLineSelect({ exercise, isSelected, onPress, onSelect }: LineProps) {
  const { localText } = useTranslation('ModalExerciseInstructions');
  const { name, info, pictureFileName, videoLink } = exercise;
  // The areas are siblings, not nested, so pressing the picture can't also toggle the row. Its
  // label puts the title before the name, to tell it from the checkbox of the same exercise. The
  // checkbox drawn at the end has no handler of its own: the area around it takes the press and
  // tells screen readers the state.
  return (
    <View style={styles.row}>
      <Touchable aria-label={`${localText.title}, ${name}`} onPress={() => onPress(exercise)}>
        <PictureThumbnail
          source={getExerciseThumbnailSync(pictureFileName, videoLink)}
          style={styles.picture}
        />
      </Touchable>
      <Touchable
        role="checkbox"
        aria-checked={isSelected}
        onPress={() => onSelect(exercise)}
        style={styles.choice}
      >
        <View style={styles.texts}>
          <PVLLabel tag="s1" numberOfLines={1}>
            {name}
          </PVLLabel>
          <PVLLabel empty tag="c1" odd="t2" numberOfLines={1}>
            {info}
          </PVLLabel>
        </View>
        <PVLCheckBox value={isSelected} />
      </Touchable>
    </View>
  );
}

/**
 * `choice` keeps its right padding inside the touch area, so presses count up to the edge of the
 * row, and its minHeight of 60 leaves space around the 48 high picture. The bottom padding of
 * `content` lets the last row scroll clear of the fading foot.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 8, paddingBottom: fadingHeight },
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16 },
  picture: { width: 48, height: 48, borderRadius: 8 },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingLeft: 12,
    paddingRight: 16,
  },
  texts: { flex: 1 },
});
