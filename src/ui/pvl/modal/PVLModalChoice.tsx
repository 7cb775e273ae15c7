import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLChoiceInput } from '@/ui/pvl/inputs/PVLChoiceInput';
import type { ChoiceOption } from '@/ui/shared/inputs/ChoiceOption';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { PVLModalFrame } from './PVLModalFrame';
import { PVLModalSwipeable } from './PVLModalSwipeable';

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

const styles = StyleSheet.create({ list: { flexGrow: 0 }, rows: { padding: 16 } });
