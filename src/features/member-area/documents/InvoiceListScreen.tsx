/*
 * Shows the invoices of the current club and opens the PDF of the one pressed. The search goes
 * through `useFocusLoad` with the club as its dependency, and a failure shows a toast. The screen
 * counts as loading while either the list or a PDF is on its way.
 */
import { useFocusLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { showToast } from '@/ui/shared/toast/toast';
import { AreaScreen } from '../common/AreaScreen';
import { useClubId } from '../common/useClubId';
import { DocumentList } from './DocumentList';
import { invoices } from './documentKinds';
import { useOpenDocument } from './useOpenDocument';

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
