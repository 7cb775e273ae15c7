/*
 * Draws loaded documents as pressable rows, whether invoices or contracts. Rows are keyed by `id`,
 * whereas a press reports `fileId`, the key that the download needs.
 */
import type { Load } from '@/app/loading/useLoad';
import { RecordList } from '../common/RecordList';
import type { DocumentRow } from './documentKinds';
import { InvoiceItem } from './InvoiceItem';

type DocumentListProps = {
  load: Load<DocumentRow[]>;
  emptyText: string;
  limit?: number;
  onOpen(fileId: string): void;
};

export const DocumentList = ({ onOpen, ...list }: DocumentListProps) => (
  <RecordList
    {...list}
    keyOf={({ id }) => id}
    renderItem={(item) => <InvoiceItem item={item} onPress={() => onOpen(item.fileId)} />}
  />
);
