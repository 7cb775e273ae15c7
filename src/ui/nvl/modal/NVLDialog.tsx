import { type ComponentType, type Ref, useImperativeHandle } from 'react';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { NVLModalBasic } from './NVLModalBasic';

/** The texts that every dialog takes. */
export type DialogTexts = { title?: string | null; continueLabel?: string; cancelLabel?: string };

/** The promise settles once the dialog is gone. It rejects, without a reason, when left unanswered. */
export type DialogHandle<Options, Answer> = {
  displayConfirm: (options?: Options) => Promise<Answer>;
};

export type DialogContentProps<Options, Answer> = {
  options: Partial<Options>;
  answer: (answer: Answer) => void;
  decline: () => void;
};

type NVLDialogProps<Options, Answer> = {
  ref?: Ref<DialogHandle<Options, Answer>>;
  role?: 'dialog' | 'alertdialog';
  /** Remounted at each opening, so it starts from that opening's options. */
  Content: ComponentType<DialogContentProps<Options, Answer>>;
};

/** What a screen reader calls a dialog. */
export const dialogName = ({ title, text }: { title?: unknown; text?: unknown }) =>
  [title, text].find((each): each is string => typeof each === 'string' && each !== '');

/** A dialog that its host keeps in its own tree and opens through a reference. */
export function NVLDialog<Options extends DialogTexts, Answer>({
  ref,
  role,
  Content,
}: NVLDialogProps<Options, Answer>) {
  const { options, call, open, answer, decline, container } = usePromiseDialog<Options, Answer>();
  useImperativeHandle(ref, () => ({ displayConfirm: open }), [open]);
  return (
    <NVLModalBasic {...container} role={role} aria-label={dialogName(options)}>
      <Content key={call} options={options} answer={answer} decline={decline} />
    </NVLModalBasic>
  );
}
