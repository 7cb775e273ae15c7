/*
 * Lists a club's invoices and downloads the PDF of one. The list request comes as a pair that can
 * be aborted, while the download is a bare promise.
 */
import { queryList } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';
import { downloadPdf } from './downloadPdf';
import { memberAreaPath } from './memberAreaPath';

export type Invoice = {
  id: string;
  createdAt?: string | null;
  title?: string | null;
  reference?: string | null;
  /**
   * `Mandate` marks a month's debit, so such an invoice is no sign of a new purchase.
   */
  type?: 'Sale' | 'Mandate' | null;
  /** In cents, taxes included. */
  totalTI?: number | null;
  paymentsStatus?: string | null;
};

export const invoiceSearchByClub = (clubId: string): RequestPair<Invoice[]> =>
  queryList(memberAreaPath('invoice', { club: clubId }));

/** Downloads the invoice's PDF and resolves with its local path. */
export const invoiceGetById = (clubId: string, invoiceId: string): Promise<string> =>
  downloadPdf(memberAreaPath('invoicePdf', { invoiceId, club: clubId }));
