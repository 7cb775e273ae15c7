import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type SectionProps = { title: string; children?: ReactNode };

/** A block of a long page under its centred title. */
export const Section = ({ title, children }: SectionProps) => (
  <View style={styles.section}>
    <PVLLabel tag="h5" odd="t2" textAlign="center">
      {title}
    </PVLLabel>
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: 16 } });
