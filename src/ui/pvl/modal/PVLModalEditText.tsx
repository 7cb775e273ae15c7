/*
 * Lets the user edit one text in a sheet and resolves the caller's promise with the result.
 * displayEditText opens the sheet with its options, the content copies textValue into its own
 * state, and the confirm button or the keyboard's submit key answers with that state. The text
 * goes back as typed, without trimming or a check for emptiness.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { type KeyboardTypeOptions, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { PVLModalSheet } from './PVLModalSheet';

type ModalEditTextOptions = {
  title?: string;
  label?: string;
  textValue?: string;
  placeholder?: string;
  /** Also gives the sheet its full height. */
  multiline?: boolean;
  autoFocus?: boolean;
  keyboardType?: KeyboardTypeOptions;
};

export type PVLModalEditTextHandle = {
  displayEditText: (options?: ModalEditTextOptions) => Promise<string>;
};

export function PVLModalEditText({ ref }: { ref?: Ref<PVLModalEditTextHandle> }) {
  // There is no cancel button, so decline is not taken from the hook; leaving without an answer is
  // up to the handlers that container gives the sheet.
  const { options, call, open, answer, container } = usePromiseDialog<
    ModalEditTextOptions,
    string
  >();
  useImperativeHandle(ref, () => ({ displayEditText: open }), [open]);
  return (
    <PVLModalSheet
      {...container}
      fullHeight={options.multiline}
      aria-label={options.title || options.label}
    >
      <EditTextContent key={call} {...options} onConfirm={answer} />
    </PVLModalSheet>
  );
}

type EditTextContentProps = ModalEditTextOptions & { onConfirm: (text: string) => void };

function EditTextContent({
  title,
  label,
  textValue = '',
  placeholder,
  multiline = false,
  autoFocus = false,
  keyboardType,
  onConfirm,
}: EditTextContentProps) {
  const { localText } = useTranslation('PVLModalEditText');
  // textValue is just the starting text. Later edits live here, and the key on EditTextContent
  // makes a new call start from its own textValue.
  const [text, setText] = useState(textValue);
  // Only a missing label gets the default; an empty one is kept and shows no words.
  const shownLabel = label ?? localText.defaultLabel;
  return (
    <View style={[styles.content, multiline && styles.filling]}>
      <View style={styles.bar}>
        <PVLButton tag="p" title={localText.confirm} onPress={() => onConfirm(text)} />
      </View>
      {/* Over a keyboard the field stays in sight, at the cost of a long title. */}
      <DialogScrollView>
        <PVLLabel empty tag="s1">
          {shownLabel}
        </PVLLabel>
        <PVLLabel empty tag="h6">
          {title}
        </PVLLabel>
      </DialogScrollView>
      <PVLInputText
        aria-label={title || shownLabel}
        value={text}
        onChangeText={setText}
        placeholder={placeholder ?? localText.placeholder}
        multiline={multiline}
        autoFocus={autoFocus}
        keyboardType={keyboardType}
        onSubmitEditing={multiline ? undefined : () => onConfirm(text)}
        style={multiline && styles.field}
      />
    </View>
  );
}

/**
 * A multiline field starts 72 high, grows into the free room and does not shrink below that, so a
 * lack of height has to be taken up by the rest of the column.
 */
const styles = StyleSheet.create({
  content: { flexShrink: 1, gap: 12, padding: 16, paddingTop: 4 },
  bar: { alignItems: 'flex-end' },
  filling: { flex: 1 },
  field: { flexGrow: 1, flexShrink: 0, flexBasis: 72 },
});
