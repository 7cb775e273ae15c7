/*
 * Shows the member's overdue entries for the current club with their total, and starts one payment
 * for all of them. A single load feeds the list, the total and the payment request, so the three
 * agree with each other. Pressing an entry opens its invoice, while the button hands over to
 * usePayment, which also receives the reload.
 */
import { StyleSheet, View } from 'react-native';
import { useFocusLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type FinancialEntry, financialGet, paymentLink } from '@/stores/member-area/paymentApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { ScreenFoot } from '@/ui/shared/toast/ScreenFoot';
import { AreaScreen } from '../common/AreaScreen';
import { useClubId } from '../common/area';
import { CentsPriceDisplay, PriceLine } from '../common/CentsPriceDisplay';
import { formatDay } from '../common/dates';
import { RecordList, RecordRow } from '../common/RecordList';
import { invoices, useOpenDocument } from '../documents';
import { sumEntries, toPaymentRequest } from './paymentRules';
import { useIsPaying, usePayment } from './usePayment';

/**
 * The fallbacks use ||, so an amount of 0 also gives way to totalTI, and an empty name to the
 * incident label.
 */
function FinancialItem({ item, onPress }: { item: FinancialEntry; onPress(): void }) {
  const { localText } = useTranslation('FinancialItem');
  return (
    <RecordRow caption={formatDay(item.createdAt)} actionLabel={localText.show} onPress={onPress}>
      <CentsPriceDisplay themeShadeAlt="md" value={item.amount || item.totalTI} />
      <PVLLabel tag="c1" numberOfLines={1}>
        {item.name || localText.incident}
      </PVLLabel>
    </RecordRow>
  );
}

/** Everything that is overdue, to be paid at once. */
export function MemberAreaDueScreen() {
  const { MemberAreaDueScreen: localText, InvoiceList } = useTranslation().localText;
  const clubId = useClubId();
  // Loading is tied to focus as well as to the club, since entries may have been paid while
  // another screen was in front.
  const load = useFocusLoad(() => financialGet(clubId), [clubId]);
  const entries = load.value ?? [];
  const [openInvoice, isDownloading] = useOpenDocument(invoices);
  const isPaying = useIsPaying();
  // The request is a function, built from the entries of the current render, which are the ones
  // the member sees.
  const pay = usePayment({
    request: () => paymentLink({ clubId, ...toPaymentRequest(entries) }),
    paysCart: false,
    errorText: localText.error,
    reload: load.reload,
  });
  // Entries that could not be loaded again may have been paid since.
  const isOutdated = load.error !== undefined && entries.length > 0;

  // Before the first load the total is passed as undefined rather than as a sum of 0; a loaded
  // empty list is still summed. Paying needs a current, non-empty list and no payment under way.
  // If the first load fails, isOutdated is false because there are no entries, and the length
  // check is what keeps the button disabled. If a later load fails with entries still held, they
  // stay listed with the load state as footer, but cannot be paid.
  return (
    <AreaScreen isLoading={load.isLoading || isDownloading || isPaying}>
      <RecordList
        load={load}
        keyOf={(entry) => entry['@id']}
        renderItem={(item) => <FinancialItem item={item} onPress={() => openInvoice(item.id)} />}
        emptyText={InvoiceList.noInvoices}
        footer={isOutdated ? <LoadState as="line" load={load} /> : undefined}
      />
      <ScreenFoot>
        <PVLSeparator />
        <View style={styles.total}>
          <PriceLine
            tag="b4"
            label={localText.totalLabel}
            value={load.value && sumEntries(entries)}
          />
        </View>
        <PVLButton
          tag="p"
          size="xl"
          title={localText.payInvoice}
          disabled={isPaying || load.isLoading || isOutdated || entries.length === 0}
          onPress={() => pay()}
        />
      </ScreenFoot>
    </AreaScreen>
  );
}

const styles = StyleSheet.create({ total: { padding: 16 } });
