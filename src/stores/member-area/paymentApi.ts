import { queryList, queryRecord, withId } from '@/app/http/checkedQueries';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import { mapAnswer } from '@/app/loading/pending';
import { downloadPdf, memberAreaPath } from './memberAreaApi';

const { query, queryJSON } = initQueryManager();

/** The keys serve one payment: they go to the payment sheet, and are never logged or stored. */
export type CardPaymentKeys = {
  paymentIntent: string;
  ephemeralKey: string;
  customer: string;
  publishableKey: string;
};

/** How to pay: by card, on a web page, or not in the app at all. */
export type PaymentResponse =
  | ({ processor: 'stripe' } & CardPaymentKeys)
  | { processor: 'payline'; redirectUrl?: string | null }
  | { processor: 'manualDue' };

export type PaymentRequest = { invoiceIds: string[]; saleId?: string; incidentIds: string[] };

/** A bare text in the response is the address of the payment page. */
export const paymentLink = ({
  clubId,
  invoiceIds,
  saleId,
  incidentIds,
}: PaymentRequest & { clubId: string }): RequestPair<PaymentResponse | string | undefined> =>
  queryJSON(memberAreaPath('paymentLink', { club: clubId }), {
    method: 'POST',
    body: { invoiceIds, saleId, incidentIds },
  });

export const paylineSearch = (clubId: string): RequestPair<unknown> =>
  queryJSON(memberAreaPath('paylinePayment', { club: clubId }));

/** Checks a cart out. Refused with `restCode` "noValidMandat" when it lacks a mandate. */
export const cardProcessor = (
  clubId: string,
  cartId: string,
  subToCancelId?: string | null,
): RequestPair<PaymentResponse | undefined> =>
  queryJSON(
    memberAreaPath('cardProcessor', { clubId, cartId, subToCancelId: subToCancelId || undefined }),
  );

type FinancialSituation = {
  /** The amount overdue, in cents. */
  late?: number | null;
};

/** Something that the member has yet to pay: an invoice, or an incident such as a failed debit. */
export type FinancialEntry = {
  '@id': string;
  /** The invoice's id. */
  id: string;
  name?: string | null;
  createdAt?: string | null;
  /** An incident's amount, in cents. */
  amount?: number | null;
  /** An invoice's amount, in cents. */
  totalTI?: number | null;
  /** Empty for an invoice. */
  incidentIds: string[];
};

export const financialSituationGet = (clubId: string): RequestPair<FinancialSituation> =>
  queryRecord(memberAreaPath('financialSituation', { club: clubId }));

export const financialGet = (clubId: string): RequestPair<FinancialEntry[]> =>
  queryList<FinancialEntry>(
    memberAreaPath('financial', { club: clubId }),
    {},
    { ids: ['@id', 'id'], lists: ['incidentIds'], optionalTexts: ['name', 'createdAt'] },
  );

export type Invoice = {
  id: string;
  createdAt?: string | null;
  title?: string | null;
  reference?: string | null;
  type?: 'Sale' | 'Mandate' | null;
  /** In cents, taxes included. */
  totalTI?: number | null;
  paymentsStatus?: string | null;
};

export const invoiceSearchByClub = (clubId: string): RequestPair<Invoice[]> =>
  queryList<Invoice>(
    memberAreaPath('invoice', { club: clubId }),
    {},
    { optionalTexts: ['createdAt', 'title', 'reference', 'paymentsStatus'] },
  );

/** Downloads the invoice's PDF and resolves with its local path. */
export const invoiceGetById = (clubId: string, invoiceId: string): Promise<string> =>
  downloadPdf(memberAreaPath('invoicePdf', { invoiceId, club: clubId }));

export type DueScheduleItem = {
  date?: string | null;
  articleName?: string | null;
  /** In cents. */
  finalAmount?: number | null;
};

/** The past and future dues of one subscription. */
export const duesScheduleGet = (
  clubId: string,
  subscriptionId: string,
): RequestPair<DueScheduleItem[]> =>
  queryList<DueScheduleItem>(
    memberAreaPath('duesSchedule', { club: clubId, subscriptionId }),
    {},
    { optionalTexts: ['date', 'articleName'] },
  );

export type BankDetails = {
  holder?: string | null;
  iban?: string | null;
  bic?: string | null;
  bank?: string | null;
};

/** Allows the club to debit the member's bank account. */
export type Mandate = BankDetails & {
  id: string;
  signedAt?: string | null;
  validFrom?: string | null;
  /** Both are set once the mandate has ended. */
  validTo?: string | null;
  validThrough?: string | null;
};

const mandateShape = {
  needs: ['id'],
  optionalTexts: [
    'holder',
    'iban',
    'bic',
    'bank',
    'signedAt',
    'validFrom',
    'validTo',
    'validThrough',
  ],
} as const;

export const mandateSearchByClub = (clubId: string): RequestPair<Mandate[]> =>
  queryList<Mandate>(memberAreaPath('mandate', { club: clubId }), {}, mandateShape);

export const mandateGet = (clubId: string, id: string): RequestPair<Mandate> =>
  queryRecord<Mandate>(memberAreaPath('mandate', id, { clubId }), {}, mandateShape);

/** Resolves with the id of the new mandate. */
export const mandateCreate = (clubId: string, mandate: BankDetails): RequestPair<string> =>
  mapAnswer(
    queryJSON(memberAreaPath('mandate', { club: clubId }), { method: 'POST', body: { mandate } }),
    (id) => {
      if (typeof id !== 'string') throw new Error('The response is not an id');
      return id;
    },
  );

/** Has a code sent by SMS, and resolves with the signature request that the code belongs to. */
export const mandateValidationCreate = (clubId: string, id: string): RequestPair<{ id: string }> =>
  queryRecord<{ id: string }>(
    memberAreaPath('mandateValidation', { club: clubId }),
    {
      method: 'POST',
      body: { id },
    },
    withId,
  );

export const mandateFinishValidationCreate = (
  clubId: string,
  signatureRequestId: string,
  validationCode: string | null,
): RequestPair<unknown> =>
  query(memberAreaPath('mandateFinishValidation', { club: clubId }), {
    method: 'POST',
    body: { id: signatureRequestId, validationCode },
  });
