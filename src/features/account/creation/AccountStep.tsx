/*
 * Lays out one step of the account form, with the pagination above the title and the fields below.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PVLPagination } from '@/ui/pvl/lists/PVLPagination';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

/**
 * `place` is the step's position among a fixed total of three, as the pagination shows it.
 */
type AccountStepProps = { place: number; title: string; children: ReactNode };

/** One step of the account form. */
export function AccountStep({ place, title, children }: AccountStepProps) {
  return (
    <View role="form" style={styles.step}>
      <PVLPagination value={place} total={3} />
      <PVLLabel tag="h4" headingLevel={1}>
        {title}
      </PVLLabel>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: 16 } });
