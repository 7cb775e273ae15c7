import { inOrder } from '@/app/loading/inOrder';
import { initStorageManager, type ReviewScore } from '@/app/StorageManager';
import { DateUtils } from '@/localization/DateUtils';
import { requestStoreReview } from '@/platform/storeReview';

const storage = initStorageManager();

const withBookings = { launchLimit: 5, bookingLimit: 5 };
const withoutBookings = { launchLimit: 3, launchPeriod: 7 };

/** A club without classes skips the bookings, and asks those who come often instead. */
function deservesPrompt({ launch, booking }: ReviewScore, skipsBookings: boolean): boolean {
  if (!skipsBookings) {
    return launch.length > withBookings.launchLimit && booking > withBookings.bookingLimit;
  }
  const since = DateUtils.date().subtract(withoutBookings.launchPeriod, 'day').valueOf();
  return launch.filter((day) => Date.parse(day) >= since).length >= withoutBookings.launchLimit;
}

function withLaunch(score: ReviewScore): ReviewScore {
  const today = new Date().toISOString().slice(0, 10);
  return score.launch.includes(today) ? score : { ...score, launch: [...score.launch, today] };
}

const withBooking = (score: ReviewScore): ReviewScore => ({ ...score, booking: score.booking + 1 });

/** Counts launch days and bookings, and asks for a store review when there are enough. */
export function createReviewCounter(skipsBookings: () => boolean) {
  async function update(what: string, count: (score: ReviewScore) => ReviewScore): Promise<void> {
    const stored = await storage.getReviewScore();
    if (!Array.isArray(stored.launch) || typeof stored.booking !== 'number') {
      return console.warn(`Failed to update ${what} count`, new Error('Unreadable score'));
    }
    const score = count(stored);
    if (deservesPrompt(score, skipsBookings())) {
      await storage.setReviewScore({ launch: [], booking: 0 });
      await requestStoreReview();
    } else if (score !== stored) await storage.setReviewScore(score);
  }

  // One after the other, so that neither overwrites what the other has counted.
  return {
    updateLaunchCount: () => inOrder('reviewScore', () => update('launch', withLaunch)),
    updateBookingCount: () => inOrder('reviewScore', () => update('booking', withBooking)),
  };
}
