import { queryList, queryRecord } from '@/app/http/checkedQueries';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import { memberAreaPath } from './memberAreaPath';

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

const { query, queryJSON } = initQueryManager();

export const mandateSearchByClub = (clubId: string): RequestPair<Mandate[]> =>
  queryList(memberAreaPath('mandate', { club: clubId }));

export const mandateGet = (clubId: string, id: string): RequestPair<Mandate> =>
  queryRecord(memberAreaPath('mandate', id, { clubId }));

/** Resolves with the id of the new mandate. */
export const mandateCreate = (clubId: string, mandate: BankDetails): RequestPair<string> =>
  queryJSON(memberAreaPath('mandate', { club: clubId }), { method: 'POST', body: { mandate } });

/** Has a code sent by SMS, and resolves with the signature request that the code belongs to. */
export const mandateValidationCreate = (clubId: string, id: string): RequestPair<{ id: string }> =>
  queryRecord(memberAreaPath('mandateValidation', { club: clubId }), {
    method: 'POST',
    body: { id },
  });

export const mandateFinishValidationCreate = (
  clubId: string,
  signatureRequestId: string,
  validationCode: string | null,
): RequestPair<unknown> =>
  query(memberAreaPath('mandateFinishValidation', { club: clubId }), {
    method: 'POST',
    body: { id: signatureRequestId, validationCode },
  });
