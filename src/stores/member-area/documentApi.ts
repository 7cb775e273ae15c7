import { queryList, withId } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';
import { downloadPdf } from './downloadPdf';
import { memberAreaPath } from './memberAreaPath';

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
  queryList<ContractDocument>(memberAreaPath('contract', { club: clubId, type }), {}, withId);

/** Downloads the document's PDF and resolves with its local path. */
export const documentGetById = (clubId: string, documentId: string): Promise<string> =>
  downloadPdf(memberAreaPath('documentPrint', { documentId, club: clubId }));
