/*
 * Renders the top part of a pack's page: the picture with its premium label, then the name,
 * description, key facts and tags. One WorkoutPack travels down through props, and nothing here
 * loads or changes it. Difficulty names come from the reference data in useTrainingData, the fixed
 * words from useTranslation. The arrangement of the facts also depends on whether the reader uses
 * large text.
 */
import { StyleSheet, View } from 'react-native';
import { getURLPicturePath } from '@/app/media/webAddresses';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useTrainingData } from '@/stores/reference/trainingData';
import type { WorkoutPack } from '@/stores/training/workoutPackApi';
import { PVLTagLabelBox } from '@/ui/pvl/badges/PVLTagLabel';
import { PVLIntensityBar } from '@/ui/pvl/charts/PVLIntensityBar';
import { ImagePlaceHolder } from '@/ui/pvl/pictures/ImagePlaceHolder';
import { PVLImageShadow } from '@/ui/pvl/pictures/PVLImageShadow';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PVLLabelCollapse } from '@/ui/pvl/text/PVLLabelCollapse';
import { PVLLabelOverlay } from '@/ui/pvl/text/PVLLabelOverlay';
import { useIsTextLarge } from '@/ui/shared/text/useTextGrowth';
import { dayPerWeek } from '../calendar/calendarMonths';
import { TagList } from '../screenPieces';

type PackProps = { workoutPackData: WorkoutPack };

/** Everything above a pack's weeks. */
export const WorkoutPackHeaderBlock = ({ workoutPackData }: PackProps) => (
  <>
    <WorkoutPackPictureTitle workoutPackData={workoutPackData} />
    <WorkoutPackHeader workoutPackData={workoutPackData} />
  </>
);

/**
 * A file name that is empty or missing becomes null before the path is built, so getURLPicturePath
 * is given a single form of "no picture". The placeholder goes along as the fallback element.
 */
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

/** How long a pack lasts, how hard it is and how much of a week it takes. */
function WorkoutPackBoard({ workoutData }: { workoutData: WorkoutPack }) {
  const { localText } = useTranslation('WorkoutPackBoard');
  const { TrainingDifficultyMap } = useTrainingData();
  const isTextLarge = useIsTextLarge();
  const { weekDuration, difficulty, activeDayCount } = workoutData;
  // Kept in a variable because the box has two possible places below. A null difficulty is looked
  // up as 0, and the missingDifficulty text stands in when the map has no named entry for the
  // number.
  const difficultyBox = (
    <PVLTagLabelBox
      icon="stairs"
      label={localText.difficultyLabel}
      texts={TrainingDifficultyMap[difficulty ?? 0]?.name ?? localText.missingDifficulty}
    />
  );
  // With large text the difficulty box leaves the duration's row for one of its own, so the two do
  // not share a line's width. The two isTextLarge conditions must stay opposites, or the box would
  // show twice or not at all. Rest days are dayPerWeek less activeDayCount, but at least 0: if
  // dayPerWeek is 7, then 3 active days leave 4, and 8 would give 0 instead of -1.
  return (
    <View style={styles.board}>
      <View style={styles.row}>
        <PVLTagLabelBox
          icon="timelapse"
          label={localText.durationLabel}
          texts={fillPluralRules(localText.durationValue, weekDuration)}
        />
        {!isTextLarge && difficultyBox}
      </View>
      {isTextLarge && <View style={styles.row}>{difficultyBox}</View>}
      <View style={styles.row}>
        <PVLTagLabelBox
          label={localText.intensityLabel}
          texts={[
            fillPluralRules(localText.intensityActive, activeDayCount),
            fillPluralRules(localText.intensityRest, Math.max(0, dayPerWeek - activeDayCount)),
          ]}
        >
          <PVLIntensityBar
            value={activeDayCount}
            total={dayPerWeek}
            shadeStart="training.weekGradient1"
            shadeEnd="training.weekGradient2"
            themeShade="s2"
            style={styles.bar}
            itemStyle={styles.segment}
          />
        </PVLTagLabelBox>
      </View>
    </View>
  );
}

/**
 * In overPicture, flex-end acts down the column and flex-start across it, which puts the premium
 * label in the bottom corner at the start side.
 */
const styles = StyleSheet.create({
  picture: { height: 264 },
  placeHolder: { flex: 1, borderRadius: 0 },
  overPicture: { alignItems: 'flex-start', justifyContent: 'flex-end', padding: 16 },
  column: { gap: 12, paddingHorizontal: 16, paddingTop: 16 },
  board: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  bar: { gap: 2, padding: 2, borderRadius: 4 },
  segment: { height: 4, borderRadius: 2 },
});
