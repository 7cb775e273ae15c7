/*
 * Holds the free text, integer and IBAN dialogs, which share one panel with a single text field.
 * The text stays a string inside that panel: each change passes through the editor's clean
 * function when it has one, and confirm hands the string to the editor, which turns it into the
 * dialog's result. Cancel goes to decline in all three.
 */
import { type ReactNode, type Ref, useState } from 'react';
import type { KeyboardTypeOptions, TextInputProps } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLTextInput } from '@/ui/nvl/inputs/NVLTextInput';
import {
  type DialogContentProps,
  type DialogHandle,
  type DialogTexts,
  NVLDialog,
} from '@/ui/nvl/modal/NVLDialog';
import { dialogTitleStyle, NVLModalPanel } from '@/ui/nvl/modal/NVLModalPanel';
import { NVLLabel, type NVLLabelStyle } from '@/ui/nvl/text/NVLLabel';

type TextEditorOptions = DialogTexts & {
  value?: string | number | null;
  /** Of the text field. */
  label?: string;
};

type TextEditorProps = {
  options: TextEditorOptions & { titleStyle?: NVLLabelStyle };
  defaultLabels: { confirm: string; cancel: string };
  /** Rewrites the text at every change. */
  clean?: (typed: string) => string;
  inputProps?: Pick<
    TextInputProps,
    'keyboardType' | 'autoCapitalize' | 'autoCorrect' | 'selectTextOnFocus'
  >;
  onConfirm: (text: string) => void;
  onCancel: () => void;
  /** Stands under the title. */
  children?: ReactNode;
};

/** The panel of the editors that have one text field. */
function TextEditor({
  options,
  defaultLabels,
  clean,
  inputProps,
  onConfirm,
  onCancel,
  children,
}: TextEditorProps) {
  const { title, titleStyle, value, label, continueLabel, cancelLabel } = options;
  // Only the first value counts. Null and undefined give an empty field, while 0 gives "0" because
  // ?? keeps it. This text does not pass through clean, which runs on changes alone.
  const [text, setText] = useState(String(value ?? ''));
  // Serves both the confirm button and the keyboard's submit, so the two hand over the same text.
  const confirm = () => onConfirm(text);
  return (
    <NVLModalPanel
      title={title}
      titleStyle={titleStyle}
      field={
        <NVLTextInput
          {...inputProps}
          themeShade="background"
          label={label}
          aria-label={label || title || undefined}
          value={text}
          onChangeText={(typed) => setText(clean ? clean(typed) : typed)}
          onSubmitEditing={confirm}
        />
      }
      confirm={{ title: continueLabel ?? defaultLabels.confirm, onPress: confirm }}
      cancel={{ title: cancelLabel ?? defaultLabels.cancel, onPress: onCancel }}
    >
      {children}
    </NVLModalPanel>
  );
}

type Options = TextEditorOptions & {
  subtitle?: string;
  keyboardType?: KeyboardTypeOptions;
  titleStyle?: NVLLabelStyle;
  subtitleStyle?: NVLLabelStyle;
};
type NVLModalTextInputHandle = DialogHandle<Options, string>;

export const NVLModalTextInput = ({ ref }: { ref?: Ref<NVLModalTextInputHandle> }) => (
  <NVLDialog ref={ref} Content={FreeTextEditor} />
);

/**
 * A titleStyle travels to the panel inside options, so only the subtitle and the keyboard type are
 * handled here.
 */
function FreeTextEditor({ options, answer, decline }: DialogContentProps<Options, string>) {
  const { localText } = useTranslation('NVLModalTextInput');
  // A given subtitleStyle replaces the title's look instead of adding to it, as the default
  // applies only when there is none.
  const { subtitle, subtitleStyle = dialogTitleStyle, keyboardType } = options;
  return (
    <TextEditor
      options={options}
      defaultLabels={localText}
      inputProps={{ keyboardType }}
      onConfirm={answer}
      onCancel={decline}
    >
      {typeof subtitle === 'string' ? (
        <NVLLabel themeShade="surface" style={subtitleStyle}>
          {subtitle}
        </NVLLabel>
      ) : null}
    </TextEditor>
  );
}

export type NVLModalIntegerInputHandle = DialogHandle<TextEditorOptions, number>;

// Keeps the number exact, also as a quantity times a price.
const maxDigits = 9;

/** An empty field resolves with NaN: the host decides what that means, and never sends it. */
export const NVLModalIntegerInput = ({ ref }: { ref?: Ref<NVLModalIntegerInputHandle> }) => (
  <NVLDialog ref={ref} Content={IntegerEditor} />
);

function IntegerEditor({
  options,
  answer,
  decline,
}: DialogContentProps<TextEditorOptions, number>) {
  const { localText } = useTranslation('NVLModalIntegerInput');
  // The default covers undefined only: a missing value starts the field at 0, an explicit null
  // starts it empty. Leading zeros stay visible and vanish in parseInt, so typing 5 after the
  // initial 0 shows "05" and answers 5.
  const { value = 0 } = options;
  return (
    <TextEditor
      options={{ ...options, value }}
      defaultLabels={localText}
      clean={(typed) => typed.replace(/\D/g, '').slice(0, maxDigits)}
      inputProps={{ keyboardType: 'phone-pad' }}
      onConfirm={(digits) => answer(Number.parseInt(digits, 10))}
      onCancel={decline}
    />
  );
}

type NVLModalIBANInputHandle = DialogHandle<TextEditorOptions, string>;

export const NVLModalIBANInput = ({ ref }: { ref?: Ref<NVLModalIBANInputHandle> }) => (
  <NVLDialog ref={ref} Content={IBANEditor} />
);

/**
 * Confirm formats again because an unedited initial value has not been through clean; a value
 * given without spaces still comes out in groups.
 */
function IBANEditor({ options, answer, decline }: DialogContentProps<TextEditorOptions, string>) {
  const { localText } = useTranslation('NVLModalIntegerInput');
  return (
    <TextEditor
      options={options}
      defaultLabels={localText}
      clean={formatIBAN}
      inputProps={{ autoCapitalize: 'characters', autoCorrect: false }}
      onConfirm={(text) => answer(formatIBAN(text))}
      onCancel={decline}
    />
  );
}

/**
 * Counts letters and digits only, since the cut comes before the spaces go in. The full 34 make
 * eight groups of four and one of two, 42 characters with spaces. A space needs a character after
 * it, so a text of 8 ends without one.
 */
const longestIBAN = 34;

/** Writes an IBAN as on paper: capitals, in groups of four. */
const formatIBAN = (text: string): string =>
  text
    .replace(/[^a-zA-Z0-9]/g, '')
    .toUpperCase()
    .slice(0, longestIBAN)
    .replace(/.{4}(?=.)/g, '$& ');
