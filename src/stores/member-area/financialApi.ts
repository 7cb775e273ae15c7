import { queryList, queryRecord } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';
import { memberAreaPath } from './memberAreaPath';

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
    { lists: ['incidentIds'] },
  );
