/*
 * Draws the number of a set in a small coloured pill, or a spinner in its place while loading.
 */
import { StyleSheet } from 'react-native';
import { LittleProgress } from '@/ui/pvl/progress/PVLProgress';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type ExerciseSeriesBulletProps = { index: number; isDone?: boolean; isLoading?: boolean };

/**
 * Exported so that lists can size their icon bullet and place the connecting line to match.
 */
export const seriesBulletSize = 24;

/** The round number of a set. */
export function ExerciseSeriesBullet({
  index,
  isDone = false,
  isLoading = false,
}: ExerciseSeriesBulletProps) {
  // Surface, number and spinner take the same shade, so they change together when the set is done.
  const shade = isDone ? 'training.seriesDone' : 'sc2';
  return (
    <PVLViewSurface themeShade={shade} style={styles.bullet}>
      {isLoading ? (
        <LittleProgress size="small" themeShade={shade} shade="on" />
      ) : (
        <PVLLabel tag="s1" themeShade={shade} odd={isDone ? 't1' : 't2'}>
          {index + 1}
        </PVLLabel>
      )}
    </PVLViewSurface>
  );
}

/**
 * Minimum sizes let the pill widen for a long number. The index counts from 0, so index 9 shows
 * 10.
 */
const styles = StyleSheet.create({
  bullet: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: seriesBulletSize,
    minHeight: seriesBulletSize,
    paddingHorizontal: 2,
    borderRadius: seriesBulletSize,
  },
});
