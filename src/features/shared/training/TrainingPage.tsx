/*
 * Lays out one training item as a row: a square thumbnail, then its name, an optional duration and
 * an optional summary. WorkoutWidget and WorkoutPackWidget fill their carousels with it.
 */
import { StyleSheet, View } from 'react-native';
import { useThumbnailPicture } from '@/app/media/getExerciseThumbnail';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { useIsTextLarge } from '@/ui/shared/text/useTextGrowth';
import { Touchable } from '@/ui/shared/touch/Touchable';

type TrainingPageProps = {
  /**
   * Just the fields that workouts and packs have in common, so both fit without conversion.
   */
  item: { name: string; pictureFileName?: string | null; videoLink?: string | null };
  /**
   * Already formatted by the caller; undefined or empty leaves the line out.
   */
  duration?: string;
  summary?: string | null;
  /**
   * Has to fit beside trainingPageHeight. A workout has a duration and 2 summary lines, a pack 3
   * summary lines, so both reach three detail lines of 16, or 48.
   */
  summaryLines: number;
  onPress: () => void;
};

/**
 * The side of the thumbnail, and thus the least height of a page. WorkoutWidget also reserves this
 * height while it loads, so a change here moves both.
 */
export const trainingPageHeight = 80;

/** A workout or a pack as a page of a carousel. */
export function TrainingPage({
  item,
  duration,
  summary,
  summaryLines,
  onPress,
}: TrainingPageProps) {
  // Large text gets a second line for the name, which would otherwise be cut sooner.
  const isTextLarge = useIsTextLarge();
  const [picture] = useThumbnailPicture(item.pictureFileName, item.videoLink);
  return (
    <Touchable onPress={onPress} style={styles.page}>
      <PictureThumbnail source={picture} placeHolderIconSize={40} style={styles.picture} />
      <View style={styles.texts}>
        <NVLLabel numberOfLines={isTextLarge ? 2 : 1} style={styles.name}>
          {item.name}
        </NVLLabel>
        {duration ? (
          <NVLLabel numberOfLines={1} style={styles.detail}>
            {duration}
          </NVLLabel>
        ) : null}
        {summary ? (
          <NVLLabel numberOfLines={summaryLines} style={styles.detail}>
            {summary}
          </NVLLabel>
        ) : null}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  page: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16 },
  picture: { width: trainingPageHeight, height: trainingPageHeight, borderRadius: 8 },
  texts: { flex: 1, gap: 3 },
  name: { fontSize: 14, fontWeight: '800', textAlign: 'left' },
  detail: { fontSize: 12, lineHeight: 16, textAlign: 'left', opacity: 0.6 },
});
