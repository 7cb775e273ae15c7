/*
 * Gives the dialog editors a panel with one controlled text field. It owns the text while the
 * panel is mounted, runs each change through the optional clean function before storing it, and
 * passes the stored text to onConfirm from either the button or the keyboard's submit. Turning
 * that text into a result is left to the caller.
 */
import { type ReactNode, useState } from 'react';
import type { TextInputProps } from 'react-native';
import { NVLTextInput } from '@/ui/nvl/inputs/NVLTextInput';
import type { DialogTexts } from '@/ui/nvl/modal/NVLDialog';
import { NVLModalPanel } from '@/ui/nvl/modal/NVLModalPanel';
import type { NVLLabelStyle } from '@/ui/nvl/text/NVLLabel';

export type TextEditorOptions = DialogTexts & {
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
export function TextEditor({
  options,
  defaultLabels,
  clean,
  inputProps,
  onConfirm,
  onCancel,
  children,
}: TextEditorProps) {
  const { title, titleStyle, value, label, continueLabel, cancelLabel } = options;
  // Read at the first render only: null and undefined give an empty field, 0 gives "0". Since
  // clean does not run here, a caller that needs an unedited value cleaned must do so in
  // onConfirm.
  const [text, setText] = useState(String(value ?? ''));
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
