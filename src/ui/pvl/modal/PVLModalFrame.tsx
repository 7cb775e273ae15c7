import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { ViewKeyboardHider } from '@/ui/shared/keyboard/ViewKeyboardHider';
import { useIsTextLarge } from '@/ui/shared/text/useTextGrowth';

type PVLModalFrameProps = {
  title?: string;
  /** The buttons under the content, which share the width. */
  buttons: ComponentProps<typeof PVLButton>[];
  /** Leaves the buttons' room to the content while the keyboard is open. */
  foldsForKeyboard?: boolean;
  children: ReactNode;
};

/** A dialog in which something is chosen: the title above, the buttons below. */
export function PVLModalFrame({
  title,
  buttons,
  foldsForKeyboard = false,
  children,
}: PVLModalFrameProps) {
  const footer = (
    <>
      <PVLSeparator />
      <PVLModalFooter buttons={buttons} />
    </>
  );
  return (
    <>
      {title ? (
        <PVLLabel tag="b2" headingLevel={2} textAlign="center" style={styles.title}>
          {title}
        </PVLLabel>
      ) : null}
      <PVLSeparator />
      {children}
      {foldsForKeyboard ? <ViewKeyboardHider>{footer}</ViewKeyboardHider> : footer}
    </>
  );
}

export function PVLModalFooter({ buttons }: Pick<PVLModalFrameProps, 'buttons'>) {
  // Large letters need the whole width.
  const isRow = !useIsTextLarge();
  return (
    <View style={[styles.footer, isRow ? styles.row : styles.column]}>
      {buttons.map((button) => (
        <View key={`${button.tag} ${button.title}`} style={isRow && styles.share}>
          <PVLButton {...button} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexShrink: 0, paddingHorizontal: 16, paddingVertical: 12 },
  footer: { paddingHorizontal: 16, paddingVertical: 12 },
  row: { flexDirection: 'row', gap: 8 },
  column: { flexDirection: 'column-reverse', gap: 8 },
  share: { flex: 1 },
});
