/*
 * Lists the member's invoices and contracts for the current club and opens their PDFs. `invoices`
 * and `contracts` describe how each kind is searched and downloaded, and both searches map their
 * answers to `DocumentRow`, so that one `DocumentList` serves the two screens. Pressing a row
 * hands its `fileId` to the function from `useOpenDocument`, which adds the club and downloads the
 * file. A screen shows as loading during the search and during a download.
 */
import type { RequestPair } from '@/app/http/QueryManager';
import { mapAnswer } from '@/app/loading/pending';
import { type Load, useFocusLoad, useLoad } from '@/app/loading/useLoad';
import { useOpenPdf } from '@/features/shared/useOpenPdf';
import { getCurrentTranslations } from '@/localization/currentLanguage';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type Invoice, invoiceGetById, invoiceSearchByClub } from '@/stores/member-area/paymentApi';
import { documentGetById, documentSearchByClub } from '@/stores/member-area/subscriptionApi';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { showToast } from '@/ui/shared/toast/toast';
import { AreaScreen } from './common/AreaScreen';
import { useClubId } from './common/area';
import { CentsPriceDisplay } from './common/CentsPriceDisplay';
import { formatDay } from './common/dates';
import { RecordList, RecordRow } from './common/RecordList';

export function InvoiceListScreen() {
  const { InvoiceWidget, InvoiceList } = useTranslation().localText;
  const clubId = useClubId();
  const load = useFocusLoad(() => invoices.search(clubId), [clubId], {
    onError: () => showToast(InvoiceWidget.error),
  });
  const [open, isDownloading] = useOpenDocument(invoices);

  return (
    <AreaScreen isLoading={load.isLoading || isDownloading}>
      <DocumentList load={load} emptyText={InvoiceList.noInvoices} onOpen={open} />
    </AreaScreen>
  );
}

export function ContractListScreen() {
  const { InvoiceWidget, ContractCard } = useTranslation().localText;
  const clubId = useClubId();
  const load = useLoad(() => contracts.search(clubId), [clubId], {
    onError: () => showToast(InvoiceWidget.error),
  });
  const [open, isDownloading] = useOpenDocument(contracts);

  return (
    <AreaScreen isLoading={load.isLoading || isDownloading}>
      <DocumentList load={load} emptyText={ContractCard.noInvoices} onOpen={open} />
    </AreaScreen>
  );
}

type DocumentListProps = {
  load: Load<DocumentRow[]>;
  emptyText: string;
  limit?: number;
  onOpen(fileId: string): void;
};

/**
 * Rows are keyed by the record's `id`, but a press passes `fileId`, which for a contract comes
 * from another field. The remaining props, `limit` included, go to `RecordList` as they are.
 */
export const DocumentList = ({ onOpen, ...list }: DocumentListProps) => (
  <RecordList
    {...list}
    keyOf={({ id }) => id}
    renderItem={(item) => <InvoiceItem item={item} onPress={() => onOpen(item.fileId)} />}
  />
);

/** The row of an invoice, or of a contract with its title. */
function InvoiceItem({ item, onPress }: { item: Invoice; onPress(): void }) {
  const { localText } = useTranslation('InvoiceItem');
  // The label is the first non-empty of title, reference and, for a mandate, the translated word.
  // Rows made by `contracts` carry no `type`, so they get the `c1` tag.
  const { createdAt, totalTI, title, reference, type } = item;
  return (
    <RecordRow caption={formatDay(createdAt)} actionLabel={localText.show} onPress={onPress}>
      <CentsPriceDisplay value={totalTI} />
      <PVLLabel empty tag={type === 'Sale' ? 's1' : 'c1'} numberOfLines={1}>
        {title || reference || (type === 'Mandate' && localText.mandat)}
      </PVLLabel>
    </RecordRow>
  );
}

/**
 * `section` picks the texts, so a failed download is reported in the words of its kind.
 */
export function useOpenDocument({ section, download }: DocumentKind) {
  const { localText } = useTranslation(section);
  const clubId = useClubId();
  return useOpenPdf((fileId: string) => download(clubId, fileId), localText.downloadError);
}

/** `fileId` is the key of its PDF. */
type DocumentRow = Invoice & { fileId: string };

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
  // An invoice's PDF is fetched by the invoice's own id, hence the copy into `fileId`.
  search: (clubId) =>
    mapAnswer(invoiceSearchByClub(clubId), (list) =>
      list.map((invoice) => ({ ...invoice, fileId: invoice.id })),
    ),
  download: invoiceGetById,
};

/**
 * Keeps what follows the last slash: `a/b/42` gives `42` after the translated prefix, and an id
 * without a slash stays whole. This runs while an answer is mapped, outside of rendering, where
 * the `useTranslation` hook could not be called.
 */
const contractTitle = (id: string) =>
  `${getCurrentTranslations().ContractCard.titleItem.trim()} ${String(id).split('/').at(-1)}`;

export const contracts: DocumentKind = {
  section: 'ContractCard',
  listRoute: 'ContractListScreen',
  cardLimit: 3,
  // The PDF has a key of its own, `documentId`; passing the contract's `id` to the download would
  // ask for the wrong thing.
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
