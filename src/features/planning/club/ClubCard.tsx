import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { WidgetCard } from '@/features/shared/widgets/WidgetCard';

/** A card of the club's page, whose content keeps clear of its edges. */
export const ClubCard = ({ children, ...card }: ComponentProps<typeof WidgetCard>) => (
  <WidgetCard {...card}>
    <View style={styles.content}>{children}</View>
  </WidgetCard>
);

const styles = StyleSheet.create({
  content: { gap: 12, paddingTop: 6, paddingBottom: 12, paddingHorizontal: 16 },
});
