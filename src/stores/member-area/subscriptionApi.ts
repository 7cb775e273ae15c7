import { queryList } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';
import { memberAreaPath } from './memberAreaPath';
import type { ProductOption } from './productApi';

/** `value` is the `productId` of an offer that may replace the subscription. */
export type Upsell = { toId?: { value?: string | null } | null };

export type SubscriptionResamania = {
  id: string;
  club?: { id: string } | null;
  name?: string | null;
  description?: string | null;
  purchasedAt?: string | null;
  /** Absent when the subscription has no end. */
  expireAt?: string | null;
  /** Set once it is cancelled: the day on which it ends or has ended. */
  terminatedAt?: string | null;
  /** The id of its contract's PDF. */
  contractId?: string | null;
  upsells: Upsell[];
  options: ProductOption[];
};

export const subscriptionResamaniaSearch = (clubId: string): RequestPair<SubscriptionResamania[]> =>
  queryList<SubscriptionResamania>(
    memberAreaPath('subscription', { clubId }),
    {},
    { lists: ['upsells', 'options'] },
  );
