/*
 * Runs the share screen in a browser as a signed-in member, with the picture picker, the capture
 * and the share sheet mocked. The tests follow a member's steps: choosing a background, a position
 * and a main stat, then sharing, with success and with failure. Those about long texts measure the
 * laid out elements, which needs real layout.
 */
import { expectToast } from '@test/expectToast';
import { press } from '@test/press';
import { openSignedIn } from '@test/renderSignedIn';
import { screen, waitFor, within } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { shareFile } from '@/platform/fileSharing';
import { pickPicture } from '@/platform/picturePicker';

// The picker has no result of its own; a test that opens it must set one first.
vi.mock('@/platform/picturePicker', () => ({ pickPicture: vi.fn() }));
vi.mock('@/platform/fileSharing', () => ({ shareFile: vi.fn() }));
// Android keeps these images where a capture cannot read them, and then refuses the whole picture.
vi.mock('expo-image', () => ({ Image: () => <i data-testid="in graphics memory" /> }));
// The capture fails if the captured view holds an expo-image, so the share tests also prove that
// the picture draws its background in some other way.
vi.mock('@/platform/viewCapture', () => ({
  async captureView(view: HTMLElement) {
    if (within(view).queryAllByTestId('in graphics memory').length > 0)
      throw new Error("Software rendering doesn't support hardware bitmaps");
    return 'capture.png';
  },
}));

/**
 * An inline image, so that no file has to exist.
 */
const photo = "data:image/svg+xml,<svg xmlns='http://www.w3.org/2000/svg'/>";
/**
 * Positions and backgrounds are both radio buttons, so this serves for either by its label.
 */
const choose = async (name: string) => userEvent.click(await screen.findByRole('radio', { name }));

/** The selected one is in brackets. */
const backgrounds = () =>
  within(screen.getByRole('radiogroup', { name: 'Background' }))
    .getAllByRole('radio')
    .map(({ ariaLabel, ariaChecked }) => (ariaChecked === 'true' ? `[${ariaLabel}]` : ariaLabel))
    .join()
    .replaceAll('Background ', '');

test('a picked photo comes first and is selected, and deleting it selects a preset', async () => {
  const { sent } = await openSignedIn([
    'WorkoutShareComposerScreen',
    { isPresetBackground: true, presetImageIndex: 2 },
  ]);
  // The index counts from 0 and the labels from 1, so index 2 selects background 3.
  await waitFor(() => expect(backgrounds()).toBe('1,2,[3]'));

  vi.mocked(pickPicture).mockResolvedValue({ path: photo, mime: 'image/jpeg', src: '' });
  await press('Choose a photo');
  await press('Take a photo');
  await waitFor(() => expect(backgrounds()).toBe('[My photo],1,2,3'));

  // With the photo in front, background 2 stands at index 2. Deleting the photo must select the
  // first preset, not whichever one then has that index.
  await choose('Background 2');
  await press('Choose a photo');
  await press('Delete photo');
  await waitFor(() => expect(backgrounds()).toBe('[1],2,3'));
  // The picked photo stays on the device: no request that mentions a cover may go out.
  expect(sent.filter((request) => request.includes('cover'))).toEqual([]);
});

test('a long name shrinks to fit the centred layout, which follows the main stat', async () => {
  const name = 'A long Sunday morning full of squats';
  await openSignedIn([
    'WorkoutShareComposerScreen',
    { workoutReportData: { id: 'r1', name, blocks: [] } },
  ]);
  await choose('Centre');
  await press(/^Main stat/);
  await press('Total Load');
  await screen.findByRole('button', { name: 'Main stat Total Load' });
  const totals = screen.getAllByText(/^0\s?(reps|s|kg|km)$/).map(({ textContent }) => textContent);
  // The main stat moves to the front and the others keep their order behind it.
  expect(totals.join().replace(/\s/g, '')).toBe('0kg,0reps,0s,0km');

  const line = screen.getByText(name);
  await waitFor(() => {
    const { left, right } = line.getBoundingClientRect();
    expect(left).toBeGreaterThan(16);
    expect(right).toBeLessThan(window.innerWidth - 16);
  });
  // A scroll width above the client width would mean that the text is cut off, even if its box
  // lies within the margins.
  expect(line.scrollWidth).toBeLessThanOrEqual(line.clientWidth);
});

test('large totals shrink to fit their columns of the card', async () => {
  // One series of 1,234,567,890 repetitions at 1000 kg gives a load of 1,234,567,890,000 kg. The
  // duration is missing and reads 0s.
  const format = { repetition: 1_234_567_890, load: 1000 };
  const exercises = [
    { id: 'e', exercise: { id: 'squat' }, exerciseReports: [{ id: 's', format }] },
  ];
  await openSignedIn([
    'WorkoutShareComposerScreen',
    { workoutReportData: { id: 'r1', name: 'Squats', blocks: [{ id: 'b', name: '', exercises }] } },
  ]);
  await choose('Top left');
  const totals = [/^1,234,567,890\s?reps$/, /^0s$/, /^1,234,567,890,000\s?kg$/].map((text) =>
    screen.getByText(text),
  );
  await waitFor(() => {
    // Each total must end before the next one starts, which checks that neighbours do not overlap.
    const [reps, duration, load] = totals.map((total) => total.getBoundingClientRect());
    expect(reps.right).toBeLessThan(duration.left);
    expect(duration.right).toBeLessThan(load.left);
  });
  for (const { scrollWidth, clientWidth } of totals)
    expect(scrollWidth).toBeLessThanOrEqual(clientWidth);
});

test('a picture is shared with its photo', async () => {
  await openSignedIn(['WorkoutShareComposerScreen', { isPresetBackground: true }]);
  await press('Share');
  await waitFor(() => expect(shareFile).toHaveBeenCalledOnce());
});

test('a failed share is logged and told, and the member can share again', async () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  const failure = new Error('Disk full');
  // Clearing drops the call counted by the test before. Then the first share fails and the second
  // succeeds.
  vi.mocked(shareFile).mockClear().mockRejectedValueOnce(failure).mockResolvedValueOnce();
  await openSignedIn(['WorkoutShareComposerScreen', {}]);
  await press('Share');
  await expectToast('An error has occurred');
  await waitFor(() => expect(logged).toHaveBeenCalledWith('Failed to share image:', failure));
  await press('Share');
  // The failed attempt counts too.
  await waitFor(() => expect(shareFile).toHaveBeenCalledTimes(2));
  logged.mockRestore();
});
