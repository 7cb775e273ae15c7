/*
 * Checks which opener a link is handed to, and what the member and the crash trail are told when
 * it cannot be opened. Both openers are mocks that succeed until a test changes their outcome. The
 * timers are fake, so time passes only where a test advances it.
 */
import { toasts } from '@test/toasts';
import { beforeEach, expect, test, vi } from 'vitest';
import { setCurrentLocale } from '@/localization/LocalizationProvider';
import { crashTrail } from '@/platform/crashTrail';
import * as inAppBrowser from '@/platform/inAppBrowser';
import * as links from '@/platform/links';
import { openURL } from './openURL';

vi.mock('@/platform/inAppBrowser', () => ({ openInAppBrowser: vi.fn() }));
vi.mock('@/platform/links', () => ({ openLink: vi.fn() }));

const openInAppBrowser = vi.mocked(inAppBrowser.openInAppBrowser);
const openLink = vi.mocked(links.openLink);

beforeEach(async () => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockReturnValue();
  openInAppBrowser.mockReset().mockResolvedValue();
  openLink.mockReset().mockResolvedValue(true);
  await setCurrentLocale('en-GB');
});

test('a web page opens within the app, or in the browser where that fails', async () => {
  await openURL('HTTPS://club.test');
  expect(openInAppBrowser).toHaveBeenCalledWith('HTTPS://club.test', expect.stringMatching(/^#/));
  expect(openLink).not.toHaveBeenCalled();
  openInAppBrowser.mockRejectedValue(new Error('No browser'));
  await openURL('https://club.test');
  expect(openLink).toHaveBeenCalledWith('https://club.test');
  expect(toasts()).toEqual([]);
});

// In the rows with no attempts openLink would not fail, so the toast must come from the checks
// before it. The fourth address loses its control character, blank and tab before it is compared
// with javascript:.
test.each([
  ['tel:0600000000', false, 1],
  ['fitapp://start', new Error('Refused'), 1],
  ['javascript:alert(1)', true, 0],
  ['\u0001 java\tscript:alert(1)', true, 0],
  ['Data:text/html,<script>', true, 0],
  [undefined, true, 0],
])('the member is told that %j cannot be opened', async (url, outcome, attempts) => {
  if (outcome instanceof Error) openLink.mockRejectedValue(outcome);
  else openLink.mockResolvedValue(outcome);
  const opening = openURL(url);
  await vi.advanceTimersByTimeAsync(0);
  expect(toasts()).toEqual(['Can’t open the link']);
  expect(openLink).toHaveBeenCalledTimes(attempts);
  // openURL awaits its toast, so with fake timers the time has to move on before its promise is
  // awaited.
  await vi.advanceTimersByTimeAsync(10_000);
  await opening;
});

test('the trail of a crash names the link that failed, not the member in it', async () => {
  // It resolves with false because only that path leaves the breadcrumb; a rejection goes to
  // notifyError.
  openLink.mockResolvedValue(false);
  void openURL('fitapp://start?member=lea&proof=5d41402a');
  await vi.advanceTimersByTimeAsync(0);
  expect(crashTrail.breadcrumbs.at(-1)?.metadata).toEqual({ url: 'fitapp://start' });
});
