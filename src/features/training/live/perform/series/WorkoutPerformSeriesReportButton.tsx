/*
 * Shows the tick of a series as a checkbox whose state comes entirely from its props. While a
 * request runs it swaps the check for a spinner and takes no press, so the same tick is not sent
 * twice. The circle keeps the last accepted state meanwhile.
 */
import { StyleSheet } from 'react-native';
import { LittleProgress } from '@/ui/pvl/progress/LittleProgress';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { DoneCircle, toneOnCircle } from './DoneCircle';

type ButtonProps = { isDone: boolean; isLoading: boolean; onPress(): void; 'aria-label': string };

export function WorkoutPerformSeriesReportButton({
  isDone,
  isLoading,
  onPress,
  'aria-label': label,
}: ButtonProps) {
  // Spinner and check share this tone, so both suit the circle behind them.
  const tone = toneOnCircle(isDone);
  return (
    <Touchable
      role="checkbox"
      aria-label={label}
      aria-checked={isDone}
      aria-busy={isLoading}
      disabled={isLoading}
      onPress={() => onPress()}
      style={styles.button}
    >
      <DoneCircle isDone={isDone} style={styles.circle}>
        {isLoading ? (
          <LittleProgress {...tone} shade="on" />
        ) : (
          <PVLIcon name="check" size={16} {...tone} />
        )}
      </DoneCircle>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 12 },
  circle: { width: 32, height: 32 },
});
