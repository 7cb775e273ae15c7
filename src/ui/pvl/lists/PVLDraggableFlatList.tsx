/*
 * Shows a list whose rows can be reordered by touch, by arrow keys or through a screen reader's
 * actions. `useRowDrag` supplies the gesture, an animated top for each name and `moveBy`, which
 * the keys and actions call with a number of places. On a drop it hands back the names in their
 * new order, and the list turns these into items, stores them and reports them. Rows measure their
 * labels, and the tallest sets the height of every row.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useRowDrag } from '@/ui/shared/touch/useRowDrag';

/** `value` names the item within its list. */
export type SortableItem = { value: string; label: string };

type PVLDraggableFlatListProps<Item extends SortableItem> = {
  initialData: readonly Item[];
  /** Receives the whole list in its new order. */
  onDataChange: (items: readonly Item[]) => void;
};

/** A list that the member sorts: a long press picks a row up, or a drag at its handle. */
export function PVLDraggableFlatList<Item extends SortableItem>({
  initialData,
  onDataChange,
}: PVLDraggableFlatListProps<Item>) {
  // Seeded once: from then on the order lives here, and a new `initialData` does not replace it.
  const [items, setItems] = useState(initialData);
  // All rows are as high as the longest name needs.
  const [labelHeight, setLabelHeight] = useState(40);
  // With labels up to 40 high a row takes 56; the list's full height is this times the number of
  // items.
  const rowHeight = labelHeight + 16;

  const { gesture, tops, lifted, moveBy, listProps, contentRef } = useRowDrag({
    names: initialData.map(({ value }) => value),
    rowHeight,
    handleWidth: 48,
    onDrop: (names) => {
      // Looks each item up by its name, in the new order. A name without an item adds an empty
      // array, which `flatMap` drops, so no gap reaches the caller.
      const sorted = names.flatMap((name) => items.find(({ value }) => value === name) ?? []);
      setItems(sorted);
      onDataChange(sorted);
    },
  });

  return (
    <Animated.ScrollView {...listProps} style={styles.list}>
      <GestureDetector gesture={gesture} touchAction="pan-y">
        <View ref={contentRef} style={{ height: items.length * rowHeight }}>
          {items.map(({ value, label }, place) => (
            <Row
              key={value}
              name={value}
              label={label}
              place={place}
              lastPlace={items.length - 1}
              height={rowHeight}
              top={tops[value]}
              lifted={lifted}
              onMove={(places) => moveBy(value, places)}
              onMeasure={(needed) => setLabelHeight((present) => Math.max(present, needed))}
            />
          ))}
        </View>
      </GestureDetector>
    </Animated.ScrollView>
  );
}

type RowProps = {
  name: string;
  label: string;
  place: number;
  lastPlace: number;
  height: number;
  /**
   * A row whose name has no top yet is drawn at 0.
   */
  top?: SharedValue<number>;
  lifted: SharedValue<string | null>;
  onMove: (places: number) => void;
  /**
   * The list keeps the larger of the present and the reported height, so rows only grow: a label
   * of 60 makes every row 76, and a later one of 20 changes nothing.
   */
  onMeasure: (labelHeight: number) => void;
};

function Row({ name, label, place, lastPlace, height, top, lifted, onMove, onMeasure }: RowProps) {
  // Reads the shared values inside the animated style, so a drag moves the row without rendering
  // the list again. The lifted row gets the higher `zIndex` because it passes over its neighbours.
  const rowStyle = useAnimatedStyle(() => {
    const isLifted = lifted.get() === name;
    return {
      opacity: isLifted ? 0.6 : 1,
      zIndex: isLifted ? 1 : 0,
      transform: [{ translateY: top?.get() ?? 0 }, { scale: isLifted ? 1.03 : 1 }],
    };
  }, [lifted, name, top]);
  // The handle disappears while its own row is lifted but keeps its space, so the label does not
  // shift.
  const handleStyle = useAnimatedStyle(
    () => ({ opacity: lifted.get() === name ? 0 : 1 }),
    [lifted, name],
  );

  // To assistive technology a row is a slider whose value is its place, counted from 1. An
  // increment therefore moves it down the list: the first of five rows goes from 1 to 2.
  return (
    <Animated.View
      accessible
      role="slider"
      tabIndex={0}
      aria-label={label}
      aria-valuemin={1}
      aria-valuemax={lastPlace + 1}
      aria-valuenow={place + 1}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        onMove(nativeEvent.actionName === 'increment' ? 1 : -1)
      }
      onKeyDown={(event) => {
        const places = { ArrowDown: 1, ArrowUp: -1 }[event.nativeEvent.key];
        // Other keys, Tab among them, keep their usual effect.
        if (!places) return;
        // Otherwise the arrow key would also scroll the list.
        event.preventDefault();
        onMove(places);
      }}
      style={[styles.row, { height }, rowStyle]}
    >
      <Animated.View style={handleStyle}>
        <PVLIcon name="drag-vertical" />
      </Animated.View>
      <PVLLabel
        tag="s1"
        flex={1}
        onLayout={({ nativeEvent }) => onMeasure(nativeEvent.layout.height)}
      >
        {label}
      </PVLLabel>
    </Animated.View>
  );
}

/**
 * Rows lie outside the normal flow and all start at the same spot, so `translateY` alone sets them
 * apart. They give their parent no height, which is why the list sets it explicitly.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
  },
});
