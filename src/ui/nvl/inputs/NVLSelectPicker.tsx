/*
 * Shows a pressable field that opens a dialog with one button per option and passes the dialog's
 * result to onValueChange. The value stays with the caller: the field only looks up its label, so
 * its text changes once the new value comes back. Without a match the caption stands alone; with
 * one it shrinks and the label follows below.
 */
import { useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { NVLModalOptions, type NVLModalOptionsHandle } from '@/ui/nvl/modal/NVLModalOptions';
import { NVLTouchableSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import type { ChoiceOption } from '@/ui/shared/inputs/ChoiceOption';
import type { NVLShade } from '@/ui/theme/NVLThemeProvider';
import { fieldRuleColor } from './NVLTextInput';

type NVLSelectPickerProps<Value extends string | number> = {
  value?: Value | null;
  options?: readonly ChoiceOption<Value>[];
  onValueChange: (value: Value) => void;
  /** The field's caption, and the title of its dialog. */
  placeHolder?: string;
  themeShade?: NVLShade;
  style?: StyleProp<ViewStyle>;
};

/** A field whose value is picked from a list of buttons. */
export function NVLSelectPicker<Value extends string | number>({
  value,
  options = [],
  onValueChange,
  placeHolder,
  themeShade = 'surface',
  style,
}: NVLSelectPickerProps<Value>) {
  const dialog = useRef<NVLModalOptionsHandle>(null);
  const text = options.find((option) => option.value === value)?.label ?? placeHolder;
  // Having fallen back to the caption counts as no choice, so a label must differ from placeHolder
  // to be shown.
  const hasChoice = text !== placeHolder;

  const pick = () => {
    // The option's value serves as the button's id, so the dialog's result can go to onValueChange
    // without a lookup.
    const buttons = options.map((option) => ({ id: option.value, title: option.label }));
    // The empty second handler absorbs a rejected dialog: the value stays as it is, and no
    // unhandled rejection is raised.
    dialog.current?.displayConfirm({ title: placeHolder, buttons }).then(onValueChange, () => {});
  };

  return (
    <>
      <NVLTouchableSurface themeShade={themeShade} onPress={pick} style={[styles.field, style]}>
        <NVLLabel
          themeShade={themeShade}
          numberOfLines={1}
          style={[styles.text, styles.caption, hasChoice && styles.raised]}
        >
          {placeHolder}
        </NVLLabel>
        {hasChoice ? (
          <NVLLabel themeShade={themeShade} numberOfLines={1} style={styles.text}>
            {text}
          </NVLLabel>
        ) : null}
      </NVLTouchableSurface>
      <NVLModalOptions ref={dialog} />
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    justifyContent: 'center',
    gap: 4,
    minHeight: 50,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderBottomWidth: 1,
    borderBottomColor: fieldRuleColor,
  },
  text: { fontSize: 14, textAlign: 'left' },
  caption: { fontWeight: '600', opacity: 0.65 },
  raised: { fontSize: 10 },
});
