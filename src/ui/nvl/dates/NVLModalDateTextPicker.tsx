import { type Ref, useState } from 'react';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  type DialogContentProps,
  type DialogHandle,
  type DialogTexts,
  NVLDialog,
} from '@/ui/nvl/modal/NVLDialog';
import { NVLModalPanel } from '@/ui/nvl/modal/NVLModalPanel';
import { ViewKeyboardHider } from '@/ui/shared/keyboard/ViewKeyboardHider';
import { NVLDatePicker } from './NVLDatePicker';
import { NVLWheelDatePicker } from './NVLWheelDatePicker';
import { type DateProps, type TypedDate, validDate } from './typedDate';

type Options = DialogTexts & {
  /** Anything but a date gives way to `dateProps.defaultValue`. */
  value?: unknown;
  dateProps?: DateProps;
  /** Lets an empty field be confirmed, as null. A text that is no date never can. */
  enableNullValue?: boolean;
};
type NVLModalDateTextPickerHandle = DialogHandle<Options, Date | null>;

/** A typed date above a wheel: both write the same date. */
export const NVLModalDateTextPicker = ({ ref }: { ref?: Ref<NVLModalDateTextPickerHandle> }) => (
  <NVLDialog ref={ref} Content={DateEditor} />
);

function DateEditor({ options, answer, decline }: DialogContentProps<Options, Date | null>) {
  const { localText } = useTranslation('NVLModalDateTextPicker');
  const {
    title,
    value,
    dateProps = {},
    enableNullValue = false,
    continueLabel,
    cancelLabel,
  } = options;
  const [date, setDate] = useState(validDate(value) ?? validDate(dateProps.defaultValue) ?? null);
  // Runs ahead of `date` while the field has the focus, which a press on the button leaves there.
  const [typed, setTyped] = useState<TypedDate>(date ?? 'empty');
  const [isMoving, setIsMoving] = useState(false);

  const takeDate = (next: Date | null) => {
    setDate(next);
    if (next) setTyped(next);
  };

  const current = typed instanceof Date ? typed : null;
  const canConfirm = current !== null || (typed === 'empty' && enableNullValue);
  return (
    <NVLModalPanel
      title={title ?? ''}
      confirm={{
        title: continueLabel ?? localText.confirm,
        isDisabled: !canConfirm || isMoving,
        onPress: () => answer(current),
      }}
      cancel={{ title: cancelLabel ?? localText.cancel, onPress: decline }}
    >
      <NVLDatePicker
        {...dateProps}
        hideModal
        themeShade="background"
        label={title ?? undefined}
        value={date}
        onTyping={setTyped}
        onDateChange={takeDate}
      />
      <ViewKeyboardHider>
        <NVLWheelDatePicker
          value={current}
          minimumDate={dateProps.minimumDate}
          maximumDate={dateProps.maximumDate}
          onDateChange={takeDate}
          onMoving={setIsMoving}
        />
      </ViewKeyboardHider>
    </NVLModalPanel>
  );
}
