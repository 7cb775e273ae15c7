/*
 * Lays out one question of a form, with the title and an optional note grouped closely above the
 * input that is passed as children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type StepBlockProps = { title: string; note?: string; children: ReactNode };

/**
 * A title holding " ?" gets a no-break space at the first such place.
 */
export const StepBlock = ({ title, note, children }: StepBlockProps) => (
  <View style={styles.block}>
    <View style={styles.heading}>
      {/* A French question mark stays on the line of its word. */}
      <PVLLabel tag="h5">{title.replace(' ?', '\u00a0?')}</PVLLabel>
      <PVLLabel tag="b3" odd="t2" empty>
        {note}
      </PVLLabel>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  block: { flex: 1, gap: 24, paddingTop: 8 },
  heading: { gap: 8 },
});
