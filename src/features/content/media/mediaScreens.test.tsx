/*
 * Opens the player, image and embedded video screens inside a signed-in app and checks what they
 * ask of the platform layer. Mocks take the device's place: followDeviceOrientation keeps the
 * callback that a screen passes to it, hold calls that callback with a position, and locked reads
 * the orientation asked for last. Turning the device this way leaves the window's own size alone,
 * so a test that needs a wide window has to resize it.
 */
import { openSignedIn } from '@test/renderSignedIn';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { followDeviceOrientation } from '@/platform/deviceOrientation';
import type { DeviceOrientation } from '@/platform/heldOrientation';
import { lockOrientation } from '@/platform/orientation';
import { setStatusBarHidden } from '@/platform/systemBars';

// The inner empty function takes the place of the unsubscribe function, which
// useFollowedOrientation returns from its effect as the cleanup.
vi.mock('@/platform/deviceOrientation', () => ({ followDeviceOrientation: vi.fn(() => () => {}) }));
vi.mock('@/platform/WebPage', () => ({ WebPage: ({ url }: { url: string }) => <p>{url}</p> }));
vi.mock('@/platform/orientation', () => ({ lockOrientation: vi.fn() }));
vi.mock('@/platform/systemBars', async (original) => ({
  ...(await original<object>()),
  setStatusBarHidden: vi.fn(),
}));

// Forgets the calls but keeps the mock's implementation, so hold cannot reach a callback left by
// an earlier test's screen.
beforeEach(() => void vi.mocked(followDeviceOrientation).mockClear());

async function hold(held: DeviceOrientation): Promise<void> {
  const { mock } = vi.mocked(followDeviceOrientation);
  // Screens subscribe in an effect, so the callback may not exist yet when hold is called.
  await waitFor(() => expect(mock.lastCall).toBeDefined());
  act(() => mock.lastCall?.[0](held));
}
const locked = () => vi.mocked(lockOrientation).mock.lastCall?.[0];
/** The player gets its address from an effect. */
const findVideo = () =>
  waitFor(() => {
    const video = document.querySelector<HTMLVideoElement>('video[src]');
    if (!video) throw new Error('No video is playing');
    return video;
  });

test('leaving a player stops it at once, and gives back portrait and the status bar', async () => {
  const provider = { name: 'funxtion', type: 'exercise', id: 'squat' };
  await openSignedIn(['IntegratedVideoPlayerScreen', { provider }]);
  const video = await findVideo();
  expect(video.src).toMatch(/workout\.mp4$/);

  fireEvent.click(screen.getByRole('button', { name: 'Full screen' }));
  await hold('PORTRAIT-UPSIDEDOWN');
  expect(locked()).toBe('landscape');
  expect(setStatusBarHidden).toHaveBeenLastCalledWith(true);
  // The same element must survive full screen, since a newly mounted one would start the video
  // over.
  expect(document.querySelector('video')).toBe(video);

  // The window has stayed upright, as a browser's does.
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  // Checked without waiting: the element has to be detached, emptied of its source and locked to
  // portrait by the time the click returns.
  expect([video.isConnected, video.src, locked()]).toEqual([false, '', 'portrait']);
  expect(setStatusBarHidden).toHaveBeenLastCalledWith(false);
});

test('the live player asks for the stream and plays it when its address has come', async () => {
  const { sent } = await openSignedIn([
    'IntegratedVideoPlayerScreen',
    { provider: { name: 'live' } },
  ]);
  await findVideo();
  expect(sent.some((request) => request.startsWith('GET liveLink/'))).toBe(true);
});

test('the viewer turns with the device, and closes in portrait', async () => {
  await openSignedIn(['ImageViewerScreen', { imageSource: { uri: 'data:,' } }]);
  await hold('LANDSCAPE-RIGHT');
  expect(locked()).toBe('landscape');
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(locked()).toBe('portrait'));
});

test('a short link plays in its host’s player, and follows the device into landscape', async () => {
  await openSignedIn(['EmbedVideoPlayerScreen', { url: 'https://youtu.be/abc' }]);
  // The mocked WebPage prints its address as text, which is how the test sees that youtu.be/abc
  // became a path with /embed/abc/.
  await screen.findByText(/\/embed\/abc\//);
  screen.getByRole('button', { name: 'Open in browser' });
  await hold('LANDSCAPE-LEFT');
  expect(locked()).toBe('landscape');
  // Registered before the resize, so the upright window comes back even when the last expectation
  // fails.
  onTestFinished(() => page.viewport(412, 860));
  await page.viewport(860, 412);
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Open in browser' })).toBeNull());
});
