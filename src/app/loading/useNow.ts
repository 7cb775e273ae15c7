import { useEffect, useState } from 'react';
import { followAppState } from '@/platform/appState';

/**
 * The time in ms, renewed at every full step of the clock. Pass it to whatever depends on the
 * time: the compiler keeps the result of a call as long as its arguments stay the same.
 */
export function useNow(stepInMs: number): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const schedule = () => {
      timer = setTimeout(tick, stepInMs - (Date.now() % stepInMs));
    };
    const tick = () => {
      clearTimeout(timer);
      setNow(Date.now());
      schedule();
    };
    schedule();
    // Timers stand still while the app is in the background.
    const unsubscribe = followAppState((isActive) => isActive && tick());
    return () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }, [stepInMs]);
  return now;
}
