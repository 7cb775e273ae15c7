import { type ComponentProps, type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLChoiceInput } from '@/ui/pvl/inputs/PVLChoiceInput';
import type { ChoiceOption } from '@/ui/shared/inputs/ChoiceOption';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { PVLModalHeaderIcon } from './PVLModalConfirm';
import { PVLModalFrame } from './PVLModalFrame';
import { PVLModalSheet, PVLModalSwipeable } from './PVLModalSheet';

type ChoiceValue = string | number;

type ModalChoiceOptions<Value extends ChoiceValue = ChoiceValue> = {
  title?: string;
  options?: readonly ChoiceOption<Value>[];
  /** The option selected at opening. */
  value?: Value | null;
};

export type PVLModalChoiceHandle = {
  /** Resolves with nothing when the member confirms without having chosen. */
  displayChoice: <Value extends ChoiceValue>(
    options?: ModalChoiceOptions<Value>,
  ) => Promise<Value | null | undefined>;
};

export function PVLModalChoice({ ref }: { ref?: Ref<PVLModalChoiceHandle> }) {
  const { options, call, open, answer, decline, container } = usePromiseDialog<
    ModalChoiceOptions,
    ChoiceValue | null | undefined
  >();
  useImperativeHandle(
    ref,
    () => ({ displayChoice: open as PVLModalChoiceHandle['displayChoice'] }),
    [open],
  );
  return (
    <PVLModalSwipeable {...container} aria-label={options.title}>
      <ChoiceContent key={call} {...options} onConfirm={answer} onCancel={decline} />
    </PVLModalSwipeable>
  );
}

type ChoiceContentProps = ModalChoiceOptions & {
  onConfirm: (value: ChoiceValue | null | undefined) => void;
  onCancel: () => void;
};

function ChoiceContent({ title, options, value, onConfirm, onCancel }: ChoiceContentProps) {
  const { localText } = useTranslation('PVLModalChoice');
  const [chosen, setChosen] = useState(value);
  return (
    <PVLModalFrame
      title={title}
      buttons={[
        { tag: 't', title: localText.cancelLabel, onPress: onCancel },
        { tag: 'p', title: localText.confirmLabel, onPress: () => onConfirm(chosen) },
      ]}
    >
      <PVLChoiceInput
        options={options}
        initialValue={value}
        onValueChange={setChosen}
        style={styles.list}
        styleContainer={styles.rows}
      />
    </PVLModalFrame>
  );
}

type ButtonId = string | number | null;

type ModalButtonsOptions<Id extends ButtonId = ButtonId> = {
  iconName?: string;
  title?: string;
  text?: string;
  buttons?: readonly (Omit<ComponentProps<typeof PVLButton>, 'id'> & { id: Id })[];
  cancelLabel?: string;
};

export type PVLModalButtonsHandle = {
  displayButtons: <Id extends ButtonId>(
    options?: ModalButtonsOptions<Id>,
  ) => Promise<NonNullable<Id>>;
};

export function PVLModalButtons({ ref }: { ref?: Ref<PVLModalButtonsHandle> }) {
  const { localText } = useTranslation('PVLModalButtons');
  const { options, open, answer, decline, container } = usePromiseDialog<
    ModalButtonsOptions,
    string | number
  >();
  useImperativeHandle(
    ref,
    () => ({ displayButtons: open as PVLModalButtonsHandle['displayButtons'] }),
    [open],
  );
  const { iconName, title, text, buttons = [], cancelLabel } = options;

  return (
    <PVLModalSheet {...container} aria-label={title || text}>
      <DialogScrollView contentContainerStyle={styles.content}>
        <PVLModalHeaderIcon iconName={iconName} title={title} text={text} />
        {buttons.map(({ id, ...button }) => (
          <PVLButton
            key={id}
            tag="p"
            {...button}
            onPress={() => (id === null ? decline() : answer(id))}
          />
        ))}
        <PVLButton tag="t" title={cancelLabel ?? localText.cancel} onPress={decline} />
      </DialogScrollView>
    </PVLModalSheet>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  rows: { padding: 16 },
  content: { gap: 12, padding: 16, paddingTop: 8 },
});
