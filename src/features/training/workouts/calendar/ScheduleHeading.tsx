import { StyleSheet, View } from 'react-native';
import { fillPluralRules, type PluralForms } from '@/localization/formats';
import { fillString } from '@/localization/textFunctions';
import type { WorkoutPack } from '@/stores/workout-pack/workoutPackApi';
import { PVLTagLabelBox } from '@/ui/pvl/badges/PVLTagLabelBox';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { WorkoutPackLineSmall } from '../packs/WorkoutPackLineSmall';

type ScheduleHeadingProps = {
  texts: {
    title: string;
    durationLabel: string;
    durationValue: PluralForms;
    recurrenceLabel: string;
    recurrenceValue: string;
  };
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

const styles = StyleSheet.create({ column: { gap: 16 }, row: { flexDirection: 'row', gap: 8 } });
