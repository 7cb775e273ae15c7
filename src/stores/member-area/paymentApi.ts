import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import { memberAreaPath } from './memberAreaPath';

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

const { queryJSON } = initQueryManager();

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
