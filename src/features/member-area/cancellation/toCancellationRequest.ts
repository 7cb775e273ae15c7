/*
 * Builds the cancellation request from a subscription, a motive and the current time, giving both
 * dates as UTC days.
 */
import { utcDay } from '@/stores/member-area/memberAreaApi';
import type {
  CancellationRequest,
  SubscriptionResamania,
} from '@/stores/member-area/subscriptionApi';

export function toCancellationRequest(
  { id, expireAt }: Pick<SubscriptionResamania, 'id' | 'expireAt'>,
  cancellationMotiveId: string,
  now: Date,
): CancellationRequest {
  // `Date` reads a bare day as UTC, so that it goes out unchanged.
  const end = new Date(expireAt ?? Number.NaN);
  // A null end becomes NaN because Date would read null itself as 1970. Missing and unreadable
  // ends thus both give an invalid date, and the cancellation falls on the day of now.
  return {
    receptionDate: utcDay(now),
    cancellationDate: utcDay(Number.isNaN(end.getTime()) ? now : end),
    subscription: id,
    inputChannel: 'admin',
    cancellationMotiveId,
    refundPolicy: 'period_end',
    requiresCertificate: false,
  };
}
