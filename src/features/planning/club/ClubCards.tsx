import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { WidgetCard } from '@/features/shared/WidgetCard';
import { NVLRoundMasked } from '@/ui/nvl/masks/NVLRoundMasked';
import { formColumn } from '@/ui/shared/layout/formColumn';

const margin = 24;

/** A column of cards that keep round corners while they scroll under the header. */
export const MaskedScrollView = ({ gap, children }: { gap: number; children: ReactNode }) => (
  <View style={styles.column}>
    <ScrollView contentContainerStyle={[styles.content, { gap }]}>{children}</ScrollView>
    <NVLRoundMasked padding={[margin, margin]} style={styles.mask} />
  </View>
);

/** A card of the club's page, whose content keeps clear of its edges. */
export const ClubCard = ({ children, ...card }: ComponentProps<typeof WidgetCard>) => (
  <WidgetCard {...card}>
    <View style={styles.cardContent}>{children}</View>
  </WidgetCard>
);

const styles = StyleSheet.create({
  column: { ...formColumn, flex: 1 },
  content: { padding: margin, paddingTop: 8 },
  mask: { position: 'absolute', top: 0, left: 0, right: 0 },
  cardContent: { gap: 12, paddingTop: 6, paddingBottom: 12, paddingHorizontal: 16 },
});
