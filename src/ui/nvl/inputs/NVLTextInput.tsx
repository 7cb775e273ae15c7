/*
 * Draws a text field whose label moves between the field and a place above the text, with an
 * optional mask, icon and error line. The input's events reach two helpers as well as the caller's
 * handlers: useTypedText supplies the shown text, and useFloatingLabel tracks text and focus to
 * place the label. The animated rise drives the label's margin and font size, while the plain
 * raised flag decides whether the placeholder may show.
 */
import { type ComponentProps, type ReactNode, useEffect, useId, useState } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { contentColor, shadeOf } from '@/ui/nvl/shades/shadeRules';
import { NVLIcon, type NVLIconProps } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { autoCompleteOf } from '@/ui/shared/typing/autoCompleteOf';
import { growsWithText } from '@/ui/shared/typing/growsWithText';
import { useTypedText } from '@/ui/shared/typing/useTypedText';
import { addAlpha } from '@/ui/theme/colors';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { type NVLShade, useNVLTheme } from '@/ui/theme/NVLThemeProvider';

type FieldIcon = Partial<NVLIconProps> & { onPress?: () => void };

type NVLTextInputProps = Omit<TextInputProps, 'style'> & {
  ref?: ComponentProps<typeof TextInput>['ref'];
  label?: string;
  /** An empty text keeps the line free for a later message. */
  errorMessage?: string | null;
  /** With `onPress` the icon is a button, named by its `aria-label`. */
  iconProps?: FieldIcon;
  /** Lies over the field exactly where its text does. */
  mask?: ReactNode;
  themeShade?: NVLShade;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
};

/**
 * Exported so that other fields can draw the same rule, as NVLSelectPicker does.
 */
export const fieldRuleColor = '#acacac';
const sidePadding = 12;
const iconRoom = 40;

/**
 * The handlers taken out here are wrapped below. The remaining props are spread after the computed
 * ones, so a caller's own autoComplete or aria-label wins.
 */
export function NVLTextInput({
  label,
  value,
  errorMessage,
  iconProps,
  mask,
  themeShade,
  style,
  inputStyle,
  placeholder,
  onChange,
  onChangeText,
  onFocus,
  onBlur,
  ...input
}: NVLTextInputProps) {
  const { palette } = useNVLTheme();
  const { fontScale } = useWindowDimensions();
  const { shownText, noteTyped, noteLeft } = useTypedText(value);
  // A field without a value places its label by defaultValue, and then follows typing through
  // noteText.
  const floating = useFloatingLabel(value ?? input.defaultValue ?? '');
  const messageId = useId();

  const { raw, on } = shadeOf(palette, themeShade, 'surface');
  const accent = contentColor(palette, {
    themeShade: themeShade ?? 'surface',
    themeShadeAlt: 'c1',
  });
  let borderBottomColor = floating.hasFocus ? palette.c1.raw : fieldRuleColor;
  // Comes after the focus colour, so an error shows even while the field has focus.
  if (errorMessage) borderBottomColor = palette.error.raw;

  // Maps the rise from 0 to 1 onto a scaled size. At a font scale of 1.5, between(14, 10) runs
  // from 21 in the field to 15 above the text.
  const between = (inside: number, raised: number) =>
    floating.rise.interpolate({
      inputRange: [0, 1],
      outputRange: [inside * fontScale, raised * fontScale],
    });
  // Shared by the input and the mask, which would drift apart with separate paddings. Multiline
  // text starts lower, at 23 instead of 15.
  const textBox = {
    minHeight: 49 * fontScale,
    paddingTop: (input.multiline ? 23 : 15) * fontScale,
    paddingLeft: sidePadding,
    paddingRight: iconProps ? iconRoom : sidePadding,
  };
  // A long text scrolls up behind the label.
  const labelCover = input.multiline &&
    floating.isRaised && { right: sidePadding, backgroundColor: raw };
  // Browsers tie the message to the field by its id, a phone's screen reader reads the hint.
  const forScreenReaders = {
    'aria-label': label,
    'aria-invalid': Boolean(errorMessage),
    'aria-describedby': errorMessage ? messageId : undefined,
    accessibilityHint: errorMessage || undefined,
  };

  return (
    <View style={[styles.whole, style]}>
      <View style={[styles.field, { backgroundColor: raw, borderBottomColor }]}>
        <TextInput
          {...forScreenReaders}
          autoComplete={autoCompleteOf(input.textContentType)}
          placeholderTextColor={addAlpha(on, 0.5)}
          {...input}
          placeholder={label && !floating.isRaised ? undefined : placeholder}
          value={shownText}
          onChange={(event) => {
            noteTyped(event);
            onChange?.(event);
          }}
          onChangeText={(text) => {
            floating.noteText(text);
            onChangeText?.(text);
          }}
          onFocus={(event) => {
            floating.noteFocus();
            onFocus?.(event);
          }}
          onBlur={(event) => {
            floating.noteBlur(value);
            noteLeft();
            onBlur?.(event);
          }}
          style={[
            styles.input,
            textBox,
            !label && !input.multiline && styles.centred,
            input.multiline && [styles.multiline, !input.numberOfLines && growsWithText],
            { color: on },
            inputStyle,
          ]}
        />
        {mask ? (
          <View
            aria-hidden
            style={[StyleSheet.absoluteFill, styles.mask, textBox, !label && styles.centred]}
          >
            {mask}
          </View>
        ) : null}
        <View aria-hidden style={[styles.labelBox, labelCover]}>
          <Animated.Text
            numberOfLines={1}
            allowFontScaling={false}
            style={[
              styles.label,
              { marginTop: between(11, 0), paddingTop: 5 * fontScale, fontSize: between(14, 10) },
              floating.hasFocus ? { color: accent } : { color: on, opacity: 0.5 },
            ]}
          >
            {label}
          </Animated.Text>
        </View>
        {iconProps ? <RightIcon {...iconProps} /> : null}
      </View>
      {typeof errorMessage === 'string' ? (
        <NVLLabel
          id={messageId}
          aria-live="polite"
          themeShadeAlt="error"
          style={[styles.error, { minHeight: 20 * fontScale }]}
        >
          {errorMessage}
        </NVLLabel>
      ) : null}
    </View>
  );
}

/**
 * Without a name nothing is drawn. Without onPress the icon lets presses through, so they reach
 * the field beneath.
 */
function RightIcon({ name, onPress, 'aria-label': label, ...icon }: FieldIcon) {
  if (!name) return null;
  const glyph = <NVLIcon {...icon} name={name} />;
  if (!onPress) return <View style={[styles.icon, styles.untouchable]}>{glyph}</View>;
  return (
    <Touchable aria-label={label} onPress={onPress} style={styles.icon}>
      {glyph}
    </Touchable>
  );
}

const moveTime = 200;

/**
 * Follows a field's text and focus for its label: `rise` is 0 while the label lies in the field,
 * 1 above the text. It glides for the member, and jumps when the caller changes the text.
 */
function useFloatingLabel(givenText: string) {
  // Here given is the caller's last text, and text the newest one known, typed or given. Keeping
  // both tells the echo of typing from a change made by the caller.
  const [given, setGiven] = useState(givenText);
  const [text, setText] = useState(givenText);
  const [hasFocus, setHasFocus] = useState(false);
  const [label, setLabel] = useState({ isRaised: givenText !== '', duration: 0 });
  // The initializer runs once, so one Animated.Value lasts for the field's lifetime and starts in
  // its place without a move.
  const [rise] = useState(() => new Animated.Value(label.isRaised ? 1 : 0));

  // Setting state while rendering makes React render again before the stale label is shown.
  // Storing givenText makes the condition false on that next pass, which ends the loop.
  if (givenText !== given) {
    setGiven(givenText);
    setText(givenText);
    // After typing "a", a caller that returns "a" matches text and the label is left alone. One
    // that gives another text sets the label at once, lowered if that text is empty.
    if (givenText !== text) setLabel({ isRaised: givenText !== '', duration: 0 });
  }

  // Each new label object starts one move, and the cleanup stops the one before, so two never
  // drive rise at once. The native driver is off because it cannot animate margins and font sizes.
  useEffect(() => {
    const { isRaised, duration } = label;
    const move = Animated.timing(rise, {
      toValue: isRaised ? 1 : 0,
      duration,
      useNativeDriver: false,
    });
    move.start();
    return () => move.stop();
  }, [label, rise]);

  const glide = (isRaised: boolean) => {
    // Keeping the same label object when nothing changes means that further keystrokes do not
    // restart a glide under way.
    if (isRaised !== label.isRaised) setLabel({ isRaised, duration: moveTime });
  };
  return {
    rise,
    isRaised: label.isRaised,
    hasFocus,
    // Raises the label even when the text has been emptied; sinking is decided at blur.
    noteText: (typed: string) => {
      setText(typed);
      glide(true);
    },
    noteFocus: () => {
      setHasFocus(true);
      glide(true);
    },
    // A given value counts before the typed text: with "x" typed but the value still empty, the
    // label sinks. A field without a value uses its last text.
    noteBlur: (value?: string) => {
      setHasFocus(false);
      // The caller may have refused what was typed.
      glide((value ?? text) !== '');
    },
  };
}

/**
 * The icon and the label box are positioned absolutely and take no room in the layout, so the
 * paddings of the input have to keep its text clear of them.
 */
const styles = StyleSheet.create({
  whole: { alignSelf: 'stretch' },
  field: { flexGrow: 1, borderRadius: 8, borderBottomWidth: 1 },
  input: {
    flexGrow: 1,
    paddingBottom: 0,
    fontFamily: foundFontFamily(),
    fontSize: 14,
    textAlignVertical: 'center',
    // The label and the rule already show the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  centred: { paddingTop: 0 },
  multiline: { paddingBottom: 8, textAlignVertical: 'top' },
  // Presses on the mask and the label go through to the field, and so focus it.
  mask: { justifyContent: 'center', pointerEvents: 'none' },
  labelBox: {
    position: 'absolute',
    top: 0,
    left: sidePadding,
    right: iconRoom,
    pointerEvents: 'none',
  },
  label: { fontFamily: foundFontFamily({ fontWeight: '600' }) },
  icon: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  untouchable: { pointerEvents: 'none' },
  error: { paddingTop: 3, paddingHorizontal: sidePadding, fontSize: 12, textAlign: 'left' },
});
