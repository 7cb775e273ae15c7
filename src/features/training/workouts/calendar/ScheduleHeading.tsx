/*
 * Shows the title of a schedule, the picture and name of its pack, and two tags for its length and
 * its rhythm. The caller supplies the texts as patterns along with the counts, and the component
 * fills one into the other. It holds no state and loads nothing, so screens with different wording
 * can share it.
 */
import { StyleSheet, View } from 'react-native';
import { getURLPicturePath } from '@/app/media/webAddresses';
import { fillPluralRules, type PluralForms } from '@/localization/formats';
import { fillString } from '@/localization/textFunctions';
import type { WorkoutPack } from '@/stores/training/workoutPackApi';
import { PVLTagLabelBox } from '@/ui/pvl/badges/PVLTagLabel';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type ScheduleHeadingProps = {
  texts: {
    title: string;
    durationLabel: string;
    /**
     * Holds several forms, from which fillPluralRules picks by `weekCount`.
     */
    durationValue: PluralForms;
    recurrenceLabel: string;
    /**
     * A single pattern filled with `dayCount`; unlike the duration it has no plural forms, so its
     * wording must suit any number.
     */
    recurrenceValue: string;
  };
  /**
   * Only these two fields are needed, so any object that has them will do.
   */
  workoutPack: Pick<WorkoutPack, 'name' | 'pictureFileName'>;
  weekCount: number;
  dayCount: number;
};

/** Heads the schedule of a pack, before and after the member has joined it. */
export const ScheduleHeading = ({
  texts,
  workoutPack,
  weekCount,
  dayCount,
}: ScheduleHeadingProps) => (
  <View style={styles.column}>
    <PVLLabel tag="h5" headingLevel={1}>
      {texts.title}
    </PVLLabel>
    <WorkoutPackLineSmall workoutPack={workoutPack} />
    <View style={styles.row}>
      <PVLTagLabelBox
        icon="timelapse"
        label={texts.durationLabel}
        texts={fillPluralRules(texts.durationValue, weekCount)}
      />
      <PVLTagLabelBox
        icon="repeat"
        label={texts.recurrenceLabel}
        texts={fillString(texts.recurrenceValue, dayCount)}
      />
    </View>
  </View>
);

type WorkoutPackLineSmallProps = {
  /** A pack, or a run of one. */
  workoutPack: Pick<WorkoutPack, 'name' | 'pictureFileName'>;
};

/**
 * An empty or absent file name reaches getURLPicturePath as null. The name may take two lines
 * before it is cut.
 */
const WorkoutPackLineSmall = ({ workoutPack }: WorkoutPackLineSmallProps) => (
  <View style={styles.pack}>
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
  column: { gap: 16 },
  row: { flexDirection: 'row', gap: 8 },
  pack: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 48, height: 48, borderRadius: 4 },
});
