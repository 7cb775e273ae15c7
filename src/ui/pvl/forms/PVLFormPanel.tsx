/*
 * Lays out a titled block of form rows and turns a press on a row into an edit. The panel hands
 * its one edit callback down to its rows by cloning them, so a row reports its name and new value
 * straight to the panel's owner. A pressed row first asks for the value in a dialog picked by its
 * type, then waits for the callback while a progress mark stands in for the value. Rows keep no
 * copy of the value: what they show comes from their props, so an edit is seen once the owner
 * passes the new value down.
 */
import { Children, cloneElement, Fragment, isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { DateUtils } from '@/localization/DateUtils';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { LittleProgress } from '@/ui/pvl/progress/PVLProgress';
import { PVLSeparator, PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { ChoiceOption } from '@/ui/shared/inputs/ChoiceOption';
import { Touchable } from '@/ui/shared/touch/Touchable';

type LineProps = { onEdit?: EditFormLine };

type PVLFormPanelProps = {
  title?: string;
  /** Takes every edit of the panel's rows, told apart by their names. */
  onEdit?: EditFormLine;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

export function PVLFormPanel({ title, onEdit, children, style }: PVLFormPanelProps) {
  // `Children.toArray` leaves out null and false children, so a row that is rendered on a
  // condition leaves no doubled or leading separator. The panel's `onEdit` replaces one that the
  // row was given itself.
  return (
    <View style={[styles.column, style]}>
      <PVLLabel tag="c2" odd="t2" empty>
        {title}
      </PVLLabel>
      <PVLViewSurface themeShade="s2">
        {Children.toArray(children).map((child, index) => (
          <Fragment key={isValidElement(child) ? child.key : index}>
            {index > 0 ? <PVLSeparator style={styles.separator} /> : null}
            {onEdit && isValidElement<LineProps>(child) && isComponent(child.type)
              ? cloneElement(child, { onEdit })
              : child}
          </Fragment>
        ))}
      </PVLViewSurface>
    </View>
  );
}

/**
 * Function components have a function as their type, and those wrapped in memo or forwardRef an
 * object. Host elements have a string and fragments a symbol, so neither is handed an `onEdit` it
 * has no use for.
 */
const isComponent = (type: unknown) => typeof type === 'function' || typeof type === 'object';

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
  enableNull?: boolean;
  onEdit?: EditFormLine;
  style?: StyleProp<ViewStyle>;
};

export function PVLFormLine(props: PVLFormLineProps) {
  const { type, name = '', label, value, disabled = false, onEdit, style } = props;
  const modal = useContextModal();
  const [edit, isBusy] = useAction(
    async () => {
      // Without a type a press does nothing. Without `onEdit` the optional call skips its
      // arguments too, so no dialog opens for an answer that nobody would take.
      if (type) await onEdit?.(name, type === 'action' ? value : await askFor(props, modal));
    },
    () => {}, // refused: the value stays
  );

  const text = shownValue(props);
  return (
    <Touchable
      aria-busy={isBusy}
      disabled={disabled}
      style={[styles.row, style]}
      onPress={() => edit()}
    >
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
  // A value that matches no option is shown as it stands, so it stays visible when the options
  // lack it.
  if (options) return options.find((option) => option.value === value)?.label ?? value;
  if (type !== 'date') return value;
  return value ? DateUtils.format(value, 'LL') : undefined;
}

function askFor(
  { type, label: title, value, options, enableNull }: PVLFormLineProps,
  modal: ReturnType<typeof useContextModal>,
): Promise<FormLineValue> | undefined {
  // Rows of type "action" and rows without a type never get here, as the caller sorts them out
  // first.
  switch (type) {
    case 'choice':
      return modal.displayChoice({ title, options, value });
    case 'select':
      return modal.displaySelect({ title, options, value });
    case 'date': {
      // Towards midnight the chosen day would be another one in the club's time zone.
      const noon = DateUtils.date(DateUtils.isDate(value) ? value : undefined).hour(12);
      // A value that is not a date falls back to what `DateUtils.date` makes of undefined, so the
      // dialog is given a valid day even for an empty row.
      return modal.displaySelectDate({ title, value: noon.toISOString(), enableNull });
    }
  }
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  separator: { marginHorizontal: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, padding: 12 },
  value: { maxWidth: '60%' },
});
