/*
 * Loads the invoices of the member's main club and shows the first few as rows in a card. The load
 * result decides between a load state, a notice that there are none, and the rows. Pressing a row
 * passes the club id and invoice id to the PDF opener, whose busy flag drives the loader around
 * the card's content. The link at the foot goes through MemberAreaGate, with the invoice list
 * named as the next route.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useFocusLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import { useContextSession } from '@/app/session';
import { useOpenPdf } from '@/features/shared/useOpenPdf';
import { WidgetLink } from '@/features/shared/WidgetCard';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type Invoice, invoiceGetById, invoiceSearchByClub } from '@/stores/member-area/paymentApi';
import { PriceDisplay } from '@/ui/nvl/text/PriceDisplay';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLProgress';
import { PVLTouchableSurface, PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

/**
 * An upper bound on the rows: of five invoices the first three appear, of two both do. The rows
 * keep the order of the search result, as nothing is sorted here.
 */
const numberOfInvoice = 3;

/** The member's latest invoices. A press opens one as a PDF. */
export function InvoiceWidget({ title }: { title?: string | null }) {
  const { localText } = useTranslation('InvoiceWidget');
  const { mainClubId } = useContextSession();
  // Without a main club the loader returns null and no search is made. The club id is in the
  // dependency list because the loader closes over it, so a change of club calls for another load.
  const load = useFocusLoad(
    () => (mainClubId ? invoiceSearchByClub(mainClubId) : null),
    [mainClubId],
    { retriesOffline: true },
  );
  const invoices = load.value;
  // The opener receives invoiceGetById as its source, so the arguments given on a press must fit
  // that function: club id first, then invoice id.
  const [downloadInvoice, isDownloading] = useOpenPdf(invoiceGetById, localText.downloadError);

  // A missing value and an empty array are kept apart: the first shows LoadState, the second the
  // noInvoice text. The title falls back with ||, so an empty string also yields the default.
  return (
    <PVLViewSurface themeShade="s1" style={styles.card}>
      <PVLLoaderWrapper isLoading={isDownloading}>
        <PVLLabel tag="h6" style={styles.title}>
          {title || localText.title}
        </PVLLabel>
        {invoices ? null : <LoadState as="card" load={load} style={styles.notice} />}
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

/**
 * Takes the invoice fields without the id. The widget spreads a whole invoice into the row, but
 * binds the id into onPress itself.
 */
type InvoiceLineProps = Omit<Invoice, 'id'> & {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

function InvoiceLine(props: InvoiceLineProps) {
  const { title, reference, type, totalTI, createdAt, onPress, style } = props;
  const { localText } = useTranslation('InvoiceItem');
  // The first non-empty text wins: title, then reference, then the mandate text for that one type.
  // An invoice of another type with neither text ends up with its date and a trailing space.
  const label = title || reference || (type === 'Mandate' ? localText.mandat : '');
  return (
    <PVLTouchableSurface themeShade="s1" onPress={onPress} style={[styles.row, style]}>
      <PVLIcon name="file-document-outline" size={50} odd="t3" />
      <View style={styles.texts}>
        <PVLLabel tag="b1" numberOfLines={2}>
          {`${DateUtils.format(createdAt ?? null, 'LL')} ${label}`}
        </PVLLabel>
        <PriceDisplay value={totalTI} labelStyle={styles.price} />
      </View>
    </PVLTouchableSurface>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  title: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 8 },
  notice: { padding: 24 },
  line: { paddingLeft: 8, paddingRight: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 6 },
  texts: { flex: 1, gap: 2 },
  price: { fontSize: 14, opacity: 0.6 },
});
