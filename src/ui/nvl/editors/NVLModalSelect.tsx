/*
 * Holds two dialogs over the same kind of option list, one with a column of check rows and one
 * with a row of buttons. Both copy the given value into local state, change only that copy while
 * open, and look the options up at confirm, so the caller receives whole options. The check rows
 * answer with one option or a list depending on enableMultiSelect, whereas the button row answers
 * with one option or undefined.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLCheckBox } from '@/ui/nvl/inputs/NVLCheckBox';
import { NVLChoiceInput } from '@/ui/nvl/inputs/NVLChoiceInput';
import {
  type DialogContentProps,
  type DialogHandle,
  type DialogTexts,
  NVLDialog,
} from '@/ui/nvl/modal/NVLDialog';
import { NVLModalPanel } from '@/ui/nvl/modal/NVLModalPanel';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import type { ChoiceOption, ChoiceValue } from '@/ui/shared/inputs/ChoiceOption';
import { toggleItem } from '@/ui/shared/inputs/toggleItem';
import { Touchable } from '@/ui/shared/touch/Touchable';

type Choice = ChoiceOption<ChoiceValue>;
type Options = DialogTexts & {
  value?: ChoiceValue | readonly ChoiceValue[];
  choiceList?: readonly Choice[];
  /** Lets several be picked, or none: the result is then a list. */
  enableMultiSelect?: boolean;
};
type NVLModalSelectHandle = DialogHandle<Options, Choice | Choice[]>;

/** One or several choices out of a list. */
export const NVLModalSelect = ({ ref }: { ref?: Ref<NVLModalSelectHandle> }) => (
  <NVLDialog ref={ref} Content={SelectEditor} />
);

function SelectEditor({
  options,
  answer,
  decline,
}: DialogContentProps<Options, Choice | Choice[]>) {
  const { localText } = useTranslation('NVLModalSelect');
  const {
    title,
    value = [],
    choiceList = [],
    enableMultiSelect = false,
    continueLabel,
    cancelLabel,
  } = options;
  // Brings both forms of value to one flat list: 5 gives [5], and [5, 7] stays [5, 7]. A null
  // gives [null], which picks an option whose value is null. Later changes of value are not read,
  // as this is only the initial state.
  const [picked, setPicked] = useState<readonly ChoiceValue[]>([value].flat());

  // A single choice replaces the whole list, so pressing the picked row again leaves it picked.
  const pick = (next: ChoiceValue) =>
    setPicked(enableMultiSelect ? toggleItem(picked, next) : [next]);

  // Filtering the options instead of the picked values gives the answer in list order, whatever
  // the order of the presses, and drops a picked value that has no option.
  const pickedChoices = choiceList.filter((choice) => picked.includes(choice.value));
  // An empty list is truthy, so multi-select can confirm with nothing picked. A single choice
  // without a match is undefined, which disables confirm.
  const result: Choice | Choice[] | undefined = enableMultiSelect
    ? pickedChoices
    : pickedChoices[0];
  return (
    <NVLModalPanel
      title={title}
      confirm={{
        title: continueLabel ?? localText.confirm,
        isDisabled: !result,
        onPress: () => result && answer(result),
      }}
      cancel={{ title: cancelLabel ?? localText.cancel, onPress: decline }}
    >
      <View role={enableMultiSelect ? 'group' : 'radiogroup'} aria-label={title ?? undefined}>
        {choiceList.map((choice) => {
          const isPicked = picked.includes(choice.value);
          return (
            <Touchable
              key={String(choice.value)}
              role={enableMultiSelect ? 'checkbox' : 'radio'}
              aria-checked={isPicked}
              onPress={() => pick(choice.value)}
              style={styles.row}
            >
              <NVLCheckBox value={isPicked} isCircle={!enableMultiSelect} />
              <NVLLabel themeShade="surface" style={styles.label}>
                {choice.label}
              </NVLLabel>
            </Touchable>
          );
        })}
      </View>
    </NVLModalPanel>
  );
}

type ChoiceOptions = DialogTexts & { value?: ChoiceValue; choiceList?: readonly Choice[] };
type NVLModalChoiceHandle = DialogHandle<ChoiceOptions, Choice | undefined>;

/** One of a few choices, as a row of buttons. */
export const NVLModalChoice = ({ ref }: { ref?: Ref<NVLModalChoiceHandle> }) => (
  <NVLDialog ref={ref} Content={ChoiceEditor} />
);

function ChoiceEditor({
  options,
  answer,
  decline,
}: DialogContentProps<ChoiceOptions, Choice | undefined>) {
  const { localText } = useTranslation('NVLModalChoice');
  const { title, value = null, choiceList = [], continueLabel, cancelLabel } = options;
  const [chosen, setChosen] = useState(value);
  return (
    <NVLModalPanel
      title={title}
      confirm={{
        title: continueLabel ?? localText.confirm,
        // Confirm is enabled here even without a match: a chosen value that is not in the list
        // answers with undefined.
        onPress: () => answer(choiceList.find((choice) => choice.value === chosen)),
      }}
      cancel={{ title: cancelLabel ?? localText.cancel, onPress: decline }}
    >
      <NVLChoiceInput
        options={choiceList}
        initialValue={value}
        enableUnselect={false}
        themeShade="background"
        onValueChange={setChosen}
      />
    </NVLModalPanel>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 8 },
  label: { flex: 1, fontSize: 14, textAlign: 'left' },
});
