/*
 * Shows the exercise library as a filter header above a list of rows. The filters live in a shared
 * context that outlasts a visit, so the screen writes the route's exercise types and muscles into
 * it whenever the params change. `useExerciseList` supplies the rows, and both the header's count
 * and the list use that one result, so they agree. Pressing a row opens the detail screen with the
 * id of the exercise.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getExerciseThumbnailSync } from '@/app/media/getExerciseThumbnail';
import { openRoute } from '@/app/navigation/openRoute';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Exercise } from '@/stores/training/exerciseApi';
import { useContextExerciseFilterSetting } from '@/stores/training/StoreExerciseProvider';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { ExerciseFilterHeader, useExerciseList } from '../shared/ExerciseFilterHeader';
import { FilteredRows } from '../shared/FilteredRows';

export function ExerciseListScreen({ route: { params } }: ScreenProps<'ExerciseListScreen'>) {
  const { setExerciseFilterSettingValue } = useContextExerciseFilterSetting();
  const rows = useExerciseList();

  // An effect event calls the latest setter without making it a dependency. The preset therefore
  // runs again only for new params, and a render caused by the member's own filter choice does not
  // overwrite it.
  const preset = useEffectEvent((given: typeof params) => {
    // Both filters are written even when the route gives none: undefined clears what an earlier
    // opening had set, such as a preset on abs.
    setExerciseFilterSettingValue('exerciseTypeList', given?.exerciseTypes);
    setExerciseFilterSettingValue('exerciseMuscleList', given?.muscleIds);
  });
  // Before the first paint, so that the result of the former filters never shows.
  useLayoutEffect(() => preset(params), [params]);

  return (
    <PVLScreen themeShade="s1">
      <ExerciseFilterHeader contentCount={rows.data.length} />
      <ExerciseList rows={rows} />
    </PVLScreen>
  );
}

/**
 * Passes the filter and its reset along with the rows, so that an empty result can offer to clear
 * the filters.
 */
function ExerciseList({ rows }: { rows: ReturnType<typeof useExerciseList> }) {
  const { localText } = useTranslation('ExerciseList');
  const { filterExerciseSetting, resetExerciseFilterSetting } = useContextExerciseFilterSetting();
  return (
    <FilteredRows
      rows={rows}
      renderRow={(exercise) => <ExerciseLine exercise={exercise} />}
      emptyTitle={localText.emptyTitle}
      emptySubTitle={localText.emptySubTitle}
      filterSetting={filterExerciseSetting}
      resetFilter={resetExerciseFilterSetting}
      style={styles.list}
    />
  );
}

/**
 * The name and info label the row. Only when both are empty does the general title stand in, since
 * the button would otherwise have no text to be announced by.
 */
function ExerciseLine({ exercise }: { exercise: Exercise }) {
  const { localText } = useTranslation('ExerciseStack');
  const { id, name, info, pictureFileName, videoLink } = exercise;
  return (
    <Touchable
      aria-label={name || info ? undefined : localText.titleDetail}
      style={styles.row}
      onPress={() => openRoute('ExerciseDetailScreen', { exerciseId: id })}
    >
      <PictureThumbnail
        source={getExerciseThumbnailSync(pictureFileName, videoLink)}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <PVLLabel empty tag="s1" numberOfLines={1}>
          {name}
        </PVLLabel>
        <PVLLabel empty tag="c1" odd="t2" numberOfLines={2}>
          {info}
        </PVLLabel>
      </View>
      <PVLIcon name="chevron-right" odd="t2" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 12, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 12 },
  // Sets the row's height, unless the member has asked for large letters.
  picture: { width: 64, height: 64, borderRadius: 12 },
  texts: { flex: 1, gap: 2 },
});
