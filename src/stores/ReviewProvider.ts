/*
 * Keeps one review counter for as long as the provider is mounted.
 */
import { useLayoutEffect, useState } from 'react';
import { createProvider } from '@/app/contexts';
import { createSharedValue } from '@/app/events';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { createReviewCounter } from './reviewCounter';

/** The store-review prompt. Its two operations never change. */
export const [ReviewProvider, useContextReview] = createProvider(function useReview() {
  const { reviewSkipBooking } = useContextCustomView().customViewMap;
  const [skipsBookings] = useState(() => createSharedValue(reviewSkipBooking));
  // The counter was given the getter, not the value, so a changed club setting reaches it through
  // this shared value without a new counter.
  useLayoutEffect(() => skipsBookings.set(reviewSkipBooking), [skipsBookings, reviewSkipBooking]);
  return useState(() => createReviewCounter(skipsBookings.get))[0];
});
