/*
 * Lists texts with a check mark before each; the text is also the React key, so the texts of one
 * list must differ.
 */
import { StyleSheet, View } from 'react-native';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type CheckListProps = { texts: readonly string[]; iconSize?: number };

export const CheckList = ({ texts, iconSize }: CheckListProps) => (
  <View style={styles.list}>
    {texts.map((text) => (
      <View key={text} style={styles.row}>
        <PVLIcon name="check" size={iconSize} themeShadeAlt="ms" />
        <PVLLabel tag="b3">{text}</PVLLabel>
      </View>
    ))}
  </View>
);

/**
 * The list is as wide as its longest row and centred as a whole, which keeps the check marks in
 * one column.
 */
const styles = StyleSheet.create({
  list: { alignSelf: 'center', maxWidth: '100%', gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
