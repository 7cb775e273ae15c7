/*
 * Runs the browser's `openLink` on fake time, with a location whose `href` setter records what is
 * launched.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { openLink } from './links.web';

test('a double press on a phone number starts one call, and a later press another', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const launch = vi.fn();
  vi.stubGlobal('location', Object.defineProperty({}, 'href', { set: launch }));

  await openLink('tel:111');
  await openLink('tel:111');
  // Exactly 1000 ms is enough, because the limit is compared with `<`.
  vi.advanceTimersByTime(1000);
  await openLink('tel:222');
  expect(launch.mock.calls).toEqual([['tel:111'], ['tel:222']]);
});
