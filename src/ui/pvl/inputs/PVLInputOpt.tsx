/*
 * Spreads a short code over single-character inputs and reports it as one string. Changed text
 * goes through `write`, which cleans it, takes out the box's old character and fills this box and
 * the ones after it. Backspace goes through `erase`, and a key equal to the held character just
 * moves on. Both `write` and `erase` end in `hold`, which updates the ref, the state and the
 * caller together, before `moveTo` shifts the focus. From that call until a box gains the focus,
 * `isMoving` changes how arriving text is read.
 */
import { useId, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputChangeEvent,
  type TextInputInstance,
  type TextInputKeyPressEvent,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { caretToEnd } from '@/ui/shared/typing/useTypedText';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { accentColor } from '@/ui/theme/pvlPalette';

/**
 * `cleanText` drops what the code may not contain and can return an empty string.
 */
type CodeType = { keyboardType: TextInputProps['keyboardType']; cleanText(text: string): string };

const codeTypes = {
  numeric: { keyboardType: 'numeric', cleanText: (text) => text.replace(/[^0-9]/g, '') },
  'numeric+upper': {
    keyboardType: 'default',
    // Upper case comes first, or the filter would drop small letters: `b7` becomes `B7`.
    cleanText: (text) => text.toUpperCase().replace(/[^0-9A-Z]/g, ''),
  },
} satisfies Record<string, CodeType>;

type PVLInputOptProps = {
  label?: string;
  /**
   * Read at the first render; characters beyond `maxLength` are left out.
   */
  defaultValue?: string;
  /**
   * Gets the boxes joined without gaps, so 1, an empty box and 3 arrive as `13`. It is not called
   * for `defaultValue`.
   */
  onValueChange?: (value: string) => void;
  maxLength?: number;
  style?: StyleProp<ViewStyle>;
  /**
   * A string is shown below the boxes; `true` marks them as invalid without a text.
   */
  errorMessage?: string | boolean | null;
  type?: keyof typeof codeTypes;
  /** The keyboard's "done". */
  onSubmitEditing?: () => void;
};

/** Quick fingers type or paste beside a box's old character before it is selected. */
function withoutOld(text: string, old: string, room: number, isBeforeOld: boolean): string {
  // The old character stands last, behind the caret: a 9 typed before an old 1 gives `91`, and 9
  // remains.
  if (old && isBeforeOld) return text.slice(0, -1);
  // Two characters may be one typed beside the old one. Longer text is suspect when it exceeds the
  // room: in the first of six boxes `123456` is a full replacement and stays whole, while
  // `1123456` has one too many.
  if (!old || (text.length !== 2 && text.length <= room)) return text;
  if (text.startsWith(old)) return text.slice(1);
  return text.endsWith(old) ? text.slice(0, -1) : text;
}

/** A code typed one character a box. */
export function PVLInputOpt({
  label,
  defaultValue = '',
  onValueChange,
  maxLength = 6,
  style,
  errorMessage,
  type = 'numeric',
  onSubmitEditing,
}: PVLInputOptProps) {
  const { palette } = useContextTheme();
  const [boxes, setBoxes] = useState(() =>
    Array.from({ length: maxLength }, (_, index) => defaultValue[index] ?? ''),
  );
  // Quick fingers type the next character before the last one is rendered.
  const held = useRef(boxes);
  // Filled by each input's ref callback, in the order of the boxes, for `moveTo` to focus.
  const inputs = useRef<(TextInputInstance | null)[]>([]);
  const isMoving = useRef(false);
  const [focused, setFocused] = useState<number>();
  const errorId = useId();
  const { keyboardType, cleanText } = codeTypes[type];
  const last = maxLength - 1;

  // The ref is set at once, while `boxes` waits for the next render. Handlers must therefore read
  // `held.current`, or a second quick key would overwrite the first.
  const hold = (next: string[]) => {
    held.current = next;
    setBoxes(next);
    onValueChange?.(next.join(''));
  };

  /** A phone moves the focus a moment later. What is typed until then still arrives in this box. */
  const moveTo = (index: number) => {
    isMoving.current = true;
    inputs.current[index]?.focus();
  };

  const write = (index: number, { nativeEvent: { text }, target }: TextInputChangeEvent) => {
    const room = maxLength - index;
    // While the focus is on its way, the box's character was itself just typed. It then counts as
    // new, so `47` fills two boxes.
    const characters = withoutOld(
      cleanText(text),
      isMoving.current ? '' : (held.current[index] ?? ''),
      room,
      caretToEnd(target) === 1,
    );
    // Text that is empty or wholly refused changes nothing here. Clearing belongs to `erase`, so
    // one Backspace is reported once.
    if (!characters) return;
    const next = [...held.current];
    for (const [offset, character] of [...characters].entries()) {
      // What runs past the last box is dropped.
      if (index + offset <= last) next[index + offset] = character;
    }
    hold(next);
    // The last box keeps the focus. Focusing it again would bring no focus event, and `isMoving`
    // would stay true.
    if (index < last) moveTo(Math.min(index + characters.length, last));
  };

  const erase = (index: number) => {
    // A filled box clears itself, an empty one clears its neighbour to the left. The first box has
    // none and stays where it is.
    const emptied = held.current[index] || index === 0 ? index : index - 1;
    // The other characters keep their places instead of closing the gap.
    hold(held.current.map((character, place) => (place === emptied ? '' : character)));
    if (emptied !== index) moveTo(emptied);
  };

  // In the comparison below, `null` stands for an empty box. A refused key cleans to an empty
  // string and would otherwise equal it and move the focus on.
  const pressKey = (index: number, event: TextInputKeyPressEvent) => {
    const { key } = event.nativeEvent;
    if (key === 'Backspace') return erase(index);
    // No change is reported when a character replaces its like.
    const isSame = key.length === 1 && cleanText(key) === (held.current[index] || null);
    if (!isSame || index === last) return;
    // Without this, the browser would type the character into the box that is focused next.
    event.preventDefault();
    moveTo(index + 1);
  };

  return (
    <View style={[styles.column, style]}>
      {label ? <PVLLabel tag="s1">{label}</PVLLabel> : null}
      <View role="group" aria-label={label} style={styles.row}>
        {boxes.map((character, index) => (
          <PVLViewSurface
            key={index}
            themeShade="s2"
            style={[
              styles.box,
              { borderColor: palette.b1.raw },
              index === 0 && styles.first,
              index === last && styles.last,
              index === focused && [styles.focused, { borderColor: accentColor(palette, 'c1') }],
            ]}
          >
            <TextInput
              ref={(input) => {
                inputs.current[index] = input;
              }}
              aria-label={`${label ?? ''} ${index + 1}/${maxLength}`.trim()}
              aria-invalid={Boolean(errorMessage)}
              aria-describedby={errorMessage ? errorId : undefined}
              value={character}
              keyboardType={keyboardType}
              autoCapitalize="none"
              autoCorrect={false}
              autoComplete="off"
              selectTextOnFocus
              returnKeyType="done"
              onSubmitEditing={onSubmitEditing}
              onChange={(event) => write(index, event)}
              onKeyPress={(event) => pressKey(index, event)}
              onFocus={() => {
                // From here on, the box's character is an old one again, to be replaced by what is
                // typed.
                isMoving.current = false;
                setFocused(index);
              }}
              onBlur={() => setFocused((current) => (current === index ? undefined : current))}
              style={[styles.input, { color: palette.s1.on }]}
            />
          </PVLViewSurface>
        ))}
      </View>
      {typeof errorMessage === 'string' && errorMessage ? (
        <View id={errorId} aria-live="polite">
          <PVLLabel tag="b1" themeShadeAlt="md">
            {errorMessage}
          </PVLLabel>
        </View>
      ) : null}
    </View>
  );
}

/**
 * Neighbouring boxes each add a side border of 1, which together match the outer border of 2.
 */
const styles = StyleSheet.create({
  column: { gap: 6 },
  row: { flexDirection: 'row' },
  box: {
    flex: 1,
    borderRadius: 0,
    borderTopWidth: 2,
    borderBottomWidth: 2,
    borderLeftWidth: 1,
    borderRightWidth: 1,
  },
  focused: { borderLeftWidth: 2, borderRightWidth: 2 },
  first: { borderLeftWidth: 2, borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
  last: { borderRightWidth: 2, borderTopRightRadius: 8, borderBottomRightRadius: 8 },
  input: {
    width: '100%',
    minHeight: 52,
    padding: 0,
    textAlign: 'center',
    fontFamily: foundFontFamily({ fontWeight: 'bold' }),
    fontSize: 24,
    // The box's border already shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
