/*
 * Creates one review counter when the provider mounts and keeps it. The custom view's
 * `reviewSkipBooking` setting reaches it through a shared value, so a later change takes effect
 * without a new counter.
 */
import { useLayoutEffect, useState } from 'react';
import { createSharedValue } from '@/app/events/createSharedValue';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { createProvider } from '@/stores/slot/createProvider';
import { createReviewCounter } from './reviewCounter';

/** The store-review prompt. Its two operations never change. */
export const [ReviewProvider, useContextReview] = createProvider(function useReview() {
  const { reviewSkipBooking } = useContextCustomView().customViewMap;
  const [skipsBookings] = useState(() => createSharedValue(reviewSkipBooking));
  useLayoutEffect(() => skipsBookings.set(reviewSkipBooking), [skipsBookings, reviewSkipBooking]);
  // The counter receives the getter, not the value, and calls it at each count.
  return useState(() => createReviewCounter(skipsBookings.get))[0];
});
