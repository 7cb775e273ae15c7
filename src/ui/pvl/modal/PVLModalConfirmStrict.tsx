/*
 * Asks the user to type a given text before the confirm button works. The parent calls
 * displayConfirmStrict through the ref, which opens the sheet and hands back a promise. The
 * buttons inside settle it: confirm through answer, cancel through decline. What is typed stays in
 * the content's own state and does not reach the caller.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { PVLModalSheet } from './PVLModalSheet';

type ModalConfirmStrictOptions = {
  icon?: string;
  title?: string;
  text?: string;
  /** What the member has to type, to the letter. */
  target?: string;
};

export type PVLModalConfirmStrictHandle = {
  displayConfirmStrict: (options?: ModalConfirmStrictOptions) => Promise<void>;
};

export function PVLModalConfirmStrict({ ref }: { ref?: Ref<PVLModalConfirmStrictHandle> }) {
  const { options, call, open, answer, decline, container } =
    usePromiseDialog<ModalConfirmStrictOptions>();
  // The hook's open is exposed under the dialog's own name, so the options go straight to it and
  // its promise comes straight back.
  useImperativeHandle(ref, () => ({ displayConfirmStrict: open }), [open]);
  return (
    <PVLModalSheet {...container} aria-label={options.title}>
      <StrictContent key={call} {...options} onConfirm={answer} onCancel={decline} />
    </PVLModalSheet>
  );
}

type StrictContentProps = ModalConfirmStrictOptions & {
  onConfirm: () => void;
  onCancel: () => void;
};

function StrictContent({
  icon,
  title,
  text,
  target = '',
  onConfirm,
  onCancel,
}: StrictContentProps) {
  const { localText } = useTranslation('PVLModalConfirmStrict');
  // Starts blank in each mounted content. StrictContent is keyed by call, so text typed for one
  // call does not unlock the next.
  const [typed, setTyped] = useState('');
  // Without a target no instruction is built: the field takes the title as its accessible label
  // and confirm is enabled at once. With one the comparison is exact, so for the target DELETE
  // neither "delete" nor "DELETE" with a trailing space enables the button.
  const instruction = target && fillString(localText.targetText, target);
  return (
    <DialogScrollView contentContainerStyle={styles.content}>
      {icon ? <PVLIcon name={icon} size={56} style={styles.icon} /> : null}
      <PVLLabel empty tag="h5" textAlign="center">
        {title}
      </PVLLabel>
      <PVLLabel empty tag="b1" odd="t2" textAlign="center">
        {text}
      </PVLLabel>
      <PVLLabel empty textAlign="center">
        {instruction}
      </PVLLabel>
      <PVLInputText
        aria-label={instruction || title}
        value={typed}
        onChangeText={setTyped}
        autoCorrect={false}
        autoComplete="off"
        autoCapitalize="none"
      />
      <PVLButton
        tag="p"
        size="l"
        themeShade="md"
        title={localText.confirm}
        disabled={typed !== target}
        onPress={() => onConfirm()}
      />
      <PVLButton size="l" title={localText.cancel} onPress={onCancel} />
    </DialogScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16, paddingTop: 8 },
  icon: { alignSelf: 'center' },
});
