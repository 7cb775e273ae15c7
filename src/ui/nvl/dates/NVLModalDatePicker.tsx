/*
 * Asks for a date on wheels, in a dialog that is opened through its ref. The options given there
 * reach `WheelEditor`, which holds the turned date until a confirmation answers with it;
 * cancelling declines. No default bounds are added here: one that is left out stays undefined.
 */
import { type Ref, useState } from 'react';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  type DialogContentProps,
  type DialogHandle,
  type DialogTexts,
  NVLDialog,
} from '@/ui/nvl/modal/NVLDialog';
import { NVLModalPanel } from '@/ui/nvl/modal/NVLModalPanel';
import { keepWithin } from '@/ui/shared/wheel/dateParts';
import { NVLWheelDatePicker } from './NVLWheelDatePicker';
import { type DateProps, validDate } from './typedDate';

type Options = DialogTexts & { value?: Date | null; dateProps?: DateProps };
export type NVLModalDatePickerHandle = DialogHandle<Options, Date>;

export const NVLModalDatePicker = ({ ref }: { ref?: Ref<NVLModalDatePickerHandle> }) => (
  <NVLDialog ref={ref} Content={WheelEditor} />
);

/**
 * A value that is no valid date gives way to the default value, then to now, and the result is
 * moved within the bounds. With a minimum of 1 January 2000 and a value in 1990, an immediate
 * confirmation answers the minimum.
 */
function WheelEditor({ options, answer, decline }: DialogContentProps<Options, Date>) {
  const { localText } = useTranslation('NVLModalDatePicker');
  const { title, value, dateProps = {}, continueLabel, cancelLabel } = options;
  const { defaultValue, minimumDate, maximumDate } = dateProps;
  // What the wheels show at first is also what an immediate confirmation gives.
  const [date, setDate] = useState(() =>
    keepWithin(validDate(value) ?? validDate(defaultValue) ?? new Date(), {
      minimum: minimumDate,
      maximum: maximumDate,
    }),
  );
  const [isMoving, setIsMoving] = useState(false);

  return (
    <NVLModalPanel
      title={title ?? ''}
      confirm={{
        title: continueLabel ?? localText.confirm,
        isDisabled: isMoving,
        onPress: () => answer(date),
      }}
      cancel={{ title: cancelLabel ?? localText.cancel, onPress: decline }}
    >
      <NVLWheelDatePicker
        value={date}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onDateChange={setDate}
        onMoving={setIsMoving}
      />
    </NVLModalPanel>
  );
}
