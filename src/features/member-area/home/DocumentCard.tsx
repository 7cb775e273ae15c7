/*
 * Renders a home card with a short list of documents, in one variant for invoices and one for
 * contracts. The kind supplies the translation section, the search, the row limit and the list
 * route, so both variants share one body. The search runs for the current club, and its progress
 * goes out through the report callbacks.
 */
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { showToast } from '@/ui/shared/toast/toast';
import { Card } from '../common/Card';
import { useAreaNavigation } from '../common/useAreaNavigation';
import { useClubId } from '../common/useClubId';
import { DocumentList } from '../documents/DocumentList';
import { contracts, type DocumentKind, invoices } from '../documents/documentKinds';
import { useOpenDocument } from '../documents/useOpenDocument';
import { type LoadingReport, useLoadingReport } from './useLoadingReport';

function DocumentCard({ kind, ...report }: LoadingReport & { kind: DocumentKind }) {
  const { localText } = useTranslation(kind.section);
  const navigation = useAreaNavigation();
  const clubId = useClubId();
  const load = useLoad(() => kind.search(clubId), [clubId], {
    onError: () => showToast(localText.error),
  });
  const [open, isDownloading] = useOpenDocument(kind);
  // One combined flag: the card counts as loading while either the search or a download runs.
  useLoadingReport(load.isLoading || isDownloading, report);

  // Passed to the card only for a result with at least one document; before an answer the optional
  // chain gives undefined, which hides it too.
  const showMore = {
    label: localText.showMore,
    onPress: () => navigation.navigate(kind.listRoute),
  };
  return (
    <Card title={localText.title} action={load.value?.length ? showMore : undefined}>
      <DocumentList
        load={load}
        limit={kind.cardLimit}
        emptyText={localText.noInvoices}
        onOpen={open}
      />
    </Card>
  );
}

export const InvoiceCard = (report: LoadingReport) => <DocumentCard kind={invoices} {...report} />;

export const ContractCard = (report: LoadingReport) => (
  <DocumentCard kind={contracts} {...report} />
);
