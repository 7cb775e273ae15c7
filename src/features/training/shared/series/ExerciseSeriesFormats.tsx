/*
 * Draws the planned sets as a connected list. The first line holds an icon, the number of sets and
 * the rest time between them; below it each set has a bullet and its values. A short vertical
 * separator comes before each set, so the first one ties the list to the summary line and none
 * hangs below the last.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ExerciseContent } from '@/stores/exercise/exerciseApi';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { ExerciseSeriesBullet, seriesBulletSize } from './ExerciseSeriesBullet';
import { SeriesFormat } from './SeriesFormat';
import { TrainingRestTime } from './TrainingRestTime';

/** The numbered list of an exercise's planned sets. */
export function ExerciseSeriesFormats({
  seriesFormats,
  seriesRecoveryTime,
}: Pick<ExerciseContent, 'seriesFormats' | 'seriesRecoveryTime'>) {
  const { localText } = useTranslation('ExerciseSeriesFormats');
  // A missing list and an empty one both draw nothing, not even the rest time.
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

/**
 * The icon bullet takes the size of the numbered ones, and the link starts at 24 / 2 = 12, in line
 * with their centres.
 */
const styles = StyleSheet.create({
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
