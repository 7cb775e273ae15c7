import { onTestFinished } from 'vitest';
import { cdp } from 'vitest/browser';

const setTimeZone = async (timezoneId: string) =>
  void (await cdp().send('Emulation.setTimezoneOverride', { timezoneId }));

/** For the rest of the test. Only the browser can: Node's worker threads ignore a change of `TZ`. */
export async function inTimeZone(timezoneId: string): Promise<void> {
  onTestFinished(() => setTimeZone(''));
  await setTimeZone(timezoneId);
}
