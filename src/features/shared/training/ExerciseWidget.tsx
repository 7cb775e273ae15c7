/*
 * Shows body parts as square picture tiles on three carousel pages, inside a card whose link opens
 * the full exercise list. Body parts come from the exercise data, are reduced to those with a
 * picture, put in order and cut into pages of three. A press on a tile opens the same list,
 * narrowed to that part's id.
 */
import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type BodyPartTile, useExerciseData } from '@/stores/reference/exerciseData';
import { NVLPicture } from '@/ui/nvl/pictures/NVLPicture';
import { ShadowInside } from '@/ui/nvl/pictures/ShadowInside';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { tileStyles } from '@/ui/nvl/tiles/TileText';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { WidgetCard, WidgetCarousel } from '../WidgetCard';

/**
 * Serve only as React keys; their number sets the number of pages.
 */
const pageNames = ['muscleGroup1', 'muscleGroup2', 'muscleGroup3'];
/**
 * With three pages this shows nine parts at most; the rest are reached through the card's link.
 */
const tilesPerPage = 3;

/**
 * The label comes after the absolutely filled picture, so it is painted over it, at the bottom of
 * the tile.
 */
const BodyPart = ({ id, name, picture }: BodyPartTile) => (
  <Touchable
    onPress={() => openRoute('ExerciseListScreen', { muscleIds: [id] })}
    style={styles.tile}
  >
    <ShadowInside style={StyleSheet.absoluteFill}>
      <NVLPicture isUnderText source={picture} style={StyleSheet.absoluteFill} />
    </ShadowInside>
    <NVLLabel
      numberOfLines={1}
      maxFontSizeMultiplier={1.3}
      style={[tileStyles.onPicture, styles.name]}
    >
      {name}
    </NVLLabel>
  </Touchable>
);

/** The way into the exercise library by body part. */
export function ExerciseWidget({ title }: { title?: string | null }) {
  const { localText } = useTranslation('ExerciseWidget');
  // The filter returns a new array, so the in-place sort leaves the shared exercise data in its
  // own order. Filtering before the cut also keeps parts without a picture from taking up a place:
  // page 1 takes indexes 3 to 5 of what is left.
  const bodyParts = useExerciseData()
    .BodyPartListDataPicture.filter(({ picture }) => picture)
    .sort((one, other) => one.order - other.order);
  return (
    <WidgetCard
      title={title ?? localText.title}
      link={{ title: localText.showAll, onPress: () => openRoute('ExerciseListScreen') }}
    >
      <WidgetCarousel title={title ?? localText.title}>
        {pageNames.map((pageName, page) => (
          <View key={pageName} style={styles.page}>
            {bodyParts.slice(page * tilesPerPage, (page + 1) * tilesPerPage).map((part) => (
              <BodyPart key={part.id} {...part} />
            ))}
          </View>
        ))}
      </WidgetCarousel>
    </WidgetCard>
  );
}

const styles = StyleSheet.create({
  page: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  tile: {
    flex: 1,
    aspectRatio: 1,
    justifyContent: 'flex-end',
    borderRadius: 8,
    overflow: 'hidden',
  },
  name: {
    paddingLeft: 8,
    paddingRight: 2,
    paddingVertical: 4,
    fontSize: 14,
    fontWeight: '700',
    textAlign: 'left',
  },
});
