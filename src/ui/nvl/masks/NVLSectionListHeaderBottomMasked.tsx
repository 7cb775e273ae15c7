/*
 * Lays out a heading row with optional icons and puts a rounding strip right below it. The strip
 * is `radius` high and has a bottom margin of minus `radius`, so with the default 8 the two add up
 * to 0 and the next content starts directly under the row, beneath the strip. That is why `radius`
 * is taken out of the other mask settings: height and margin must use the same number.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon, type NVLIconProps } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel, type NVLLabelStyle } from '@/ui/nvl/text/NVLLabel';
import { PressReach } from '@/ui/shared/touch/PressReach';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { NVLRoundMasked, type NVLRoundMaskedProps } from './NVLRoundMasked';

/**
 * The side and colour of the strip are not offered, so it keeps its defaults and rounds top
 * corners.
 */
type HeaderProps = Pick<NVLRoundMaskedProps, 'radius' | 'padding' | 'cropWidth'> & {
  title?: string | null;
  style?: StyleProp<ViewStyle>;
  styleLabel?: NVLLabelStyle;
  leftIcon?: NVLIconProps;
  /** Its `aria-label` names the button; without one the title does. */
  rightIcon?: NVLIconProps;
  /**
   * Without it the right icon is still shown, but not as a button.
   */
  onRightIconPress?: () => void;
};

/** A section's title, which also rounds the top corners of the surface under it. */
export function NVLSectionListHeaderBottomMasked({
  title,
  style,
  styleLabel,
  leftIcon,
  rightIcon,
  onRightIconPress,
  radius = 8,
  ...mask
}: HeaderProps) {
  // The label is removed from the icon because the button around it carries the name; otherwise it
  // could be announced twice.
  const right = rightIcon && <NVLIcon {...rightIcon} aria-label={undefined} />;
  return (
    <>
      <NVLViewSurface themeShade="background" style={[styles.row, style]}>
        {leftIcon ? <NVLIcon {...leftIcon} /> : null}
        <NVLLabel headingLevel={2} style={[styles.title, styleLabel]}>
          {title}
        </NVLLabel>
        {right && onRightIconPress ? (
          <Touchable
            aria-label={rightIcon['aria-label'] ?? title ?? undefined}
            onPress={onRightIconPress}
          >
            <PressReach by={10} />
            {right}
          </Touchable>
        ) : (
          right
        )}
      </NVLViewSurface>
      {/* It takes no height, so it lies over what follows. */}
      <NVLRoundMasked {...mask} radius={radius} style={{ marginBottom: -radius, zIndex: 1 }} />
    </>
  );
}

/**
 * The title takes the free width, which pushes the right icon to the far edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 0,
  },
  title: { flex: 1, fontSize: 14, fontWeight: '700', textAlign: 'left' },
});
