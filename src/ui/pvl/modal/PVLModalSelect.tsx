/*
 * Lets the user pick one value from a wheel and resolves with it. displaySelect opens the sheet,
 * the content starts on the option nearest to the requested value, and the wheel then updates that
 * choice as it turns. Confirm answers with the choice and cancel declines.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLWheelPicker } from '@/ui/pvl/inputs/PVLWheelPicker';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { nearestOption, type WheelOption } from '@/ui/shared/wheel/nearestOption';
import { PVLModalFrame } from './PVLModalFrame';
import { PVLModalSheet } from './PVLModalSheet';

type SelectValue = string | number;

type ModalSelectOptions<Value extends SelectValue = SelectValue> = {
  title?: string;
  options?: readonly WheelOption<Value>[];
  /** The value shown at opening; one that no option has gives way to the nearest. */
  value?: Value | null;
};

export type PVLModalSelectHandle = {
  displaySelect: <Value extends SelectValue>(options?: ModalSelectOptions<Value>) => Promise<Value>;
};

export function PVLModalSelect({ ref }: { ref?: Ref<PVLModalSelectHandle> }) {
  const { options, call, open, answer, decline, container } = usePromiseDialog<
    ModalSelectOptions,
    SelectValue
  >();
  // The cast ties the result type to the type of the options passed in; at run time it is the
  // hook's open, unchanged.
  useImperativeHandle(
    ref,
    () => ({ displaySelect: open as PVLModalSelectHandle['displaySelect'] }),
    [open],
  );
  // The wheel is itself turned by dragging, so the sheet's swipe is switched off here.
  return (
    <PVLModalSheet {...container} disableSwipe aria-label={options.title}>
      <SelectContent key={call} {...options} onConfirm={answer} onCancel={decline} />
    </PVLModalSheet>
  );
}

type SelectContentProps = ModalSelectOptions & {
  onConfirm: (value: SelectValue) => void;
  onCancel: () => void;
};

function SelectContent({ title, options = [], value, onConfirm, onCancel }: SelectContentProps) {
  const { localText } = useTranslation('PVLModalSelect');
  // Starts from the value of a real option, so confirming without touching the wheel returns
  // something that was offered. With 5 and 10 on offer and 6 requested, it starts at 5. If no
  // option is found, the requested value stays.
  const [chosen, setChosen] = useState(options[nearestOption(options, value)]?.value ?? value);
  // Both buttons are disabled while this is true, so confirm cannot answer with a value the wheel
  // is just leaving.
  const [isMoving, setIsMoving] = useState(false);
  return (
    <PVLModalFrame
      title={title}
      buttons={[
        { tag: 't', title: localText.cancelLabel, disabled: isMoving, onPress: onCancel },
        {
          tag: 'p',
          title: localText.confirmLabel,
          disabled: isMoving,
          // The cast relies on the caller passing options: with neither options nor a value,
          // chosen starts out undefined.
          onPress: () => onConfirm(chosen as SelectValue),
        },
      ]}
    >
      <PVLWheelPicker
        aria-label={title}
        options={options}
        value={chosen}
        onValueChange={setChosen}
        onMoving={setIsMoving}
        style={styles.wheel}
      />
    </PVLModalFrame>
  );
}

// With its title and buttons the sheet is 360 high, unless letters are large.
const styles = StyleSheet.create({ wheel: { height: 246, paddingHorizontal: 16 } });
