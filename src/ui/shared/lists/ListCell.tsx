import type { ComponentProps } from 'react';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';

function reportLayout(onLayout: ViewProps['onLayout'], event: LayoutChangeEvent): void {
  try {
    onLayout?.(event);
  } catch (error) {
    if (!String(error).includes('not enough layouts')) throw error;
  }
}

type ListCellProps = ComponentProps<typeof View> & { index: number };

/**
 * The `CellRendererComponent` of a list that can shrink. A browser reports a row's size a moment
 * late, and the list throws when it has no such row any more.
 */
export const ListCell = ({ index: _index, onLayout, ...view }: ListCellProps) => (
  <View {...view} onLayout={(event) => reportLayout(onLayout, event)} />
);
