/*
 * Shows a pack in a compact row, a small thumbnail beside the name, without any press handling or
 * state.
 */
import { StyleSheet, View } from 'react-native';
import { getURLPicturePath } from '@/app/media/getURLPicturePath';
import type { WorkoutPack } from '@/stores/workout-pack/workoutPackApi';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

/**
 * Only the name and picture are required, so an object that is not a full WorkoutPack fits as long
 * as it has these two.
 */
type WorkoutPackLineSmallProps = {
  /** A pack, or a run of one. */
  workoutPack: Pick<WorkoutPack, 'name' | 'pictureFileName'>;
};

export const WorkoutPackLineSmall = ({ workoutPack }: WorkoutPackLineSmallProps) => (
  <View style={styles.row}>
    <PictureThumbnail
      source={{ uri: getURLPicturePath(workoutPack.pictureFileName || null) }}
      placeHolderIconSize={20}
      style={styles.picture}
    />
    <PVLLabel tag="s1" numberOfLines={2}>
      {workoutPack.name}
    </PVLLabel>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 48, height: 48, borderRadius: 4 },
});
