/*
 * Stacks an icon, a title and a text, centred, at the top of a dialog. Without an iconName the
 * icon is left out altogether, while both labels are rendered even when they have no text.
 */
import { StyleSheet, View } from 'react-native';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type PVLModalHeaderIconProps = { iconName?: string; title?: string; text?: string };

/** The head of a dialog that asks or tells something. */
export function PVLModalHeaderIcon({ iconName, title, text }: PVLModalHeaderIconProps) {
  return (
    <View style={styles.head}>
      {iconName ? <PVLIcon name={iconName} size={56} /> : null}
      <PVLLabel empty tag="h5" textAlign="center">
        {title}
      </PVLLabel>
      <PVLLabel empty tag="b1" odd="t2" textAlign="center">
        {text}
      </PVLLabel>
    </View>
  );
}

const styles = StyleSheet.create({ head: { alignItems: 'center', gap: 8 } });
