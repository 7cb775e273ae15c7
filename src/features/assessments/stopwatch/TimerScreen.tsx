/*
 * Runs a stopwatch that survives leaving the app. The stored record is loaded and checked first,
 * then becomes the state from which the digits, laps and buttons are drawn. Each press builds a
 * whole new record, which goes to the state and to storage together. Since the record holds
 * moments and not a running count, no timer has to write to it: a stopwatch stored while running
 * has also counted the time in between when it is opened again.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { initStorageManager } from '@/app/StorageManager';
import { useTranslation } from '@/localization/LocalizationProvider';
import { padLeft } from '@/localization/textFunctions';
import { NVLButtonBlock } from '@/ui/nvl/buttons/NVLButtonBlock';
import { NVLMediumProgress } from '@/ui/nvl/progress/NVLProgress';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLLabel, type NVLLabelStyle } from '@/ui/nvl/text/NVLLabel';
import { ScreenFoot } from '@/ui/shared/toast/ScreenFoot';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import {
  elapsedTime,
  formatDuration,
  idleTimer,
  isRunning,
  isStarted,
  maxValue,
  readTimerData,
  type TimerData,
  type TimeStamp,
  toggled,
} from './stopwatch';

const storage = initStorageManager();

function Stopwatch({ initial }: { initial: TimerData }) {
  // `initial` counts at the first render only; a later value would be ignored.
  const [{ timeStamp, laps }, setTimer] = useState(initial);
  // Every change must go through here. Setting the state alone would bring back the older record
  // at the next opening.
  const save = (timer: TimerData) => {
    setTimer(timer);
    storage.setTimerData(timer);
  };
  // Each handler replaces one half of the record and carries the other over: clearing laps leaves
  // the time running, and pausing keeps the laps. Only a reset drops both. A new lap goes in
  // front, as the list expects the newest first. `Date.now()` is read at the press, so the time is
  // exact even though this component does not render at each frame.
  return (
    <>
      <TimerCore timeStamp={timeStamp} />
      <TimerLaps laps={laps} onClear={() => save({ timeStamp, laps: [] })} />
      <TimerControls
        isStarted={isStarted(timeStamp)}
        isRunning={isRunning(timeStamp)}
        onStart={() => save({ timeStamp: toggled(timeStamp, Date.now()), laps })}
        onLap={() => save({ timeStamp, laps: [elapsedTime(timeStamp, Date.now()), ...laps] })}
        onReset={() => save(idleTimer)}
      />
    </>
  );
}

export function TimerScreen() {
  const { value: stored, isLoading } = useLoad(() => storage.getTimerData(), []);
  // The stopwatch mounts only once loading has ended, because it takes its starting state just
  // once. With nothing usable stored, it opens idle.
  return (
    <NVLScreen style={styles.screen}>
      {isLoading ? <NVLMediumProgress /> : <Stopwatch initial={readTimerData(stored)} />}
    </NVLScreen>
  );
}

/** The big digits. They alone render at each frame, and only while their screen is shown. */
export function TimerCore({ timeStamp }: { timeStamp: TimeStamp }) {
  const isFocused = useIsFocused();
  // The first render already shows the right time, before the effect has run. The function form
  // reads the clock on mount only.
  const [duration, setDuration] = useState(() => elapsedTime(timeStamp, Date.now()));

  useEffect(() => {
    if (!isFocused) return;
    // Belongs to one run of the effect. A frame already requested when the run ends finds it
    // false, and neither draws nor asks for another.
    let isCurrent = true;
    const draw = () => {
      const elapsed = elapsedTime(timeStamp, Date.now());
      // At 360000000 ms and beyond the state is left alone, so the digits keep what they last
      // showed.
      if (!isCurrent || elapsed >= maxValue) return;
      // `timeStamp` is fixed for this run. A press brings a new one, which ends this loop and
      // starts another.
      if (isRunning(timeStamp)) requestAnimationFrame(draw);
      setDuration(elapsed);
    };
    // The direct call matters after a pause or a reset: it draws the final time, or zero, without
    // a loop.
    draw();
    return () => {
      isCurrent = false;
    };
  }, [timeStamp, isFocused]);

  // The fraction is an empty string from the first hour on, which leaves only the large digits.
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

/**
 * `styles` reads this as the module loads, so it has to be defined above it.
 */
const fontFamily = foundFontFamily({ fontFamilyGroup: 'FragmentMono' });

type TimerControlsProps = {
  isStarted: boolean;
  /**
   * Chooses the action of both buttons. It should be true only together with `isStarted`, or the
   * lap button is disabled.
   */
  isRunning: boolean;
  /** Also pauses. */
  onStart: () => void;
  onReset: () => void;
  /**
   * Called only while time runs.
   */
  onLap: () => void;
};

/**
 * Three states come out of the two flags: idle, with reset disabled; running, with lap and pause;
 * and paused, with reset and start, which then resumes.
 */
export function TimerControls({
  isStarted,
  isRunning,
  onStart,
  onReset,
  onLap,
}: TimerControlsProps) {
  const { localText } = useTranslation('TimerControls');
  const look = { style: styles.button, textStyle: styles.title };
  return (
    <ScreenFoot style={styles.bar}>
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
    </ScreenFoot>
  );
}

/** Any larger, and a lap's row breaks its times in two. */
const maxDigitScale = 1.3;

/**
 * Serves both times in a row, the total in faint digits and the lap's own in full.
 */
const DurationDisplay = ({ duration, style }: { duration: number; style?: NVLLabelStyle }) => (
  <NVLLabel
    themeShade="surface"
    maxFontSizeMultiplier={maxDigitScale}
    style={[styles.digits, style]}
  >
    {formatDuration(duration).join('')}
  </NVLLabel>
);

/** `laps` are times since the start, newest first. */
export function TimerLaps({ laps, onClear }: { laps: number[]; onClear: () => void }) {
  const { localText } = useTranslation('TimerLaps');
  // Row numbers count down from the length, so they double as keys that stay with a lap when a
  // newer one arrives. The second time in a row is the difference from the older lap below it, or
  // from 0 for the first: totals of 12000 and 7000 show laps of 5000 and 7000.
  return (
    <NVLViewSurface style={styles.panel}>
      <View style={styles.header}>
        <NVLLabel themeShade="surface" headingLevel={2} style={styles.lapsTitle}>
          {localText.laps}
        </NVLLabel>
        <Touchable disabled={laps.length === 0} onPress={onClear} style={styles.clear}>
          <NVLLabel
            themeShade="surface"
            themeShadeAlt="c5"
            style={[styles.clearText, laps.length === 0 && styles.faint]}
          >
            {localText.clear}
          </NVLLabel>
        </Touchable>
      </View>
      <FlatList
        data={laps}
        keyExtractor={(_, index) => String(laps.length - index)}
        renderItem={({ item, index }) => (
          <View accessible style={styles.row}>
            <NVLLabel
              themeShade="surface"
              maxFontSizeMultiplier={maxDigitScale}
              style={styles.digits}
            >
              {padLeft('0', laps.length - index, 2)}
            </NVLLabel>
            <DurationDisplay duration={item} style={styles.faint} />
            <DurationDisplay duration={item - (laps[index + 1] ?? 0)} />
          </View>
        )}
      />
    </NVLViewSurface>
  );
}

const styles = StyleSheet.create({
  screen: { gap: 16, paddingTop: 16, paddingHorizontal: 16 },
  whole: { flexShrink: 0, marginVertical: 16, fontFamily, fontSize: 66 },
  fraction: { fontFamily, fontSize: 36, color: '#7e7e7e' },
  bar: { flexDirection: 'row', gap: 16, paddingBottom: 16 },
  button: { flex: 1, paddingVertical: 14 },
  title: { fontSize: 14, fontWeight: '600' },
  panel: { flex: 1, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  lapsTitle: { marginLeft: 16, fontWeight: '700', textTransform: 'uppercase' },
  clear: { justifyContent: 'center', minHeight: 52, paddingHorizontal: 16 },
  clearText: { fontSize: 14, fontWeight: '700' },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  digits: { fontFamily },
  faint: { opacity: 0.5 },
});
