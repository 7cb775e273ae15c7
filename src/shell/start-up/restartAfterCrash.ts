import { keyValueStore } from '@/platform/keyValueStore';
import { restartApp } from '@/platform/restart';

const storedTimes = 'vl-crash-restarts';
const mostRestarts = 3;
const shortTimeInMs = 60_000;

/**
 * Restarts the app after an error that no screen survives. Resolves with false if that would
 * go on for ever: the error has come back with each of the latest starts.
 */
export async function restartAfterCrash(): Promise<boolean> {
  const now = Date.now();
  const isRecent = (time: number) => time > now - shortTimeInMs && time <= now;
  try {
    const times = (await keyValueStore.get(storedTimes))?.split(',').map(Number) ?? [];
    const recentTimes = times.filter(isRecent);
    if (recentTimes.length >= mostRestarts) return false;
    await keyValueStore.set(storedTimes, [...recentTimes, now].join());
  } catch {
    return false; // Restarts that cannot be counted might never end.
  }
  restartApp();
  return true;
}
