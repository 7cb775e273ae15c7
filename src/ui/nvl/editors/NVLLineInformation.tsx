import { type ComponentType, type Ref, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLButtonLabel } from '@/ui/nvl/buttons/NVLButtonLabel';
import { NVLModalDateTextPicker } from '@/ui/nvl/dates/NVLModalDateTextPicker';
import type { DateProps } from '@/ui/nvl/dates/typedDate';
import type { DialogHandle } from '@/ui/nvl/modal/NVLDialog';
import type { ChoiceOption, ChoiceValue } from '@/ui/shared/inputs/ChoiceOption';
import { NVLModalChoice, NVLModalSelect } from './NVLModalSelect';
import { NVLModalIBANInput, NVLModalIntegerInput, NVLModalTextInput } from './NVLModalTextInput';
import { shownValue } from './shownValue';

type LineValue = ChoiceValue | Date | readonly ChoiceValue[];

/** Each type of row with what its editor resolves with. */
type LineBehavior<Value extends ChoiceValue> =
  | { type: 'action' | 'noAction'; onChange?: undefined }
  | { type?: 'text' | 'iban'; onChange?: (text: string) => unknown }
  /** An emptied field gives NaN. */
  | { type: 'integer'; onChange?: (value: number) => unknown }
  | { type: 'date'; onChange?: (date: Date | null) => unknown }
  | { type: 'choice'; onChange?: (choice: ChoiceOption<Value> | undefined) => unknown }
  | {
      type: 'select';
      enableMultiSelect?: false;
      onChange?: (choice: ChoiceOption<Value>) => unknown;
    }
  | {
      type: 'select';
      enableMultiSelect: true;
      onChange?: (choices: ChoiceOption<Value>[]) => unknown;
    };

type NVLLineInformationProps<Value extends ChoiceValue> = LineBehavior<Value> & {
  label?: string;
  value?: LineValue;
  /** What the editor starts from in place of `value`: an entry that could not be saved. */
  draft?: LineValue;
  /** Shown while `value` is undefined. */
  placeHolder?: string;
  unit?: string;
  choiceList?: readonly ChoiceOption<Value>[];
  /** Of an "action" row. */
  onPress?: (value: LineValue | undefined) => void;
  keyboardType?: 'numeric' | 'phone-pad' | 'default';
  dateProps?: DateProps;
  enableNullValue?: boolean;
  /** The label of the editor's text field. */
  inputPlaceHolder?: string;
  disable?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Every editor gets the same options, and reads those that it knows. */
type EditorHandle = DialogHandle<object, never>;
type Editor = ComponentType<{ ref: Ref<EditorHandle> }>;

const editors = {
  date: NVLModalDateTextPicker,
  integer: NVLModalIntegerInput,
  choice: NVLModalChoice,
  select: NVLModalSelect,
  iban: NVLModalIBANInput,
} as Record<string, Editor | undefined>;

/** One item of the member's data. A press opens the editor of its type. */
export function NVLLineInformation<Value extends ChoiceValue = string | number>(
  props: NVLLineInformationProps<Value>,
) {
  const {
    type,
    draft,
    label,
    unit,
    inputPlaceHolder,
    disable,
    onPress,
    onChange,
    style,
    ...options
  } = props;
  const { localText } = useTranslation('NVLLineInformation');
  const editor = useRef<EditorHandle>(null);
  const Editor = editors[type ?? 'text'] ?? (NVLModalTextInput as Editor);
  const isReadOnly = disable || type === 'noAction';

  const edit = () =>
    editor.current
      ?.displayConfirm({
        ...options,
        value: draft ?? options.value,
        title: unit ? `${label ?? ''} (en ${unit}) :` : label,
        label: inputPlaceHolder,
        continueLabel: localText.saveLabel,
        cancelLabel: localText.closeLabel,
      })
      .then(onChange)
      // Neither a closed editor nor a host that fails to save changes the row.
      .catch(() => {});

  return (
    <>
      <NVLButtonLabel
        title={label}
        subTitle={shownValue(props, localText.separatorValue)}
        rightTitle={isReadOnly ? ' ' : undefined}
        isDisabled={isReadOnly}
        onPress={type === 'action' ? () => onPress?.(options.value) : edit}
        style={[styles.row, style]}
        textStyle={styles.title}
        subTitleStyle={styles.value}
      />
      <Editor ref={editor} />
    </>
  );
}

const styles = StyleSheet.create({
  // A value that can't be changed is as legible as any other.
  row: { opacity: 1 },
  title: { fontSize: 14 },
  value: { fontSize: 12, fontWeight: '400' },
});
