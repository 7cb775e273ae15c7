/*
 * Offers two list dialogs, one for ticking several items and one for putting items in order. Both
 * open through the ref and keep the working list in the content's state, so the caller's array is
 * not changed while the sheet is open. Confirm answers with that working list and cancel declines,
 * which drops it. The content is keyed by call, so a new call does not inherit ticks or an order
 * from the one before.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLCheckBox } from '@/ui/pvl/inputs/PVLCheckBox';
import { PVLDraggableFlatList, type SortableItem } from '@/ui/pvl/lists/PVLDraggableFlatList';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { ChoiceOption } from '@/ui/shared/inputs/ChoiceOption';
import { toggleItem } from '@/ui/shared/inputs/toggleItem';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { PVLModalFrame } from './PVLModalFrame';
import { PVLModalSheet } from './PVLModalSheet';

type ItemValue = string | number;

type ModalSelectItemsOptions<Value extends ItemValue = ItemValue> = {
  title?: string;
  /**
   * Values have to be distinct. They are the keys of the rows and also what marks a row as ticked,
   * so two items with the same value would be ticked together.
   */
  items?: readonly ChoiceOption<Value>[];
  confirmLabel?: string;
  confirmThemeShade?: PVLShade;
};

export type PVLModalSelectItemsHandle = {
  /** Resolves with the ticked values, the last ticked at the end. */
  displaySelectItems: <Value extends ItemValue>(
    options?: ModalSelectItemsOptions<Value>,
  ) => Promise<Value[]>;
};

export function PVLModalSelectItems({ ref }: { ref?: Ref<PVLModalSelectItemsHandle> }) {
  const { options, call, open, answer, decline, container } = usePromiseDialog<
    ModalSelectItemsOptions,
    ItemValue[]
  >();
  // The cast narrows the result to the caller's own value type; this holds because ticked values
  // are taken from the items passed in.
  useImperativeHandle(
    ref,
    () => ({ displaySelectItems: open as PVLModalSelectItemsHandle['displaySelectItems'] }),
    [open],
  );
  return (
    <PVLModalSheet {...container} aria-label={options.title}>
      <SelectItemsContent key={call} {...options} onConfirm={answer} onCancel={decline} />
    </PVLModalSheet>
  );
}

type SelectItemsContentProps = ModalSelectItemsOptions & {
  onConfirm: (values: ItemValue[]) => void;
  onCancel: () => void;
};

function SelectItemsContent({
  title,
  items = [],
  confirmLabel,
  confirmThemeShade = 'c1',
  onConfirm,
  onCancel,
}: SelectItemsContentProps) {
  const { localText } = useTranslation('PVLModalSelectItems');
  // Nothing is ticked at opening, and the options have no way to ask for it.
  const [ticked, setTicked] = useState<ItemValue[]>([]);
  // Uses the updater form, so two quick presses build on each other instead of both starting from
  // the same rendered list. The order of ticking is kept: ticking A, B and C, then unticking and
  // reticking A, gives B, C, A.
  const toggle = (value: ItemValue) => setTicked((before) => toggleItem(before, value));
  return (
    <PVLModalFrame
      title={title}
      buttons={[
        { tag: 't', size: 'l', title: localText.cancel, onPress: onCancel },
        {
          tag: 'p',
          size: 'l',
          themeShade: confirmThemeShade,
          title: confirmLabel ?? localText.confirm,
          // Confirm is not disabled for an empty selection, so callers have to expect an empty
          // array as a valid answer.
          onPress: () => onConfirm(ticked),
        },
      ]}
    >
      <DialogScrollView contentContainerStyle={styles.list}>
        {items.map((item) => (
          <PVLModalSelectItemsItem
            key={item.value}
            item={item}
            isTicked={ticked.includes(item.value)}
            onPress={() => toggle(item.value)}
          />
        ))}
      </DialogScrollView>
    </PVLModalFrame>
  );
}

type ItemProps = { item: ChoiceOption; isTicked: boolean; onPress: () => void };

/**
 * The surface carries the checkbox role and takes the press. It reports no value of its own; the
 * parent's closure knows which item it belongs to.
 */
function PVLModalSelectItemsItem({ item, isTicked, onPress }: ItemProps) {
  return (
    <PVLTouchableSurface
      role="checkbox"
      aria-checked={isTicked}
      themeShade="s1"
      onPress={onPress}
      style={styles.row}
    >
      <PVLCheckBox value={isTicked} />
      <View style={styles.labels}>
        <PVLLabel tag="b2">{item.label}</PVLLabel>
        <PVLLabel empty tag="c1Mono" odd="t2">
          {item.subLabel}
        </PVLLabel>
      </View>
    </PVLTouchableSurface>
  );
}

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
  // As with the ticking dialog, the cast changes types alone. The records come back in the
  // caller's own Item type, so fields beyond those of SortableItem stay available.
  useImperativeHandle(
    ref,
    () => ({ displaySortItems: open as PVLModalSortItemsHandle['displaySortItems'] }),
    [open],
  );
  // Rows are moved by dragging, so the sheet's own swipe is switched off to leave that gesture to
  // the list.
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
  // Begins as the given array, so confirming without moving a row resolves with that very array
  // and not a copy.
  const [sorted, setSorted] = useState(items);
  // The list receives items as its initial data rather than sorted: it manages the order during a
  // drag itself and reports each new order, which is stored here solely for confirm.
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

/**
 * In a row, labels takes the width beside the checkbox. The sub-label shares the label's baseline
 * and wraps below it when both do not fit.
 */
const styles = StyleSheet.create({
  list: { gap: 2, padding: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 48,
    paddingHorizontal: 8,
    paddingVertical: 4,
  },
  labels: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 8,
  },
});
