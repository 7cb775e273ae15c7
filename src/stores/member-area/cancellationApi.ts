/*
 * Builds the requests for ending a subscription: the motives to choose from, the cancellation
 * itself and the amount credited back. Each function puts the club's id into a path and returns
 * the request pair of the query helpers.
 */
import { asList, queryRecord } from '@/app/http/checkedQueries';
import { mapAnswer } from '@/app/http/mapAnswer';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import { memberAreaPath } from './memberAreaPath';

type CancellationMotive = { id: string; name?: string | null };

/** Dates are "YYYY-MM-DD". */
export type CancellationRequest = {
  receptionDate: string;
  cancellationDate: string;
  subscription: string;
  /**
   * The literal types let a caller compile with these values only.
   */
  inputChannel: 'admin';
  cancellationMotiveId: string;
  refundPolicy: 'period_end';
  requiresCertificate: false;
};

/**
 * A record gives its `motives`; a null response gives undefined, which is what `asList` then
 * receives.
 */
type Motives = CancellationMotive[] | { motives?: CancellationMotive[] | null } | null | undefined;

const { query, queryJSON } = initQueryManager();

/** The server sends the list either bare or inside of a record. */
export const cancellationMotives = (clubId: string): RequestPair<CancellationMotive[]> =>
  mapAnswer(queryJSON<Motives>(memberAreaPath('cancellationMotives', { clubId })), (response) =>
    asList(Array.isArray(response) ? response : response?.motives),
  );

/**
 * The response has no promised shape, so callers can rely only on success or failure.
 */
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
