import type { Ref } from 'react';
import type { KeyboardTypeOptions } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type DialogContentProps, type DialogHandle, NVLDialog } from '@/ui/nvl/modal/NVLDialog';
import { dialogTitleStyle } from '@/ui/nvl/modal/NVLModalPanel';
import { NVLLabel, type NVLLabelStyle } from '@/ui/nvl/text/NVLLabel';
import { TextEditor, type TextEditorOptions } from './TextEditor';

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

function FreeTextEditor({ options, answer, decline }: DialogContentProps<Options, string>) {
  const { localText } = useTranslation('NVLModalTextInput');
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
