/*
 * Shows the contracts of the current club and opens the PDF of the one pressed. The search comes
 * from `contracts` and depends on the club, so another club means another search; its failure
 * shows a toast. Search and download share one loading state of the screen.
 */
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { showToast } from '@/ui/shared/toast/toast';
import { AreaScreen } from '../common/AreaScreen';
import { useClubId } from '../common/useClubId';
import { DocumentList } from './DocumentList';
import { contracts } from './documentKinds';
import { useOpenDocument } from './useOpenDocument';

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
