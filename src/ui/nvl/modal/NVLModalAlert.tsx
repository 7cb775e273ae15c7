/*
 * Offers two dialogs that a host keeps mounted and opens through a reference: a notice with one
 * button and a question with two. Opening passes the texts in and returns a promise, which the
 * buttons settle through `answer` or `decline`. Button texts missing from the options come from
 * the translations.
 */
import { type Ref, useImperativeHandle } from 'react';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useAlertDialog } from '@/ui/shared/modal/useAlertDialog';
import {
  type DialogContentProps,
  type DialogHandle,
  type DialogTexts,
  dialogName,
  NVLDialog,
  NVLModalBasic,
  NVLModalText,
} from './NVLDialog';
import { NVLModalPanel } from './NVLModalPanel';

/**
 * There is no cancel text, as the notice has a single button. That button is passed as the panel's
 * `cancel`, so it stands apart under the panel.
 */
type Options = Omit<DialogTexts, 'cancelLabel'> & { text?: string | null };
export type NVLModalAlertHandle = DialogHandle<Options, void>;

/** Resolves however the member closes it. */
export function NVLModalAlert({ ref }: { ref?: Ref<NVLModalAlertHandle> }) {
  const { localText } = useTranslation('NVLModalAlert');
  const { options, open, answer, container } = useAlertDialog<Options>();
  // The handle is rebuilt only when `open` changes, so the host's reference stays stable between
  // renders.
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

type QuestionOptions = DialogTexts & { text?: string | null };
/**
 * A yes carries no value: the caller tells it from a no by whether the promise resolves or
 * rejects.
 */
export type NVLModalConfirmHandle = DialogHandle<QuestionOptions, void>;

/**
 * `Question` is a component of its own at module level. Created inline, it would be a new type at
 * each render and lose its state.
 */
export const NVLModalConfirm = ({ ref }: { ref?: Ref<NVLModalConfirmHandle> }) => (
  <NVLDialog ref={ref} role="alertdialog" Content={Question} />
);

function Question({ options, answer, decline }: DialogContentProps<QuestionOptions, void>) {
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
