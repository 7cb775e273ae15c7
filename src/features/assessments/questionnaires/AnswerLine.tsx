/*
 * Shows one question with the editor that suits its type and reports each change under the
 * question's index. It keeps no answer itself: the answer comes in as a property and goes out
 * through onChange, as a list for choices and as a plain value for text.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { asList } from '@/app/http/checkedQueries';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Answer } from '@/stores/custom-form/customFormApi';
import { NVLLineInformation } from '@/ui/nvl/editors/NVLLineInformation';
import type { Question } from './sheetRules';

type AnswerLineProps = {
  item: Question;
  answer?: Answer | null;
  onChange: (index: number, answer: Answer) => void;
  style?: StyleProp<ViewStyle>;
};

export function AnswerLine({ item: { index, content }, answer, onChange, style }: AnswerLineProps) {
  const { inputPlaceHolder } = useTranslation('AnswerLine').localText;
  // A missing answer and one whose value is null both reach the editor as undefined.
  const line = { label: content.label ?? '', value: answer?.value ?? undefined, style };
  const choiceList = asList(content.options).map((value) => ({ value, label: value }));

  switch (content.type) {
    // The single choice is wrapped in a list, so picking 'Yes' reports { value: ['Yes'] }, the
    // same shape as a multiple choice.
    case 'questionSelectOne':
      return (
        <NVLLineInformation
          {...line}
          type="select"
          choiceList={choiceList}
          enableMultiSelect={false}
          onChange={({ value }) => onChange(index, { value: [value] })}
        />
      );
    case 'questionSelectSeveral':
      return (
        <NVLLineInformation
          {...line}
          type="select"
          enableMultiSelect
          choiceList={choiceList}
          onChange={(choices) => onChange(index, { value: choices.map(({ value }) => value) })}
        />
      );
    // A type without a case of its own is answered as text.
    default:
      return (
        <NVLLineInformation
          {...line}
          type="text"
          inputPlaceHolder={inputPlaceHolder}
          onChange={(value) => onChange(index, { value })}
        />
      );
  }
}
