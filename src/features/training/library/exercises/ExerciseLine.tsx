/*
 * Shows one exercise of the library as a row with picture, name and description. Pressing it opens
 * the detail screen with nothing but the library id, so the detail is loaded from the library and
 * not from a workout, report or pack.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getExerciseThumbnailSync } from '@/app/media/getExerciseThumbnail';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Exercise } from '@/stores/exercise/exerciseApi';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';

/**
 * `style` is applied after the row's own, so the list can add its spacing or override the layout.
 */
type ExerciseLineProps = { exercise: Exercise; style?: StyleProp<ViewStyle> };

export function ExerciseLine({ exercise, style }: ExerciseLineProps) {
  const { localText } = useTranslation('ExerciseStack');
  const { id, name, info, pictureFileName, videoLink } = exercise;
  // A label would replace the texts inside for a screen reader, so it is set only when both name
  // and description are missing and the row would have nothing to read out.
  return (
    <Touchable
      aria-label={name || info ? undefined : localText.titleDetail}
      style={[styles.row, style]}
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

/**
 * `texts` takes the width that picture and chevron leave, so a long name is cut off instead of
 * pushing the chevron out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  // Sets the row's height, unless the member has asked for large letters.
  picture: { width: 64, height: 64, borderRadius: 12 },
  texts: { flex: 1, gap: 2 },
});
