/*
 * Renders the summary of a holding, from its heading down to one line with a date. It copes with a
 * subscription, with tickets alone or with both, and leaves out the ticket and date lines when
 * there is nothing to tell. The time from useNow goes into getDateLine, which picks both the date
 * and the text in front of it.
 */
import { StyleSheet, View } from 'react-native';
import { useNow } from '@/app/loading/useNow';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { SubscriptionResamania } from '@/stores/member-area/subscriptionApi';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { formatDay } from '../common/dates';
import { getDateLine } from './holdings';

type ProductDetailProps = {
  product?: SubscriptionResamania;
  ticketRemaining?: number;
  optionLabel?: string;
  /** Of the description. 0 is no limit. */
  maxLine?: number;
};

/** Sums up a subscription and the tickets beside it. */
export function ProductDetail({
  product,
  ticketRemaining = 0,
  optionLabel,
  maxLine = 0,
}: ProductDetailProps) {
  const { localText } = useTranslation('PVLImageClub');
  const now = useNow(60_000);
  // Undefined without a product. A subscription without any date still gets a key but no date, so
  // the line is hidden in that case too.
  const dateLine = product && getDateLine(product, now);
  // Only tickets without a subscription change the heading; a subscription with 3 tickets beside
  // it keeps the product heading.
  const hasTicketsOnly = !product && ticketRemaining > 0;

  return (
    <View style={styles.block}>
      <PVLLabel tag="o1" odd="t2">
        {hasTicketsOnly ? localText.currentTicketTitle : localText.currentProductTitle}
      </PVLLabel>
      <PVLLabel empty tag="h5">
        {product?.name}
      </PVLLabel>
      <PVLLabel empty odd="t2" numberOfLines={maxLine || undefined}>
        {product?.description}
      </PVLLabel>
      {ticketRemaining === 0 ? null : (
        <PVLLabel tag="b4">{fillPluralRules(localText.label, ticketRemaining)}</PVLLabel>
      )}
      <PVLLabel empty>{optionLabel}</PVLLabel>
      {dateLine?.date ? (
        <PVLLabel tag="c1" odd="t2" style={styles.date}>
          {localText[dateLine.key] + formatDay(dateLine.date)}
        </PVLLabel>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 4, padding: 16 }, date: { marginTop: 4 } });
