/*
 * Shows mandates as rows with the IBAN and a caption that tells whether they are signed. The
 * caller supplies the load and a handler, which receives the whole mandate of the pressed row.
 */
import type { ReactElement } from 'react';
import type { Load } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Mandate } from '@/stores/member-area/mandateApi';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { formatDay } from '../common/dates';
import { RecordList } from '../common/RecordList';
import { RecordRow } from '../common/RecordRow';

function MandateItem({ item, onPress }: { item: Mandate; onPress(): void }) {
  const { localText } = useTranslation('MandateItem');
  // Relies on `formatDay` giving an empty result where there is no date of signature.
  const signed = formatDay(item.signedAt) || localText.notSigned;
  return (
    <RecordRow
      caption={item.validThrough ? `${signed} · ${localText.inactive}` : signed}
      actionLabel={localText.show}
      onPress={onPress}
    >
      <PVLLabel tag="s1" numberOfLines={1}>
        {item.iban}
      </PVLLabel>
    </RecordRow>
  );
}

type MandateListProps = {
  load: Load<Mandate[]>;
  emptyText?: string;
  limit?: number;
  footer?: ReactElement;
  onOpen(mandate: Mandate): void;
};

/**
 * `onOpen` is held back from the list, which knows nothing of mandates; the other props go through
 * unchanged.
 */
export const MandateList = ({ onOpen, ...list }: MandateListProps) => (
  <RecordList
    {...list}
    keyOf={({ id }) => id}
    renderItem={(item) => <MandateItem item={item} onPress={() => onOpen(item)} />}
  />
);
