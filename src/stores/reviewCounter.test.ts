/*
 * Checks when the review prompt appears and that counts made together are not lost. The clock is
 * fixed, the platform's prompt is replaced by a mock whose calls are counted, and the scores go
 * through the storage manager.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { initStorageManager } from '@/app/StorageManager';
import { requestStoreReview } from '@/platform/storeReview';
import { createReviewCounter } from './reviewCounter';

vi.mock('@/platform/storeReview', () => ({ requestStoreReview: vi.fn(async () => {}) }));

const storage = initStorageManager();
const inMay = (...days: number[]) => days.map((day) => `2030-05-${String(day).padStart(2, '0')}`);

beforeEach(() => {
  vi.mocked(requestStoreReview).mockClear();
  // Makes 20 May the day that a launch adds. The seven-day period then begins on 13 May at 12:00
  // UTC.
  vi.setSystemTime('2030-05-20T12:00:00Z');
});
afterEach(() => void vi.useRealTimers());

// With bookings, both numbers must exceed 5: five stored days and today make 6, but a stored 20
// May is not added again. Without them, three days within the period are enough: 14, 19 and 20
// May. In the last row 13 May counts from midnight, before the period begins, which leaves two.
test.each([
  [false, inMay(1, 2, 3, 4, 5), 6, true],
  [false, inMay(1, 2, 3, 4, 5), 5, false],
  [false, inMay(1, 2, 3, 4, 20), 9, false],
  [true, inMay(14, 19), 0, true],
  [true, inMay(1, 2, 3, 4, 13, 19), 9, false],
])(
  'bookings skipped: %s, days %j and %i bookings ask: %s',
  async (skips, launch, booking, asks) => {
    await storage.setReviewScore({ launch, booking });
    await createReviewCounter(() => skips).updateLaunchCount();
    expect(requestStoreReview).toHaveBeenCalledTimes(Number(asks));
    // Asking empties the stored days, so the count starts afresh.
    expect((await storage.getReviewScore()).launch.length === 0).toBe(asks);
  },
);

test('counts made at the same moment all last, each day once', async () => {
  const { updateBookingCount, updateLaunchCount } = createReviewCounter(() => false);
  // Started without waiting for one another. If they did not run in turn, both bookings could read
  // the same score and one would be lost.
  await Promise.all([
    updateLaunchCount(),
    updateBookingCount(),
    updateLaunchCount(),
    updateBookingCount(),
  ]);
  expect(await storage.getReviewScore()).toEqual({ launch: inMay(20), booking: 2 });
});
