import { useState } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

/**
 * Scrolls what doesn't fit into a dialog. What fits lies still, so that a swipe on it moves the
 * whole panel.
 */
export function DialogScrollView({ style, ...scroll }: ScrollViewProps) {
  const [room, setRoom] = useState(0);
  const [height, setHeight] = useState(0);
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...scroll}
      scrollEnabled={height > room + 1}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      onContentSizeChange={(_width, contentHeight) => setHeight(contentHeight)}
      style={[styles.scroll, style]}
    />
  );
}

const styles = StyleSheet.create({ scroll: { flexGrow: 0, flexShrink: 1 } });
