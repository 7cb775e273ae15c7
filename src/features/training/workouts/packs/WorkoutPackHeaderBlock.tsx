import { StyleSheet, View } from 'react-native';
import { getURLPicturePath } from '@/app/media/getURLPicturePath';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { WorkoutPack } from '@/stores/workout-pack/workoutPackApi';
import { ImagePlaceHolder } from '@/ui/pvl/pictures/ImagePlaceHolder';
import { PVLImageShadow } from '@/ui/pvl/pictures/PVLImageShadow';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PVLLabelCollapse } from '@/ui/pvl/text/PVLLabelCollapse';
import { PVLLabelOverlay } from '@/ui/pvl/text/PVLLabelOverlay';
import { TagList } from '../common/TagList';
import { WorkoutPackBoard } from './WorkoutPackBoard';

type PackProps = { workoutPackData: WorkoutPack };

/** Everything above a pack's weeks. */
export const WorkoutPackHeaderBlock = ({ workoutPackData }: PackProps) => (
  <>
    <WorkoutPackPictureTitle workoutPackData={workoutPackData} />
    <WorkoutPackHeader workoutPackData={workoutPackData} />
  </>
);

function WorkoutPackPictureTitle({ workoutPackData: { pictureFileName, isPremium } }: PackProps) {
  const { localText } = useTranslation('WorkoutPackPictureTitle');
  return (
    <PVLImageShadow
      imageSource={{ uri: getURLPicturePath(pictureFileName || null) }}
      fallbackImageElement={
        <ImagePlaceHolder decorated iconSize={64} themeShade="s3" style={styles.placeHolder} />
      }
      opacities={[0.15, 0.05]}
      style={styles.picture}
      containerStyle={styles.overPicture}
    >
      {isPremium ? <PVLLabelOverlay text={localText.premium} /> : null}
    </PVLImageShadow>
  );
}

const WorkoutPackHeader = ({ workoutPackData }: PackProps) => (
  <View style={styles.column}>
    <PVLLabel empty tag="h4">
      {workoutPackData.name}
    </PVLLabel>
    <PVLLabelCollapse text={workoutPackData.description} />
    <WorkoutPackBoard workoutData={workoutPackData} />
    <TagList tags={workoutPackData.tags} />
  </View>
);

const styles = StyleSheet.create({
  picture: { height: 264 },
  placeHolder: { flex: 1, borderRadius: 0 },
  overPicture: { alignItems: 'flex-start', justifyContent: 'flex-end', padding: 16 },
  column: { gap: 12, paddingHorizontal: 16, paddingTop: 16 },
});
