/*
 * Shows the plan of an exercise between two separators: a title, the sets and the comment. The
 * outer component decides whether there is anything to show, then passes the sets and their rest
 * time to the list. The list puts a summary line on top and below it one numbered line per set,
 * joined by short vertical strokes. The values of a set are turned into text with the training
 * reference data.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  buildSeriesDisplayValue,
  measureSeparator,
  type SeriesValues,
  useTrainingData,
} from '@/stores/reference/trainingData';
import type { ExerciseContent } from '@/stores/training/exerciseApi';
import { PVLSeparator, PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { ExerciseSeriesBullet, seriesBulletSize } from './ExerciseSeriesBullet';
import { TrainingRestTime } from './TrainingRestTime';

/** What the coach has planned for an exercise, if anything. */
export function ExerciseFormatDetail({ exerciseData }: { exerciseData?: ExerciseContent }) {
  const { localText } = useTranslation('ExerciseFormatDetail');
  // The fallback object lets a missing exercise run into the same empty check as one without a
  // plan.
  const { formatComment, seriesFormats, seriesRecoveryTime } = exerciseData ?? {};
  // A comment or at least one set is enough. A recovery time alone shows nothing, since it belongs
  // to the line that counts the sets.
  if (!formatComment && !seriesFormats?.length) return null;
  return (
    <View style={styles.block}>
      <PVLSeparator />
      <PVLLabel tag="h6">{localText.title}</PVLLabel>
      <ExerciseSeriesFormats
        seriesFormats={seriesFormats}
        seriesRecoveryTime={seriesRecoveryTime}
      />
      <PVLLabel empty odd="t2">
        {formatComment}
      </PVLLabel>
      <PVLSeparator />
    </View>
  );
}

/** The numbered list of an exercise's planned sets. */
function ExerciseSeriesFormats({
  seriesFormats,
  seriesRecoveryTime,
}: Pick<ExerciseContent, 'seriesFormats' | 'seriesRecoveryTime'>) {
  const { localText } = useTranslation('ExerciseSeriesFormats');
  // Needed despite the parent's check, which also lets an exercise through that has a comment but
  // no sets.
  if (!seriesFormats?.length) return null;
  return (
    <View>
      <View style={styles.line}>
        <PVLViewSurface themeShade="sc2" style={styles.bullet}>
          <PVLIcon name="repeat-variant" size={16} themeShade="sc2" odd="t2" />
        </PVLViewSurface>
        <PVLLabel tag="o1" style={styles.count}>
          {fillPluralRules(localText.seriesCount, seriesFormats.length)}
        </PVLLabel>
        <TrainingRestTime type="seriesRecoveryTime" duration={seriesRecoveryTime} />
      </View>
      {seriesFormats.map((seriesFormat, index) => (
        <Fragment key={index}>
          <PVLSeparator type="v" style={styles.link} />
          <View style={styles.line}>
            <ExerciseSeriesBullet index={index} />
            <SeriesFormat seriesFormat={seriesFormat} />
          </View>
        </Fragment>
      ))}
    </View>
  );
}

/** The values of one set on a line. */
function SeriesFormat({ seriesFormat }: { seriesFormat?: SeriesValues | null }) {
  const { localText } = useTranslation('TrainingData');
  const trainingData = useTrainingData();
  // An empty entry draws no text, but its bullet stays, so the numbers of the sets after it do not
  // shift.
  if (!seriesFormat) return null;
  // An empty array joins to an empty string, which is falsy, so a set without values shows the
  // noSeriesFormat text.
  const values = buildSeriesDisplayValue(seriesFormat, trainingData);
  return (
    <PVLLabel tag="c1Mono" odd="t2">
      {values.join(measureSeparator) || localText.noSeriesFormat}
    </PVLLabel>
  );
}

/**
 * The link starts at half the bullet size, 24 / 2 = 12, so the strokes run through the middle of
 * the bullets. The count does not shrink; on a narrow line the rest time gives way instead.
 */
const styles = StyleSheet.create({
  block: { gap: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  bullet: {
    alignItems: 'center',
    justifyContent: 'center',
    width: seriesBulletSize,
    height: seriesBulletSize,
  },
  count: { flexShrink: 0 },
  link: { alignSelf: 'flex-start', height: 12, marginLeft: seriesBulletSize / 2 },
});
