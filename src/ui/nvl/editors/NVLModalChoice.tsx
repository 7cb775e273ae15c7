/*
 * Asks for one choice in a dialog. NVLDialog shows the editor, whose local state follows the
 * button row, and confirm answers with the whole matching option instead of its bare value.
 * Presses on the row stay inside the editor until confirm, and cancel goes to decline without an
 * answer.
 */
import { type Ref, useState } from 'react';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLChoiceInput } from '@/ui/nvl/inputs/NVLChoiceInput';
import {
  type DialogContentProps,
  type DialogHandle,
  type DialogTexts,
  NVLDialog,
} from '@/ui/nvl/modal/NVLDialog';
import { NVLModalPanel } from '@/ui/nvl/modal/NVLModalPanel';
import type { ChoiceOption, ChoiceValue } from '@/ui/shared/inputs/ChoiceOption';

type Choice = ChoiceOption<ChoiceValue>;
type Options = DialogTexts & { value?: ChoiceValue; choiceList?: readonly Choice[] };
type NVLModalChoiceHandle = DialogHandle<Options, Choice | undefined>;

/** One of a few choices, as a row of buttons. */
export const NVLModalChoice = ({ ref }: { ref?: Ref<NVLModalChoiceHandle> }) => (
  <NVLDialog ref={ref} Content={ChoiceEditor} />
);

function ChoiceEditor({
  options,
  answer,
  decline,
}: DialogContentProps<Options, Choice | undefined>) {
  const { localText } = useTranslation('NVLModalChoice');
  const { title, value = null, choiceList = [], continueLabel, cancelLabel } = options;
  const [chosen, setChosen] = useState(value);
  return (
    <NVLModalPanel
      title={title}
      confirm={{
        title: continueLabel ?? localText.confirm,
        // With no value given and nothing pressed, chosen is null, so the answer is the option
        // whose value is null, or undefined when the list has none.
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
