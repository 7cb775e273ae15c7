/*
 * Shows the position of a series on a circle that turns green when done. Indexes count from 0, so
 * index 0 reads 1.
 */
import { StyleSheet } from 'react-native';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { DoneCircle, toneOnCircle } from './DoneCircle';

export function WorkoutPerformSeriesBullet({ index, isDone }: { index: number; isDone: boolean }) {
  return (
    <DoneCircle isDone={isDone} style={styles.bullet}>
      <PVLLabel tag="s1" {...toneOnCircle(isDone)}>
        {index + 1}
      </PVLLabel>
    </DoneCircle>
  );
}

/**
 * A minimum width lets longer numbers widen the bullet.
 */
const styles = StyleSheet.create({
  bullet: { minWidth: 24, minHeight: 24, paddingHorizontal: 4, marginRight: 8 },
});
