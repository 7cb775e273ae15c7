/*
 * Draws the elapsed time, which it works out anew from the device's clock at each frame instead of
 * counting up. A late or skipped frame therefore costs no accuracy.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { elapsedTime, formatDuration, isRunning, maxValue, type TimeStamp } from './stopwatch';

/** The big digits. They alone render at each frame, and only while their screen is shown. */
export function TimerCore({ timeStamp }: { timeStamp: TimeStamp }) {
  const isFocused = useIsFocused();
  const [duration, setDuration] = useState(() => elapsedTime(timeStamp, Date.now()));

  useEffect(() => {
    // Losing focus runs the cleanup below, and this line keeps a new loop from starting. Regaining
    // focus draws at once.
    if (!isFocused) return;
    let isCurrent = true;
    const draw = () => {
      const elapsed = elapsedTime(timeStamp, Date.now());
      // Stops the loop for good, either after cleanup or at 100 hours.
      if (!isCurrent || elapsed >= maxValue) return;
      // A paused or idle stopwatch is drawn once and asks for no more frames.
      if (isRunning(timeStamp)) requestAnimationFrame(draw);
      setDuration(elapsed);
    };
    draw();
    return () => {
      isCurrent = false;
    };
  }, [timeStamp, isFocused]);

  const [whole, fraction] = formatDuration(duration);
  return (
    <NVLLabel
      role="timer"
      allowFontScaling={false}
      adjustsFontSizeToFit
      numberOfLines={1}
      style={styles.whole}
    >
      {whole}
      <NVLLabel allowFontScaling={false} style={styles.fraction}>
        {fraction}
      </NVLLabel>
    </NVLLabel>
  );
}

const fontFamily = foundFontFamily({ fontFamilyGroup: 'FragmentMono' });

const styles = StyleSheet.create({
  whole: { flexShrink: 0, marginVertical: 16, fontFamily, fontSize: 66 },
  fraction: { fontFamily, fontSize: 36, color: '#7e7e7e' },
});
