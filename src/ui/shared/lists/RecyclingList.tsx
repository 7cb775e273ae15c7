import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { ComponentProps, Ref } from 'react';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';

export type RecyclingListHandle<Item> = FlashListRef<Item>;
export type RecyclingListProps<Item> = FlashListProps<Item> & {
  ref?: Ref<RecyclingListHandle<Item>>;
};

/** A long list that reuses its rows, and whose data may shrink at any time. */
export function RecyclingList<Item>(list: RecyclingListProps<Item>) {
  return (
    <FlashList
      CellRendererComponent={Cell}
      keyExtractor={keyByPlace}
      // Other filters show other rows: the list must not follow the row that was on top.
      maintainVisibleContentPosition={{ disabled: true }}
      {...list}
    />
  );
}

/** Keyed by id, a filtered list can keep a recycled row beyond its new end, and then throws. */
const keyByPlace = (_item: unknown, place: number): string => String(place);

type CellProps = ComponentProps<typeof View> & { index: number };

const Cell = ({ index: _index, onLayout, ...view }: CellProps) => (
  <View {...view} onLayout={(event) => reportLayout(onLayout, event)} />
);

/** A browser reports a row's size a moment late, and the list throws if that row is gone. */
function reportLayout(onLayout: ViewProps['onLayout'], event: LayoutChangeEvent): void {
  try {
    onLayout?.(event);
  } catch (error) {
    if (!String(error).includes('not enough layouts')) throw error;
  }
}
