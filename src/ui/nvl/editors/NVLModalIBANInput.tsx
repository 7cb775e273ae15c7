/*
 * Asks for an IBAN in a one-field dialog, regrouping the text at each change and formatting it
 * once more at confirm, because the initial value enters the field without passing through clean.
 */
import type { Ref } from 'react';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type DialogContentProps, type DialogHandle, NVLDialog } from '@/ui/nvl/modal/NVLDialog';
import { formatIBAN } from './formatIBAN';
import { TextEditor, type TextEditorOptions } from './TextEditor';

type NVLModalIBANInputHandle = DialogHandle<TextEditorOptions, string>;

export const NVLModalIBANInput = ({ ref }: { ref?: Ref<NVLModalIBANInputHandle> }) => (
  <NVLDialog ref={ref} Content={IBANEditor} />
);

/**
 * The answer keeps the spaces between the groups, and an empty field answers with an empty string.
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
