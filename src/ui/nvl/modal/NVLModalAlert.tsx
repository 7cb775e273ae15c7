import { type Ref, useImperativeHandle } from 'react';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useAlertDialog } from '@/ui/shared/modal/useAlertDialog';
import { type DialogHandle, type DialogTexts, dialogName } from './NVLDialog';
import { NVLModalBasic } from './NVLModalBasic';
import { NVLModalPanel } from './NVLModalPanel';
import { NVLModalText } from './NVLModalText';

type Options = Omit<DialogTexts, 'cancelLabel'> & { text?: string | null };
export type NVLModalAlertHandle = DialogHandle<Options, void>;

/** Resolves however the member closes it. */
export function NVLModalAlert({ ref }: { ref?: Ref<NVLModalAlertHandle> }) {
  const { localText } = useTranslation('NVLModalAlert');
  const { options, open, answer, container } = useAlertDialog<Options>();
  useImperativeHandle(ref, () => ({ displayConfirm: open }), [open]);
  const { title, text, continueLabel } = options;
  return (
    <NVLModalBasic {...container} role="alertdialog" aria-label={dialogName(options)}>
      <NVLModalPanel
        title={title}
        cancel={{
          title: continueLabel ?? localText.continueLabel,
          themeShade: 'c2',
          onPress: answer,
        }}
      >
        <NVLModalText textAlign="left">{text}</NVLModalText>
      </NVLModalPanel>
    </NVLModalBasic>
  );
}
