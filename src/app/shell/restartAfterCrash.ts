import { keyValueStore } from '@/platform/keyValueStore';
import { restartApp } from '@/platform/restart';

const storedTimes = 'vl-crash-restarts';
const mostRestarts = 3;
const shortTimeInMs = 60_000;

/** The times of the restarts that count: an error at every start must not reload for ever. */
export const recentRestarts = (stored: string | null, now: number): number[] =>
  (stored ?? '')
    .split(',')
    .map(Number)
    .filter((time) => time > now - shortTimeInMs && time <= now);

/** What follows an error that no screen survives. */
export async function restartAfterCrash(): Promise<void> {
  const now = Date.now();
  const restarts = recentRestarts(await keyValueStore.get(storedTimes).catch(() => null), now);
  if (restarts.length >= mostRestarts) return;
  await keyValueStore.set(storedTimes, [...restarts, now].join()).catch(() => {});
  restartApp();
}
