import { asList, keepRecords, queryList, queryRecord } from '@/app/http/checkedQueries';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import { mapAnswer } from '@/app/loading/pending';
import { DateUtils } from '@/localization/DateUtils';
import { downloadPdf, memberAreaPath } from './memberAreaApi';

const { query, queryJSON } = initQueryManager();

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

const optionTexts = {
  optionalTexts: ['name', 'description', 'validFrom', 'engagedThrough'],
} as const;

export const subscriptionResamaniaSearch = (clubId: string): RequestPair<SubscriptionResamania[]> =>
  queryList<SubscriptionResamania>(
    memberAreaPath('subscription', { clubId }),
    {},
    {
      ids: ['id', 'contractId'],
      lists: ['upsells', 'options'],
      optionalTexts: ['name', 'description', 'purchasedAt', 'expireAt', 'terminatedAt'],
      holds: { club: {}, upsells: { holds: { toId: { ids: ['value'] } } }, options: optionTexts },
    },
  );

type ProductOption = {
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

const queryProducts = (path: string) =>
  queryList<MemberProduct>(
    path,
    {},
    {
      ids: ['id', 'articleId'],
      lists: ['options'],
      optionalTexts: [
        'name',
        'description',
        'clubsName',
        'validFrom',
        'validThrough',
        'purchasedAt',
        'expireAt',
      ],
      holds: { club: { optionalTexts: ['name', 'appIcon'] }, options: optionTexts },
    },
  );

/** The member's products in the management service, of all clubs. */
export const productResamaniaSearch = (): RequestPair<MemberProduct[]> =>
  queryProducts(memberAreaPath('product'));

/** The member's products that the app's own server keeps. */
export const productSearch = (): RequestPair<MemberProduct[]> => queryProducts('product');

export const resamaniaProductDetail = (
  articleId: string,
  clubId: string,
): RequestPair<MemberProductDetail> =>
  queryRecord<MemberProductDetail>(
    memberAreaPath('product', articleId, { club: clubId }),
    {},
    { optionalTexts: ['startDate', 'rhythmBilling'] },
  );

type CancellationMotive = { id: string; name?: string | null };

/** Dates are "YYYY-MM-DD". */
export type CancellationRequest = {
  receptionDate: string;
  cancellationDate: string;
  subscription: string;
  inputChannel: 'admin';
  cancellationMotiveId: string;
  refundPolicy: 'period_end';
  requiresCertificate: false;
};

type Motives = CancellationMotive[] | { motives?: CancellationMotive[] | null } | null | undefined;

/** The server sends the list either bare or inside of a record. */
export const cancellationMotives = (clubId: string): RequestPair<CancellationMotive[]> =>
  mapAnswer(queryJSON<Motives>(memberAreaPath('cancellationMotives', { clubId })), (response) =>
    keepRecords(asList(Array.isArray(response) ? response : response?.motives), {
      optionalTexts: ['name'],
    }),
  );

export const cancellationCreate = (
  clubId: string,
  body: CancellationRequest,
): RequestPair<unknown> =>
  query(memberAreaPath('cancellation', { clubId }), { method: 'POST', body });

/** What is credited back, in cents, when a subscription is replaced on `cancellationDate`. */
export const cancellationDueToRefund = (
  serviceId: string,
  cancellationDate: string,
  clubId: string,
): RequestPair<{ amountDue?: number | null }> =>
  queryRecord(memberAreaPath('cancellationDueToRefund', { clubId, cancellationDate, serviceId }));

type ContractDocument = {
  /** A path whose last segment is the contract's number. */
  id: string;
  /** The key of its PDF. */
  documentId: string;
  createdAt?: string | null;
  /** In cents. */
  totalTI?: number | null;
};

export const documentSearchByClub = (
  clubId: string,
  type: 'contracts',
): RequestPair<ContractDocument[]> =>
  queryList<ContractDocument>(
    memberAreaPath('contract', { club: clubId, type }),
    {},
    {
      needs: ['id'],
      optionalTexts: ['createdAt'],
    },
  );

/** Downloads the document's PDF and resolves with its local path. */
export const documentGetById = (clubId: string, documentId: string): Promise<string> =>
  downloadPdf(memberAreaPath('documentPrint', { documentId, club: clubId }));

export const isTicketBook = (product: MemberProduct): boolean => Boolean(product.credits?.initial);

function isValidAt({ validFrom, validThrough }: MemberProduct, now: number): boolean {
  if (!validFrom || !validThrough) return true;
  return +DateUtils.date(validFrom) <= now && now <= +DateUtils.date(validThrough);
}

/** The tickets that the member can use now, over all ticket books among `products`. */
export const ticketRemaining = (products: MemberProduct[], now = Date.now()): number =>
  products
    .filter((product) => isTicketBook(product) && !product.isExpired && isValidAt(product, now))
    .reduce((sum, { credits }) => sum + (credits?.remaining ?? 0), 0);
