/*
 * Lays out a touchable row: an optional icon, a title over an optional subtitle, and at the right
 * end either a text or a chevron. The parts share the shade of the row, and the remaining touch
 * props pass through to the surface.
 */
import { StyleSheet, View } from 'react-native';
import { NVLTouchableSurface, type NVLTouchableSurfaceProps } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon, type NVLIconProps } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel, type NVLLabelStyle } from '@/ui/nvl/text/NVLLabel';

export type NVLButtonLabelProps = Omit<NVLTouchableSurfaceProps, 'children' | 'disabled'> & {
  onPress: () => void;
  title?: string | null;
  /**
   * Null or undefined leaves the second line out, but an empty string still draws an empty label.
   */
  subTitle?: string | null;
  /** Shown in place of the chevron. A blank leaves that place empty. */
  rightTitle?: string | null;
  /**
   * May bring its own size or shade, which then replace the 22 and the shade of the row.
   */
  iconProps?: NVLIconProps;
  /**
   * Blocks presses like `isDisabled`; the row draws no sign of loading itself.
   */
  isLoading?: boolean;
  isDisabled?: boolean;
  subTitleNumberOfLines?: number;
  /**
   * Applies to the right title too, whose alignment and greatest width are set after it and so
   * stay.
   */
  textStyle?: NVLLabelStyle;
  subTitleStyle?: NVLLabelStyle;
};

/** A row that leads somewhere. */
export function NVLButtonLabel({
  title,
  subTitle,
  rightTitle,
  iconProps,
  themeShade,
  isLoading = false,
  isDisabled = false,
  subTitleNumberOfLines = 1,
  style,
  textStyle,
  subTitleStyle,
  ...touchable
}: NVLButtonLabelProps) {
  // The right title is tested for being truthy: a single space takes the chevron's place, while an
  // empty string brings the chevron back.
  return (
    <NVLTouchableSurface
      {...touchable}
      themeShade={themeShade}
      disabled={isLoading || isDisabled}
      style={[styles.row, style]}
    >
      {iconProps ? <NVLIcon size={22} themeShade={themeShade} {...iconProps} /> : null}
      <View style={styles.texts}>
        <NVLLabel themeShade={themeShade} style={[styles.text, textStyle]}>
          {title}
        </NVLLabel>
        {typeof subTitle === 'string' ? (
          <NVLLabel
            themeShade={themeShade}
            numberOfLines={subTitleNumberOfLines}
            style={[styles.text, subTitleStyle]}
          >
            {subTitle}
          </NVLLabel>
        ) : null}
      </View>
      {rightTitle ? (
        <NVLLabel themeShade={themeShade} style={[styles.text, textStyle, styles.right]}>
          {rightTitle}
        </NVLLabel>
      ) : (
        <NVLIcon name="chevron-right" themeShade={themeShade} style={styles.chevron} />
      )}
    </NVLTouchableSurface>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  texts: { flex: 1, gap: 2 },
  text: { fontSize: 12, fontWeight: '600', textAlign: 'left' },
  right: { maxWidth: '45%', textAlign: 'right' },
  // The glyph has an empty margin of its own.
  chevron: { marginRight: -8 },
});
