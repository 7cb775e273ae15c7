import { type ComponentType, type Ref, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { BasicModal, type BasicModalProps } from '@/ui/shared/modal/BasicModal';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { useLayerInsets } from '@/ui/shared/modal/useLayerInsets';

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

type NVLModalTextProps = { textAlign: 'left' | 'center'; children?: string | null };

/** The explanation under a dialog's title. */
export const NVLModalText = ({ textAlign, children }: NVLModalTextProps) => (
  <NVLLabel themeShade="surface" style={[styles.text, { textAlign }]}>
    {children}
  </NVLLabel>
);

/** Darkens the screen and puts its content against the bottom edge. */
export function NVLModalBasic(props: BasicModalProps) {
  const { top } = useLayerInsets();
  return (
    <BasicModal
      {...props}
      backdropColor="#000000e6"
      direction="down"
      style={[styles.screen, { paddingTop: top }]}
    />
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 14, lineHeight: 20, opacity: 0.6 },
  screen: { justifyContent: 'flex-end' },
});
