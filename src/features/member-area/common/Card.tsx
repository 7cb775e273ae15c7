/*
 * Lays out a page section as a surface with an optional heading row above its children. The action
 * belongs to that row, so without a title it is not shown either.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PressReach } from '@/ui/shared/touch/PressReach';
import { Touchable } from '@/ui/shared/touch/Touchable';

type CardProps = {
  title?: string;
  /** A link beside the title. */
  action?: { label: string; onPress(): void };
  children?: ReactNode;
};

/** One section of a page, from edge to edge. */
export function Card({ title, action, children }: CardProps) {
  // The action's spoken label adds the title, as in "See all: Invoices", because several cards may
  // carry the same visible word.
  return (
    <PVLViewSurface themeShade="s1" style={styles.card}>
      {title ? (
        <View style={styles.head}>
          <PVLLabel tag="h6" flex={1}>
            {title}
          </PVLLabel>
          {action ? (
            <Touchable aria-label={`${action.label}: ${title}`} onPress={action.onPress}>
              <PressReach by={12} />
              <PVLLabel tag="b2">{action.label}</PVLLabel>
            </Touchable>
          ) : null}
        </View>
      ) : null}
      {children}
    </PVLViewSurface>
  );
}

/**
 * The radius of 0 keeps the corners square where the card meets the screen edges.
 */
const styles = StyleSheet.create({
  card: { gap: 12, paddingHorizontal: 16, paddingVertical: 20, borderRadius: 0 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});
