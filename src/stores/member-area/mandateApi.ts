import { queryList, queryRecord, withId } from '@/app/http/checkedQueries';
import { mapAnswer } from '@/app/http/mapAnswer';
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
  queryList<Mandate>(memberAreaPath('mandate', { club: clubId }), {}, withId);

export const mandateGet = (clubId: string, id: string): RequestPair<Mandate> =>
  queryRecord<Mandate>(memberAreaPath('mandate', id, { clubId }), {}, withId);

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
