/*
 * Asks in a sheet how many times a superset is repeated and resolves a promise with the number.
 * The caller opens it through a ref, with the present value if there is one. The choice lives in
 * the inner component's state and leaves it only on confirm; cancel goes to decline instead.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLTabButtons } from '@/ui/pvl/buttons/PVLTabButtons';
import { PVLModalFrame } from '@/ui/pvl/modal/PVLModalFrame';
import { PVLModalSheet } from '@/ui/pvl/modal/PVLModalSheet';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';

type Request = { supersetRepetitionValue?: number | null };

export type ModalSupersetRepetitionSelectHandle = {
  /** Resolves with null when it opened on null and nothing was chosen. */
  displaySupersetRepetitionSelect(request?: Request): Promise<number | null>;
};

/**
 * Stands in for undefined only. A null is not replaced by a default value, so it stays null until
 * an option is chosen.
 */
const defaultRepetitionValue = 2;

/**
 * The foot of a block tab reads this list too, to decide whether a block's repetition can be
 * edited. A new value here widens both.
 */
export const repetitionOptions = [2, 3, 4, 5].map((value) => ({
  value,
  label: String(value),
  iconR: 'repeat-variant',
}));

export function ModalSupersetRepetitionSelect({
  ref,
}: {
  ref?: Ref<ModalSupersetRepetitionSelectHandle>;
}) {
  const { localText } = useTranslation('ModalSupersetRepetitionSelect');
  const { options, call, open, answer, decline, container } = usePromiseDialog<
    Request,
    number | null
  >();
  // open is handed out without a catch, so a rejection reaches the caller and is not mistaken for
  // a choice.
  useImperativeHandle(ref, () => ({ displaySupersetRepetitionSelect: open }), [open]);
  return (
    <PVLModalSheet {...container} aria-label={localText.title}>
      <RepetitionChoice key={call} {...options} onConfirm={answer} onCancel={decline} />
    </PVLModalSheet>
  );
}

type ChoiceProps = Request & { onConfirm(repetition: number | null): void; onCancel(): void };

function RepetitionChoice({
  supersetRepetitionValue = defaultRepetitionValue,
  onConfirm,
  onCancel,
}: ChoiceProps) {
  const { localText } = useTranslation('ModalSupersetRepetitionSelect');
  // useState reads its argument only on mount. The key set by the parent is what lets a new call
  // start from its own value.
  const [repetition, setRepetition] = useState(supersetRepetitionValue);
  return (
    <PVLModalFrame
      title={localText.title}
      buttons={[
        { tag: 't', size: 'l', title: localText.cancel, onPress: onCancel },
        { tag: 'p', size: 'l', title: localText.confirm, onPress: () => onConfirm(repetition) },
      ]}
    >
      <PVLTabButtons
        options={repetitionOptions}
        initialValue={repetition}
        onValueChange={(value) => setRepetition(value)}
        style={styles.choice}
      />
    </PVLModalFrame>
  );
}

const styles = StyleSheet.create({ choice: { marginHorizontal: 16, marginVertical: 24 } });
