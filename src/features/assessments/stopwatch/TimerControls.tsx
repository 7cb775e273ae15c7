/*
 * Draws the two buttons of the stopwatch and leaves all state to its parent. The left one records
 * a lap while time runs and resets otherwise; the right one starts or pauses.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLButtonBlock } from '@/ui/nvl/buttons/NVLButtonBlock';

type TimerControlsProps = {
  /**
   * False only before the first start or after a reset; the left button is then disabled.
   */
  isStarted: boolean;
  isRunning: boolean;
  /** Also pauses. */
  onStart: () => void;
  /**
   * Out of reach while time runs, since the same button then records laps.
   */
  onReset: () => void;
  onLap: () => void;
};

export function TimerControls({
  isStarted,
  isRunning,
  onStart,
  onReset,
  onLap,
}: TimerControlsProps) {
  const { localText } = useTranslation('TimerControls');
  // Both buttons take `flex: 1`, so they share the bar equally.
  const look = { style: styles.button, textStyle: styles.title };
  return (
    <View style={styles.bar}>
      <NVLButtonBlock
        {...look}
        title={isRunning ? localText.lap : localText.reset}
        iconProps={{ name: isRunning ? 'shape-circle-plus' : 'stop-circle', size: 32 }}
        themeShadeAlt="c2"
        isDisabled={!isStarted}
        onPress={isRunning ? onLap : onReset}
      />
      <NVLButtonBlock
        {...look}
        title={isRunning ? localText.pause : localText.start}
        iconProps={{ name: isRunning ? 'pause-circle' : 'play-circle', size: 32 }}
        themeShade={isRunning ? 'c2' : 'c1'}
        onPress={onStart}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 16 },
  button: { flex: 1, paddingVertical: 14 },
  title: { fontSize: 14, fontWeight: '600' },
});
