import type { Ref } from 'react';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type DialogContentProps, type DialogHandle, NVLDialog } from '@/ui/nvl/modal/NVLDialog';
import { TextEditor, type TextEditorOptions } from './TextEditor';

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
