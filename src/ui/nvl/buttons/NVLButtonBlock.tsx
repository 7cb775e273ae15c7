/*
 * Stacks an optional icon and an optional title on a touchable surface. One shade, 'surface' by
 * default, serves the surface and both parts, and props not named here, such as the press handler,
 * go on to the surface.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { ContentShades } from '@/ui/nvl/shades/shadeRules';
import { NVLTouchableSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon, type NVLIconProps } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel, type NVLLabelStyle } from '@/ui/nvl/text/NVLLabel';

type NVLButtonBlockProps = ContentShades & {
  onPress: () => void;
  /**
   * An empty string draws no label, just like a missing title.
   */
  title?: string;
  /**
   * Spread after the shades of the block, so a shade set here wins for the icon alone.
   */
  iconProps?: NVLIconProps;
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: NVLLabelStyle;
  /** For a block without a title. */
  'aria-label'?: string;
};

/** An icon over a small caption. */
export function NVLButtonBlock({
  title,
  iconProps,
  themeShade = 'surface',
  themeShadeAlt,
  isDisabled,
  style,
  textStyle,
  ...touchable
}: NVLButtonBlockProps) {
  // The cap on font scaling lets the title grow from 10 to 14 at most, unless `textStyle` sets
  // another size.
  return (
    <NVLTouchableSurface
      {...touchable}
      themeShade={themeShade}
      disabled={isDisabled}
      style={[styles.block, style]}
    >
      {iconProps ? (
        <NVLIcon themeShade={themeShade} themeShadeAlt={themeShadeAlt} {...iconProps} />
      ) : null}
      {title ? (
        <NVLLabel
          themeShade={themeShade}
          maxFontSizeMultiplier={1.4}
          style={[styles.title, textStyle]}
        >
          {title}
        </NVLLabel>
      ) : null}
    </NVLTouchableSurface>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', justifyContent: 'center', gap: 4, minWidth: 44, padding: 10 },
  title: { fontSize: 10 },
});
