/*
 * Describes the two kinds of document, invoices and contracts, behind one shape, so that lists and
 * downloads need not tell them apart. Each search maps its answer to rows whose `fileId` is what
 * the same kind's `download` expects.
 */
import { mapAnswer } from '@/app/http/mapAnswer';
import type { RequestPair } from '@/app/http/QueryManager';
import { getCurrentTranslations } from '@/localization/currentLanguage';
import { documentGetById, documentSearchByClub } from '@/stores/member-area/documentApi';
import { type Invoice, invoiceGetById, invoiceSearchByClub } from '@/stores/member-area/invoiceApi';

/** `fileId` is the key of its PDF. */
export type DocumentRow = Invoice & { fileId: string };

export type DocumentKind = {
  section: 'InvoiceCard' | 'ContractCard';
  listRoute: 'InvoiceListScreen' | 'ContractListScreen';
  cardLimit: number;
  search(clubId: string): RequestPair<DocumentRow[]>;
  download(clubId: string, fileId: string): Promise<string>;
};

export const invoices: DocumentKind = {
  section: 'InvoiceCard',
  listRoute: 'InvoiceListScreen',
  cardLimit: 2,
  search: (clubId) =>
    mapAnswer(invoiceSearchByClub(clubId), (list) =>
      list.map((invoice) => ({ ...invoice, fileId: invoice.id })),
    ),
  download: invoiceGetById,
};

/**
 * An id `a/b/42` yields `42` after the translated prefix; without a slash the whole id is used.
 * The translations are read at the moment of mapping, so a loaded title keeps the language of that
 * moment.
 */
const contractTitle = (id: string) =>
  `${getCurrentTranslations().ContractCard.titleItem.trim()} ${String(id).split('/').at(-1)}`;

export const contracts: DocumentKind = {
  section: 'ContractCard',
  listRoute: 'ContractListScreen',
  cardLimit: 3,
  search: (clubId) =>
    mapAnswer(documentSearchByClub(clubId, 'contracts'), (list) =>
      list.map(({ id, documentId, createdAt, totalTI }) => ({
        id,
        createdAt,
        totalTI,
        title: contractTitle(id),
        fileId: documentId,
      })),
    ),
  download: documentGetById,
};
