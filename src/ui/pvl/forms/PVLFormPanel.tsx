import { Children, cloneElement, Fragment, isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { EditFormLine } from './PVLFormLine';

type LineProps = { onEdit?: EditFormLine };

type PVLFormPanelProps = {
  title?: string;
  /** Takes every edit of the panel's rows, told apart by their names. */
  onEdit?: EditFormLine;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

export function PVLFormPanel({ title, onEdit, children, style }: PVLFormPanelProps) {
  return (
    <View style={[styles.column, style]}>
      <PVLLabel tag="c2" odd="t2" empty>
        {title}
      </PVLLabel>
      <PVLViewSurface themeShade="s2">
        {Children.toArray(children).map((child, index) => (
          <Fragment key={isValidElement(child) ? child.key : index}>
            {index > 0 ? <PVLSeparator style={styles.separator} /> : null}
            {onEdit && isValidElement<LineProps>(child) && isComponent(child.type)
              ? cloneElement(child, { onEdit })
              : child}
          </Fragment>
        ))}
      </PVLViewSurface>
    </View>
  );
}

const isComponent = (type: unknown) => typeof type === 'function' || typeof type === 'object';

const styles = StyleSheet.create({
  column: { gap: 8 },
  separator: { marginHorizontal: 12 },
});
