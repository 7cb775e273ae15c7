import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { PVLModalSheet } from './PVLModalSheet';

type ModalConfirmOptions = {
  iconName?: string;
  title?: string;
  text?: string;
  confirmLabel?: string;
  confirmThemeShade?: PVLShade;
  cancelLabel?: string;
};

export type PVLModalConfirmHandle = {
  displayConfirm: (options?: ModalConfirmOptions) => Promise<void>;
};

export function PVLModalConfirm({ ref }: { ref?: Ref<PVLModalConfirmHandle> }) {
  const { localText } = useTranslation('PVLModalConfirm');
  const { options, open, answer, decline, container } = usePromiseDialog<ModalConfirmOptions>();
  useImperativeHandle(ref, () => ({ displayConfirm: open }), [open]);
  const { confirmLabel, confirmThemeShade = 'c1', cancelLabel, ...head } = options;

  return (
    <PVLModalSheet
      {...container}
      disableSwipe
      role="alertdialog"
      aria-label={head.title || head.text}
    >
      <DialogScrollView contentContainerStyle={styles.head}>
        <PVLModalHeaderIcon {...head} />
      </DialogScrollView>
      <View style={styles.buttons}>
        <PVLButton
          tag="p"
          size="l"
          themeShade={confirmThemeShade}
          title={confirmLabel ?? localText.confirm}
          onPress={() => answer()}
        />
        <PVLButton tag="t" size="l" title={cancelLabel ?? localText.cancel} onPress={decline} />
      </View>
    </PVLModalSheet>
  );
}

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
  const [typed, setTyped] = useState('');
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

type PVLModalHeaderIconProps = { iconName?: string; title?: string; text?: string };

/** The head of a dialog that asks or tells something. */
export function PVLModalHeaderIcon({ iconName, title, text }: PVLModalHeaderIconProps) {
  return (
    <View style={styles.question}>
      {iconName ? <PVLIcon name={iconName} size={56} /> : null}
      <PVLLabel empty tag="h5" textAlign="center">
        {title}
      </PVLLabel>
      <PVLLabel empty tag="b1" odd="t2" textAlign="center">
        {text}
      </PVLLabel>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { padding: 24, paddingBottom: 8 },
  buttons: { gap: 8, padding: 16 },
  content: { gap: 12, padding: 16, paddingTop: 8 },
  icon: { alignSelf: 'center' },
  question: { alignItems: 'center', gap: 8 },
});
