import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NVLButton, type NVLButtonProps } from '@/ui/nvl/buttons/NVLButton';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLLabel, type NVLLabelStyle } from '@/ui/nvl/text/NVLLabel';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { useCoveredHeight, useLayerInsets } from '@/ui/shared/modal/useLayerInsets';

type NVLModalPanelProps = {
  /** Callers pass on what a server sent: anything but a text is left out. */
  title?: unknown;
  /** Replaces the title's own style. */
  titleStyle?: NVLLabelStyle;
  /** Scrolls together with the title when the screen is too small. */
  children?: ReactNode;
  /** Stays in sight under the content, above the keyboard too. */
  field?: ReactNode;
  /** The last thing in the panel. */
  confirm?: NVLButtonProps;
  /** Stands apart, under the panel. */
  cancel: NVLButtonProps;
};

export const dialogTitleStyle = { fontWeight: '600' } as const;

/** The layout of every dialog of this kit. */
export function NVLModalPanel({
  title,
  titleStyle,
  children,
  field,
  confirm,
  cancel,
}: NVLModalPanelProps) {
  const insets = useLayerInsets();
  const isOverKeyboard = useCoveredHeight() > 0;
  const hasTitle = typeof title === 'string';
  return (
    <View style={[styles.column, { paddingBottom: margin + (isOverKeyboard ? 0 : insets.bottom) }]}>
      <NVLViewSurface style={styles.panel}>
        {hasTitle || children ? (
          <DialogScrollView contentContainerStyle={styles.content}>
            {hasTitle ? (
              <NVLLabel
                headingLevel={2}
                themeShade="surface"
                style={titleStyle ?? dialogTitleStyle}
              >
                {title}
              </NVLLabel>
            ) : null}
            {children}
          </DialogScrollView>
        ) : null}
        {field}
        {confirm ? <NVLButton themeShade="c2" {...confirm} style={styles.button} /> : null}
      </NVLViewSurface>
      <NVLButton themeShade="surface" {...cancel} style={[styles.button, styles.apart]} />
    </View>
  );
}

const margin = 12;

const styles = StyleSheet.create({
  column: { flexShrink: 1, gap: 8, padding: margin },
  panel: { flexShrink: 1, gap: 16, padding: 16 },
  // The padding leaves room for the focus ring of what scrolls in here.
  content: { gap: 12, padding: 2 },
  button: { minHeight: 48 },
  apart: { borderRadius: 8 },
});
