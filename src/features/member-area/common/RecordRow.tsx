/*
 * Draws a pressable row for one record: a caption with free content below it, then an action word
 * and a chevron. The whole surface takes the press, so the action word is only a hint and has no
 * handler of its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLTouchableSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type RecordRowProps = {
  caption: string;
  actionLabel: string;
  onPress(): void;
  children: ReactNode;
};

/** The row of an invoice, a contract, a mandate or a due. */
export function RecordRow({ caption, actionLabel, onPress, children }: RecordRowProps) {
  return (
    <PVLTouchableSurface themeShade="s1" style={styles.row} onPress={onPress}>
      <View style={styles.body}>
        <PVLLabel empty tag="c1" odd="t2">
          {caption}
        </PVLLabel>
        {children}
      </View>
      <PVLLabel odd="t2" style={styles.action}>
        {actionLabel}
      </PVLLabel>
      <PVLIcon name="chevron-right" odd="t2" />
    </PVLTouchableSurface>
  );
}

/**
 * The body takes the remaining width and the action keeps its own, so long content cannot squeeze
 * the word.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, borderRadius: 0 },
  body: { flex: 1, gap: 2 },
  action: { flexShrink: 0, marginLeft: 12, marginRight: 2 },
});
