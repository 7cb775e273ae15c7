/*
 * Draws one document row with its day, its price and a label, and leaves the press to the caller.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Invoice } from '@/stores/member-area/invoiceApi';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { CentsPriceDisplay } from '../common/CentsPriceDisplay';
import { formatDay } from '../common/dates';
import { RecordRow } from '../common/RecordRow';

/** The row of an invoice, or of a contract with its title. */
export function InvoiceItem({ item, onPress }: { item: Invoice; onPress(): void }) {
  const { localText } = useTranslation('InvoiceItem');
  // The label falls from title to reference to the mandate word, so a contract, which is given a
  // title, shows that. Anything but a `Sale`, a missing type included, gets the `c1` tag.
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
