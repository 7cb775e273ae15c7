/*
 * Lets the member rearrange records and hands them back through a promise. A call through the
 * reference goes to `usePromiseDialog`, which supplies the sheet's props, the options and the two
 * callbacks that end the call. The content keeps the current order to itself until it is
 * confirmed.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLDraggableFlatList, type SortableItem } from '@/ui/pvl/lists/PVLDraggableFlatList';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { PVLModalFrame } from './PVLModalFrame';
import { PVLModalSheet } from './PVLModalSheet';

type ModalSortItemsOptions<Item extends SortableItem = SortableItem> = {
  title?: string;
  items?: readonly Item[];
};

export type PVLModalSortItemsHandle = {
  /** Resolves with the given records in the order in which the member left them. */
  displaySortItems: <Item extends SortableItem>(
    options?: ModalSortItemsOptions<Item>,
  ) => Promise<readonly Item[]>;
};

export function PVLModalSortItems({ ref }: { ref?: Ref<PVLModalSortItemsHandle> }) {
  const { options, call, open, answer, decline, container } = usePromiseDialog<
    ModalSortItemsOptions,
    readonly SortableItem[]
  >();
  // The dialog works with plain `SortableItem` records; the cast gives each caller its own item
  // type back.
  useImperativeHandle(
    ref,
    () => ({ displaySortItems: open as PVLModalSortItemsHandle['displaySortItems'] }),
    [open],
  );
  // With the swipe off, dragging a row down cannot close the sheet. A new `call` remounts the
  // content, so an order left by an earlier call is dropped.
  return (
    <PVLModalSheet {...container} disableSwipe aria-label={options.title}>
      <SortItemsContent key={call} {...options} onConfirm={answer} onCancel={decline} />
    </PVLModalSheet>
  );
}

type SortItemsContentProps = ModalSortItemsOptions & {
  onConfirm: (items: readonly SortableItem[]) => void;
  onCancel: () => void;
};

function SortItemsContent({ title, items = [], onConfirm, onCancel }: SortItemsContentProps) {
  const { localText } = useTranslation('PVLModalSortItems');
  // Read on mount only. Confirming without a move answers with the given order, and with an empty
  // list when no items were given.
  const [sorted, setSorted] = useState(items);
  return (
    <PVLModalFrame
      title={title}
      buttons={[
        { tag: 't', title: localText.cancel, onPress: onCancel },
        { tag: 'p', title: localText.confirm, onPress: () => onConfirm(sorted) },
      ]}
    >
      <PVLDraggableFlatList initialData={items} onDataChange={setSorted} />
    </PVLModalFrame>
  );
}
