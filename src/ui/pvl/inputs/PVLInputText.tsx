/*
 * Draws a labelled text field with optional icons, an action at its right end and messages below
 * it. The caller's `value` passes through `useTypedText`, which is told of typing and of leaving
 * the field and returns the text to show. State, such as focus, an error or being disabled, is
 * turned into one border colour and one shade before rendering. Props that are not taken out by
 * name go on to the `TextInput`, where they override the defaults set before them but not the
 * handlers and the styling set after them.
 */
import { type ComponentProps, useId, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon, type PVLIconProps } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { autoCompleteOf } from '@/ui/shared/typing/autoCompleteOf';
import { growsWithText } from '@/ui/shared/typing/growsWithText';
import { useTypedText } from '@/ui/shared/typing/useTypedText';
import { addAlpha } from '@/ui/theme/colors';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { accentColor } from '@/ui/theme/pvlPalette';

/**
 * `style` is left out of the native props because here it belongs to the outer column, not to the
 * text input.
 */
export type PVLInputTextProps = Omit<TextInputProps, 'style'> & {
  ref?: ComponentProps<typeof TextInput>['ref'];
  label?: string;
  subLabel?: string;
  size?: 's' | 'm';
  disabled?: boolean;
  themeShade?: PVLShade;
  themeShadeBorder?: PVLShade;
  /** `true` marks the field without a text of its own. */
  errorMessage?: string | boolean | null;
  successMessage?: string | null;
  iconL?: string | PVLIconProps;
  iconR?: string | PVLIconProps;
  iconActionR?: PVLIconProps & { 'aria-pressed'?: boolean; onPress: () => void };
  style?: StyleProp<ViewStyle>;
};

export function PVLInputText({
  label,
  subLabel,
  value,
  onChange,
  size = 'm',
  disabled = false,
  themeShade = 's1',
  themeShadeBorder = 'b2',
  errorMessage,
  successMessage,
  iconL,
  iconR,
  iconActionR,
  multiline = false,
  onFocus,
  onBlur,
  style,
  ...input
}: PVLInputTextProps) {
  const { palette } = useContextTheme();
  const { shownText, noteTyped, noteLeft } = useTypedText(value);
  const [hasFocus, setHasFocus] = useState(false);
  const messageId = useId();
  const { fontScale } = useWindowDimensions();

  // Being disabled overrides the caller's shade, for the surface, the text colour and the icons
  // alike.
  const shade = disabled ? 's2' : themeShade;
  const textColor = palette[shade].on;
  const left = iconOf(iconL);
  const right = iconOf(iconR);
  // On a phone `numberOfLines` only limits the height.
  const minHeight = 2 * multilinePadding + (input.numberOfLines ?? 1) * lineHeight * fontScale;
  // An error of `true` gives an empty text: the field is still marked as invalid, but no error
  // line appears.
  const errorText = typeof errorMessage === 'string' ? errorMessage : '';
  // Both messages can show at once; a screen reader then gets them as two lines, the error first.
  const message = [errorText, successMessage].filter(Boolean).join('\n');

  // Later lines win, so the order is the ranking: disabled, focus, success, error and last the
  // caller's own border. A focused field with an error thus has the focus colour until it is left.
  let borderColor = palette[themeShadeBorder].raw;
  if (errorMessage) borderColor = accentColor(palette, 'md');
  if (successMessage) borderColor = palette.ss.on;
  if (hasFocus) borderColor = accentColor(palette, 'c1');
  if (disabled) borderColor = palette[shade].raw;

  // Browsers tie the message to the field by its id, a phone's screen reader reads the hint.
  const forScreenReaders = {
    'aria-label': [label, subLabel].filter(Boolean).join(' ') || undefined,
    'aria-invalid': Boolean(errorMessage),
    'aria-describedby': message ? messageId : undefined,
    accessibilityHint: message || undefined,
  };

  return (
    <View style={[styles.column, style]}>
      {label || subLabel ? (
        <PVLLabel tag="b1">
          {label ? <PVLLabel tag="s1">{label}</PVLLabel> : null}
          {label && subLabel ? ' ' : null}
          {subLabel ? (
            <PVLLabel tag="b1" odd="t2">
              {subLabel}
            </PVLLabel>
          ) : null}
        </PVLLabel>
      ) : null}
      <PVLViewSurface
        themeShade={shade}
        style={[
          { borderWidth: 1, borderColor },
          // Twice as thick, without moving what is inside.
          hasFocus && { boxShadow: `inset 0 0 0 1px ${borderColor}` },
          multiline && styles.filling,
        ]}
      >
        <TextInput
          {...forScreenReaders}
          autoComplete={autoCompleteOf(input.textContentType)}
          editable={!disabled}
          multiline={multiline}
          placeholderTextColor={addAlpha(textColor, 0.54)}
          // The keyboard stays up on its way to the next field.
          submitBehavior={input.returnKeyType === 'next' ? 'submit' : undefined}
          {...input}
          value={shownText}
          onChange={(event) => {
            // The hook takes note before the caller's handler runs, since that handler may set a
            // new `value` in response.
            noteTyped(event);
            onChange?.(event);
          }}
          onFocus={(event) => {
            setHasFocus(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setHasFocus(false);
            // Tells the hook that typing is over before the caller hears of it, so a caller that
            // tidies its text on blur does so after the hook has been told.
            noteLeft();
            onBlur?.(event);
          }}
          style={[
            styles.input,
            size === 's' && styles.small,
            multiline && [styles.multiline, styles.filling],
            multiline && (input.numberOfLines ? { minHeight } : growsWithText),
            { color: disabled ? addAlpha(textColor, 0.7) : textColor },
            left && { paddingLeft: roomFor(left) },
            right && { paddingRight: roomFor(right) },
          ]}
        />
        {left ? (
          <View style={[styles.icon, styles.left]}>
            <PVLIcon themeShade={shade} {...left} />
          </View>
        ) : null}
        {right ? (
          <View style={[styles.icon, styles.right]}>
            <PVLIcon themeShade={shade} {...right} />
          </View>
        ) : null}
        {iconActionR ? <IconAction {...iconActionR} /> : null}
      </PVLViewSurface>
      {message ? (
        <View id={messageId} aria-live="polite" style={styles.column}>
          {errorText ? (
            <PVLLabel tag="b1" themeShadeAlt="md">
              {errorText}
            </PVLLabel>
          ) : null}
          {successMessage ? (
            <PVLLabel tag="b2" themeShade="ss">
              {successMessage}
            </PVLLabel>
          ) : null}
        </View>
      ) : null}
    </View>
  );
}

/**
 * The label and the pressed state go to the touchable part, and the remaining props to the icon,
 * so that the button is what carries the accessible name.
 */
function IconAction({
  onPress,
  'aria-label': label,
  'aria-pressed': isPressed,
  ...icon
}: NonNullable<PVLInputTextProps['iconActionR']>) {
  return (
    <Touchable
      aria-label={label}
      aria-pressed={isPressed}
      style={[styles.icon, styles.action]}
      onPress={onPress}
    >
      <PVLIcon {...icon} />
    </Touchable>
  );
}

/**
 * Used only to reserve room for an icon without a size; it is not passed on to the icon.
 */
const defaultIconSize = 20;
/**
 * Serves the height calculation alone, as the input's style sets no line height. Six lines at font
 * scale 1.5 need 2 * 14 + 6 * 17 * 1.5 = 181.
 */
const lineHeight = 17;
/**
 * Shared by the style and the minimum height, so that a change of the padding reaches both.
 */
const multilinePadding = 14;

/**
 * A plain string is short for an icon with just that name; `undefined` stays `undefined` and takes
 * up no room.
 */
const iconOf = (icon: PVLInputTextProps['iconL']): PVLIconProps | undefined =>
  typeof icon === 'string' ? { name: icon } : icon;

/**
 * Replaces the usual padding of 14 on the icon's side. An icon of 20 starts 12 from the edge and
 * ends at 32, while the text starts at 38.
 */
const roomFor = ({ size = defaultIconSize }: PVLIconProps) => 14 + size + 4;

/**
 * Icons let presses through to the field beneath them. `action` turns presses on again and must
 * therefore follow `icon` in a style list.
 */
const styles = StyleSheet.create({
  column: { gap: 6 },
  input: {
    minHeight: 46,
    paddingHorizontal: 14,
    paddingVertical: 0,
    fontFamily: foundFontFamily(),
    fontSize: 14,
    textAlignVertical: 'center',
    // The border already shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  small: { minHeight: 34, paddingVertical: 7 },
  multiline: { paddingVertical: multilinePadding, textAlignVertical: 'top' },
  /** A field that has been given a height takes it all, and scrolls beyond. */
  filling: { flexGrow: 1, flexShrink: 1 },
  icon: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  left: { left: 12 },
  right: { right: 12 },
  action: { right: 0, paddingHorizontal: 12, pointerEvents: 'auto' },
});
