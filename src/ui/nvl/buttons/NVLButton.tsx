/*
 * Draws a pressable row of icons and a caption, with dots for the time of loading, and exports
 * those dots for use elsewhere. The button turns its props into one shade for the fill and one for
 * the content, and passes the latter to icons, caption and dots alike. Caption and dots also share
 * one text style, from which the dots read their font size.
 */
import type { ReactNode } from 'react';
import {
  type AccessibilityProps,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { hasRipple } from '@/platform/ripple';
import { shadeOf } from '@/ui/nvl/shades/shadeRules';
import { NVLIcon, type NVLIconProps } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel, type NVLLabelStyle } from '@/ui/nvl/text/NVLLabel';
import { thinLine } from '@/ui/shared/layout/thinLine';
import { AnimatedDots } from '@/ui/shared/progress/AnimatedDots';
import { addAlpha } from '@/ui/theme/colors';
import { type NVLShade, useNVLTheme } from '@/ui/theme/NVLThemeProvider';

export type NVLButtonProps = Pick<AccessibilityProps, 'aria-label'> & {
  onPress: () => void;
  /**
   * An empty string counts as a title and shows an empty caption; null or undefined lets the
   * children through.
   */
  title?: string | null;
  /** Shown in place of a missing title. */
  children?: ReactNode;
  /**
   * Fills the button. With `unfilledStyle` it colours the border and goes to the caption as its
   * alternative shade instead.
   */
  themeShade?: NVLShade;
  /** The background of an unfilled button. */
  themeShadeBackground?: NVLShade;
  unfilledStyle?: boolean;
  /** A text button: no background, border or side padding. */
  clearStyle?: boolean;
  /**
   * Blocks presses and dims the button just as `isDisabled` does.
   */
  isLoading?: boolean;
  isDisabled?: boolean;
  /** Keeps no room for the loading dots. */
  hideLoader?: boolean;
  iconProps?: NVLIconProps;
  iconPropsRight?: NVLIconProps;
  style?: StyleProp<ViewStyle>;
  textStyle?: NVLLabelStyle;
  /** Of a button that stays chosen. */
  'aria-pressed'?: boolean;
};

export function NVLButton({
  onPress,
  title,
  children,
  themeShade = 'c1',
  themeShadeBackground = 'surface',
  unfilledStyle = false,
  clearStyle = false,
  isLoading = false,
  isDisabled = false,
  hideLoader = false,
  iconProps,
  iconPropsRight,
  style,
  textStyle,
  ...aria
}: NVLButtonProps) {
  const { palette } = useNVLTheme();
  const disabled = isLoading || isDisabled;
  const fillShade = unfilledStyle ? themeShadeBackground : themeShade;
  // With the default shades a filled button gets 'c1', an unfilled one 'surface', and a clear one
  // 'background', whatever `unfilledStyle` says, since it draws no fill of its own to stand out
  // from.
  const contentShade = clearStyle ? 'background' : fillShade;
  const colors = {
    backgroundColor: shadeOf(palette, fillShade, 'background').raw,
    borderColor: shadeOf(palette, themeShade, 'c1').alt,
  };
  // The caller's style comes last, so its font size replaces the 14 here. Spacer, caption and dots
  // all take this array; with different ones the two sides would no longer be equally wide.
  const captionStyle = [styles.caption, textStyle];

  // An icon without a size takes the font size of `textStyle`, not the 14 of the caption. The
  // shade stands after the spread, so one set in the icon's own props is overridden, while its
  // style can still change the gap.
  const renderIcon = (icon: NVLIconProps, gap: ViewStyle) => (
    <NVLIcon
      {...icon}
      size={icon.size ?? StyleSheet.flatten(textStyle)?.fontSize}
      themeShade={contentShade}
      style={[gap, icon.style]}
    />
  );

  // The dots are laid out whether or not the button is loading, so the caption keeps its place
  // when loading starts. The caller's style is last and can override even the dimming.
  return (
    <Pressable
      {...aria}
      role="button"
      aria-busy={isLoading}
      accessibilityState={{ selected: aria['aria-pressed'] }}
      disabled={disabled}
      onPress={() => onPress()}
      android_ripple={{
        color: addAlpha(shadeOf(palette, themeShadeBackground, 'surface').on, 0.05),
        foreground: true,
      }}
      style={({ pressed }) => [
        styles.button,
        !clearStyle && [styles.framed, colors],
        pressed && !hasRipple && styles.pressed,
        disabled && styles.disabled,
        style,
      ]}
    >
      {clearStyle || hideLoader ? null : <NVLAnimatedDots.Spacer textStyle={captionStyle} />}
      {iconProps ? renderIcon(iconProps, styles.before) : null}
      {typeof title === 'string' ? (
        <NVLLabel
          themeShade={contentShade}
          themeShadeAlt={unfilledStyle ? themeShade : undefined}
          style={captionStyle}
        >
          {title}
        </NVLLabel>
      ) : (
        children
      )}
      {iconPropsRight ? renderIcon(iconPropsRight, styles.after) : null}
      {hideLoader ? null : (
        <NVLAnimatedDots themeShade={contentShade} isVisible={isLoading} textStyle={captionStyle} />
      )}
    </Pressable>
  );
}

type SpacerProps = { numberOfDots?: number; textStyle?: NVLLabelStyle };
type NVLAnimatedDotsProps = SpacerProps & { themeShade?: NVLShade; isVisible?: boolean };

/**
 * The font size has to be read out of the flattened style because `AnimatedDots` takes it as a
 * number; a style without one gives 0.
 */
export function NVLAnimatedDots({ themeShade = 'c1', textStyle, ...dots }: NVLAnimatedDotsProps) {
  return (
    <AnimatedDots
      {...dots}
      fontSize={StyleSheet.flatten(textStyle)?.fontSize ?? 0}
      dot={
        <NVLLabel themeShade={themeShade} style={textStyle}>
          .
        </NVLLabel>
      }
    />
  );
}

/** As wide as the dots: on the other side of a caption it keeps the caption centred. */
NVLAnimatedDots.Spacer = (props: SpacerProps) => <NVLAnimatedDots {...props} />;

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    paddingVertical: 8,
    borderRadius: 4,
    overflow: 'hidden',
  },
  framed: { paddingHorizontal: 12, borderWidth: thinLine },
  caption: { fontSize: 14, fontWeight: '600' },
  before: { marginRight: 5 },
  after: { marginLeft: 5 },
  pressed: { opacity: 0.8 },
  disabled: { opacity: 0.5 },
});
