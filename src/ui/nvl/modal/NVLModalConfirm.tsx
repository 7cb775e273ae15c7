/*
 * Asks a yes or no question in an alert dialog opened through a reference. `NVLDialog` holds the
 * promise and the options of the current opening, while `Question` turns them into a panel whose
 * buttons call `answer` or `decline`.
 */
import type { Ref } from 'react';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  type DialogContentProps,
  type DialogHandle,
  type DialogTexts,
  NVLDialog,
} from './NVLDialog';
import { NVLModalPanel } from './NVLModalPanel';
import { NVLModalText } from './NVLModalText';

type Options = DialogTexts & { text?: string | null };
export type NVLModalConfirmHandle = DialogHandle<Options, void>;

export const NVLModalConfirm = ({ ref }: { ref?: Ref<NVLModalConfirmHandle> }) => (
  <NVLDialog ref={ref} role="alertdialog" Content={Question} />
);

/**
 * A label left out of the options falls back to the translation, but an empty string counts as
 * given and is shown.
 */
function Question({ options, answer, decline }: DialogContentProps<Options, void>) {
  const { localText } = useTranslation('NVLModalConfirm');
  const { title, text, continueLabel, cancelLabel } = options;
  return (
    <NVLModalPanel
      title={title}
      confirm={{ title: continueLabel ?? localText.confirm, onPress: answer }}
      cancel={{ title: cancelLabel ?? localText.cancel, onPress: decline }}
    >
      <NVLModalText textAlign="center">{text}</NVLModalText>
    </NVLModalPanel>
  );
}
