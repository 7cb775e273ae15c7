import { queryList, queryRecord } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';
import { memberAreaPath } from './memberAreaPath';

export type ProductOption = {
  name?: string | null;
  description?: string | null;
  validFrom?: string | null;
  engagedThrough?: string | null;
};

/** A subscription or a ticket book that the member holds. */
export type MemberProduct = {
  id: string;
  /** The key of the product's terms. */
  articleId?: string | null;
  name?: string | null;
  description?: string | null;
  club?: { id: string; name?: string | null; appIcon?: string | null } | null;
  /** Names the clubs where it is valid. */
  clubsName?: string | null;
  credits?: { initial?: number | null; remaining?: number | null } | null;
  isExpired?: boolean | null;
  validFrom?: string | null;
  validThrough?: string | null;
  purchasedAt?: string | null;
  expireAt?: string | null;
  autoRenewal?: boolean | null;
  options: ProductOption[];
};

/** The terms of one product. */
export type MemberProductDetail = {
  id: string;
  startDate?: string | null;
  rhythmBilling?: string | null;
  isFirstDueIncluded?: boolean | null;
  engagementPeriod?: string | number | null;
  /** The months that the member is still committed for. */
  engagementRemaining?: number | null;
  /** In cents. */
  registrationFee?: number | null;
};

const queryProducts = (path: string) => queryList<MemberProduct>(path, {}, { lists: ['options'] });

/** The member's products in the management service, of all clubs. */
export const productResamaniaSearch = (): RequestPair<MemberProduct[]> =>
  queryProducts(memberAreaPath('product'));

/** The member's products that the app's own server keeps. */
export const productSearch = (): RequestPair<MemberProduct[]> => queryProducts('product');

export const resamaniaProductDetail = (
  articleId: string,
  clubId: string,
): RequestPair<MemberProductDetail> =>
  queryRecord(memberAreaPath('product', articleId, { club: clubId }));
