/*
 * Shows a label with its value as one row that can be pressed to edit it. A press on an "action"
 * row calls `onEdit` directly; the other types first ask for a value in a dialog and pass on the
 * answer. While a promise is pending, a progress indicator replaces the value. The row never
 * stores a new value itself: it shows what the caller passes next.
 */
import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { LittleProgress } from '@/ui/pvl/progress/LittleProgress';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { ChoiceOption } from '@/ui/shared/inputs/ChoiceOption';
import { Touchable } from '@/ui/shared/touch/Touchable';

export type FormLineValue = string | number | null | undefined;
/** The row waits while a promise that the edit returns is pending. */
export type EditFormLine = (name: string, value: FormLineValue) => unknown;

type PVLFormLineProps = {
  /** "action" leaves the edit to `onEdit`, the others ask for the new value in a dialog. */
  type?: 'action' | 'choice' | 'select' | 'date';
  name?: string;
  label?: string;
  value?: FormLineValue;
  options?: readonly ChoiceOption[];
  disabled?: boolean;
  /**
   * Only passed on to the date dialog.
   */
  enableNull?: boolean;
  onEdit?: EditFormLine;
  style?: StyleProp<ViewStyle>;
};

export function PVLFormLine(props: PVLFormLineProps) {
  const { type, name = '', label, value, disabled = false, onEdit, style } = props;
  const modal = useContextModal();
  const [isBusy, setIsBusy] = useState(false);
  // The edit that currently decides over `isBusy`; an older one that settles later must not end
  // the wait.
  const lastEdit = useRef<Promise<unknown>>(undefined);

  const waitFor = async (edit: Promise<unknown>) => {
    lastEdit.current = edit;
    setIsBusy(true);
    await edit.catch(() => {}); // cancelled, or refused: the value stays
    if (lastEdit.current === edit) setIsBusy(false);
  };

  const press = () => {
    if (type === 'action') {
      // A busy action row ignores further presses, so the same edit does not run twice.
      const edit = isBusy ? undefined : onEdit?.(name, value);
      // An edit that returns no promise counts as done, without a progress indicator.
      if (edit instanceof Promise) waitFor(edit);
      return;
    }
    const answer = askFor(props, modal);
    // The wait covers the open dialog and the edit after it. If the dialog's promise rejects,
    // `onEdit` is not called.
    if (answer) waitFor(answer.then((newValue) => onEdit?.(name, newValue)));
  };

  const text = shownValue(props);
  return (
    <Touchable aria-busy={isBusy} disabled={disabled} style={[styles.row, style]} onPress={press}>
      <PVLLabel tag="s1" flex={1}>
        {label}
      </PVLLabel>
      {isBusy ? (
        <LittleProgress />
      ) : (
        <PVLLabel tag="b1" odd={disabled ? 't3' : 't2'} textAlign="right" style={styles.value}>
          {text}
        </PVLLabel>
      )}
    </Touchable>
  );
}

function shownValue({ type, value, options }: PVLFormLineProps) {
  // A value that matches no option is shown as it is, rather than as an empty row.
  if (options) return options.find((option) => option.value === value)?.label ?? value;
  if (type !== 'date') return value;
  return value ? DateUtils.format(value, 'LL') : undefined;
}

function askFor(
  { type, label: title, value, options, enableNull }: PVLFormLineProps,
  modal: ReturnType<typeof useContextModal>,
): Promise<FormLineValue> | undefined {
  // Without a type there is no dialog, so the result is undefined and a press does nothing.
  switch (type) {
    case 'choice':
      return modal.displayChoice({ title, options, value });
    case 'select':
      return modal.displaySelect({ title, options, value });
    case 'date':
      // An empty value becomes null, and a number is turned into text for the dialog.
      return modal.displaySelectDate({ title, value: value ? String(value) : null, enableNull });
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, padding: 12 },
  value: { maxWidth: '60%' },
});
