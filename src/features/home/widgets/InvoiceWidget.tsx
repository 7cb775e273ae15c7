import { StyleSheet } from 'react-native';
import { useFocusLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import { useContextSession } from '@/app/session/session';
import { useOpenPdf } from '@/features/shared/useOpenPdf';
import { WidgetLink } from '@/features/shared/widgets/WidgetLink';
import { WidgetLoadState } from '@/features/shared/widgets/WidgetLoadState';
import { useTranslation } from '@/localization/LocalizationProvider';
import { invoiceGetById, invoiceSearchByClub } from '@/stores/member-area/invoiceApi';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLLoaderWrapper';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { InvoiceLine } from './InvoiceLine';

const numberOfInvoice = 3;

/** The member's latest invoices. A press opens one as a PDF. */
export function InvoiceWidget({ title }: { title?: string | null }) {
  const { localText } = useTranslation('InvoiceWidget');
  const { mainClubId } = useContextSession();
  const load = useFocusLoad(
    () => (mainClubId ? invoiceSearchByClub(mainClubId) : null),
    [mainClubId],
    { retriesOffline: true },
  );
  const invoices = load.value;
  const [downloadInvoice, isDownloading] = useOpenPdf(invoiceGetById, localText.downloadError);

  return (
    <PVLViewSurface themeShade="s1" style={styles.card}>
      <PVLLoaderWrapper isLoading={isDownloading}>
        <PVLLabel tag="h6" style={styles.title}>
          {title || localText.title}
        </PVLLabel>
        {invoices ? null : <WidgetLoadState load={load} progressStyle={styles.notice} />}
        {invoices?.length === 0 ? (
          <PVLLabel tag="b1" odd="t2" textAlign="center" style={styles.notice}>
            {localText.noInvoice}
          </PVLLabel>
        ) : null}
        {invoices?.slice(0, numberOfInvoice).map((invoice) => (
          <InvoiceLine
            key={invoice.id}
            {...invoice}
            onPress={() => mainClubId && downloadInvoice(mainClubId, invoice.id)}
            style={styles.line}
          />
        ))}
        <WidgetLink
          title={localText.showAll}
          onPress={() => openRoute('MemberAreaGate', { nextRoute: 'InvoiceListScreen' })}
        />
      </PVLLoaderWrapper>
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  title: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 8 },
  notice: { padding: 24 },
  line: { paddingLeft: 8, paddingRight: 16 },
});
