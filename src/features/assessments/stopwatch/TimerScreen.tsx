import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { initStorageManager } from '@/app/storage/StorageManager';
import { MediumProgress } from '@/ui/nvl/progress/MediumProgress';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import {
  elapsedTime,
  idleTimer,
  isRunning,
  isStarted,
  readTimerData,
  type TimerData,
  toggled,
} from './stopwatch';
import { TimerControls } from './TimerControls';
import { TimerCore } from './TimerCore';
import { TimerLaps } from './TimerLaps';

const storage = initStorageManager();

function Stopwatch({ initial }: { initial: TimerData }) {
  const [{ timeStamp, laps }, setTimer] = useState(initial);
  const save = (timer: TimerData) => {
    setTimer(timer);
    storage.setTimerData(timer);
  };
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
  return (
    <NVLScreen style={styles.screen}>
      {isLoading ? <MediumProgress /> : <Stopwatch initial={readTimerData(stored)} />}
    </NVLScreen>
  );
}

const styles = StyleSheet.create({ screen: { gap: 16, padding: 16 } });
