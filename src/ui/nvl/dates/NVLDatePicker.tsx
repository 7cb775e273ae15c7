/*
 * Lets a date be typed into a mask or chosen on wheels in a dialog, with one text as the state
 * that both write. Each key is masked and reported through `onTyping`, but the date is settled
 * only when the field is left or the dialog confirmed, and both ways end in `takeDate`. A new
 * `value` from the caller replaces the text during render. The dialog is opened through its ref,
 * and its promise resolves with the confirmed date.
 */
import { type Ref, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLTextInput } from '@/ui/nvl/inputs/NVLTextInput';
import {
  type DialogContentProps,
  type DialogHandle,
  type DialogTexts,
  NVLDialog,
} from '@/ui/nvl/modal/NVLDialog';
import { NVLModalPanel } from '@/ui/nvl/modal/NVLModalPanel';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { maskDate } from '@/ui/shared/typing/maskDate';
import { keepWithin } from '@/ui/shared/wheel/dateParts';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import type { NVLShade } from '@/ui/theme/NVLThemeProvider';
import { NVLWheelDatePicker } from './NVLWheelDatePicker';
import {
  type DateProps,
  readTypedDate,
  type TypedDate,
  validDate,
  withDefaultBounds,
} from './typedDate';

type NVLDatePickerProps = DateProps & {
  /** A missing or invalid one leaves the text as it is. */
  value?: Date | number | null;
  /** Called when the field is left, with null for a text that is empty or no date. */
  onDateChange: (date: Date | null) => void;
  /** Called at every key, for a form whose button can be pressed before the field is left. */
  onTyping?: (typed: TypedDate) => void;
  label?: string;
  /** Leaves out the calendar icon and its dialog. */
  hideModal?: boolean;
  themeShade?: NVLShade;
  style?: StyleProp<ViewStyle>;
};

/** A date that is typed into a mask, or picked on a wheel. */
export function NVLDatePicker({
  value,
  onDateChange,
  onTyping,
  label,
  hideModal = false,
  themeShade = 'surface',
  style,
  ...dateProps
}: NVLDatePickerProps) {
  const { localText } = useTranslation('NVLDatePicker');
  // `dateFormat` is what texts are formatted and parsed with; `dateFormatDisplay` is only shown
  // and measured, for the mask and the length limit.
  const { dateFormat, dateFormatDisplay } = localText;
  const dateName = useTranslation('General').localText.date;
  const dialog = useRef<NVLModalDatePickerHandle>(null);

  const givenText = value == null ? '' : DateUtils.format(value, dateFormat);
  // The last text that came from `value`. Comparing with it, not with `text`, keeps a render in
  // mid-typing from undoing the keys.
  const [given, setGiven] = useState(givenText);
  const [text, setText] = useState(givenText);
  const [hasFocus, setHasFocus] = useState(false);
  const [isInvalid, setIsInvalid] = useState(false);

  const showDate = (dateText: string) => {
    setText(dateText);
    setIsInvalid(false);
  };
  // Texts are compared, so a new Date object for the same day changes nothing. When the caller
  // answers an invalid entry with a null `value`, the wrong text stays, with its message, to be
  // corrected.
  if (givenText !== given) {
    setGiven(givenText);
    if (givenText) showDate(givenText);
  }

  // The text is written here because `value` may not change: with 1 January 1970 given and the
  // default bounds, typing a day in 1950 yields that same date, and nothing else would replace the
  // typed text.
  const takeDate = (date: Date) => {
    showDate(DateUtils.format(date, dateFormat));
    onDateChange(date);
  };

  const type = (typed: string) => {
    const masked = maskDate(typed, text, localText);
    setText(masked);
    onTyping?.(readTypedDate(masked, dateFormat, dateProps));
  };

  // An empty text and an invalid one both report null, but only the invalid one shows the message.
  const leave = () => {
    setHasFocus(false);
    const typed = readTypedDate(text, dateFormat, dateProps);
    if (typed instanceof Date) return takeDate(typed);
    setIsInvalid(typed === 'invalid');
    onDateChange(null);
  };

  // A text that is no date parses to NaN, which `validDate` turns into undefined, so the dialog
  // starts from the default value or now. The bounds are filled in as for typing. A rejection
  // leaves the text alone.
  const pickOnWheel = () => {
    dialog.current
      ?.displayConfirm({
        title: label,
        value: validDate(new Date(DateUtils.parse(text, dateFormat))),
        dateProps: withDefaultBounds(dateProps),
      })
      .then(takeDate, () => {});
  };

  // Under a text of four characters come four blanks, then the display format from its fifth
  // character on, so that both line up in the monospaced font.
  const mask = (
    <NVLLabel numberOfLines={1} style={[styles.monospaced, styles.mask]}>
      {/* Blanks of the same width stand where the typed text is. */}
      {'\u00a0'.repeat(text.length) + dateFormatDisplay.slice(text.length)}
    </NVLLabel>
  );
  return (
    <>
      <NVLTextInput
        label={label}
        aria-label={label ?? dateName}
        value={text}
        mask={hasFocus || text !== '' ? mask : undefined}
        errorMessage={isInvalid ? localText.errorInvalidDate : ''}
        keyboardType="number-pad"
        // The blanks that pad a short day or month stand for digits yet to be typed.
        maxLength={dateFormatDisplay.length + text.split(' ').length - 1}
        contextMenuHidden
        onChangeText={type}
        onFocus={() => setHasFocus(true)}
        onBlur={leave}
        iconProps={
          hideModal
            ? undefined
            : {
                name: 'calendar-outline',
                themeShade,
                themeShadeAlt: 'c1',
                'aria-label': localText.pickDate,
                onPress: pickOnWheel,
              }
        }
        themeShade={themeShade}
        style={style}
        inputStyle={styles.monospaced}
      />
      {hideModal ? null : <NVLModalDatePicker ref={dialog} />}
    </>
  );
}

type Options = DialogTexts & { value?: Date | null; dateProps?: DateProps };
type NVLModalDatePickerHandle = DialogHandle<Options, Date>;

export const NVLModalDatePicker = ({ ref }: { ref?: Ref<NVLModalDatePickerHandle> }) => (
  <NVLDialog ref={ref} Content={WheelEditor} />
);

/**
 * Keeps the turned date to itself until it is confirmed, so a cancelled dialog has changed
 * nothing.
 */
function WheelEditor({ options, answer, decline }: DialogContentProps<Options, Date>) {
  const { localText } = useTranslation('NVLModalDatePicker');
  const { title, value, dateProps = {}, continueLabel, cancelLabel } = options;
  const { defaultValue, minimumDate, maximumDate } = dateProps;
  // What the wheels show at first is also what an immediate confirmation gives.
  const [date, setDate] = useState(() =>
    keepWithin(validDate(value) ?? validDate(defaultValue) ?? new Date(), {
      minimum: minimumDate,
      maximum: maximumDate,
    }),
  );
  // Blocks the confirmation while the wheels move, when `date` may not yet be the day they stop
  // at.
  const [isMoving, setIsMoving] = useState(false);

  return (
    <NVLModalPanel
      title={title ?? ''}
      confirm={{
        title: continueLabel ?? localText.confirm,
        isDisabled: isMoving,
        onPress: () => answer(date),
      }}
      cancel={{ title: cancelLabel ?? localText.cancel, onPress: decline }}
    >
      <NVLWheelDatePicker
        value={date}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onDateChange={setDate}
        onMoving={setIsMoving}
      />
    </NVLModalPanel>
  );
}

const styles = StyleSheet.create({
  monospaced: { fontFamily: foundFontFamily({ fontFamilyGroup: 'FragmentMono' }), fontSize: 14 },
  mask: { color: 'grey', textAlign: 'left' },
});
