/*
 * Displays a time that stands still or runs, depending on which ends of the span are known.
 * `ChronometerCore` shows a fixed time itself and leaves a running one to `RunningTime`, which
 * ticks and reports back when a countdown is over.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useNow } from '@/app/loading/useNow';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { computeDisplayTime } from './countdown';

type ChronometerCoreProps = {
  startTimeStamp?: number;
  endTimeStamp?: number;
  themeShade?: PVLShade;
  maxFontSizeMultiplier?: number;
  onCountdownFinished?: () => void;
};

const refreshTime = 200;

/** The time from a start to an end. Without the end it counts up, without the start down. */
export function ChronometerCore({ onCountdownFinished, ...span }: ChronometerCoreProps) {
  const { startTimeStamp: start, endTimeStamp: end, ...look } = span;
  const [passedEnd, setPassedEnd] = useState<number>();
  const finish = () => {
    // Remembers which end has passed, not merely that one has, so a new `endTimeStamp` starts a
    // new countdown.
    setPassedEnd(end);
    onCountdownFinished?.();
  };

  if (start === undefined && end === undefined) return null;
  // Both ends give a fixed span: 1000 to 61000 is 60000 ms. A passed countdown has no start and
  // gives 0, with no more ticks.
  if (end !== undefined && (start !== undefined || end === passedEnd)) {
    return <Time text={computeDisplayTime(end - (start ?? end))} {...look} />;
  }
  return <RunningTime key={end} {...span} onCountdownFinished={finish} />;
}

function RunningTime({
  startTimeStamp = 0,
  endTimeStamp,
  onCountdownFinished,
  ...look
}: ChronometerCoreProps) {
  const now = useNow(refreshTime);
  const isOver = endTimeStamp !== undefined && endTimeStamp < now;
  // Calls the latest callback without making it a dependency, so a new function does not report
  // the same end again.
  const finish = useEffectEvent(() => onCountdownFinished?.());
  useEffect(() => {
    if (isOver) finish();
  }, [isOver]);

  // The current millisecond has begun: a countdown never opens on a second more than it has.
  const duration = endTimeStamp === undefined ? now - startTimeStamp : endTimeStamp - now - 1;
  return <Time text={computeDisplayTime(duration)} {...look} />;
}

type TimeProps = Pick<ChronometerCoreProps, 'themeShade' | 'maxFontSizeMultiplier'>;

const Time = ({ text, ...look }: TimeProps & { text: string }) => (
  <PVLLabel role="timer" tag="h5Mono" {...look} style={styles.time}>
    {text}
  </PVLLabel>
);

const styles = StyleSheet.create({ time: { flexShrink: 0 } });
