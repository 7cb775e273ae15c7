/*
 * Sets a title and a pressable link on one baseline, the title taking the width that the link
 * leaves over, and hands presses to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';

type RowHeaderProps = { title: string; link: string; onPress(): void };

/** The title of a row of cards, with the link to all of them. */
export const RowHeader = ({ title, link, onPress }: RowHeaderProps) => (
  <View style={styles.row}>
    <PVLLabel tag="h5" flex={1}>
      {title}
    </PVLLabel>
    <Touchable aria-label={`${link}, ${title}`} onPress={onPress} style={styles.link}>
      <PVLLabel tag="b2">{link}</PVLLabel>
    </Touchable>
  </View>
);

/**
 * The row pads its left side alone, because the link's own padding forms the right edge and
 * enlarges the area to touch.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', paddingLeft: 16 },
  link: { paddingVertical: 12, paddingHorizontal: 16 },
});
