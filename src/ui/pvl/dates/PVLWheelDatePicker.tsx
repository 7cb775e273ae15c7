/*
 * Adapts ISO texts to the `Date` objects that `DateWheel` takes, and supplies it with
 * `pvlWheelKit`.
 */
import { pvlWheelKit } from '@/ui/pvl/inputs/PVLWheelPicker';
import { DateWheel, type DateWheelProps } from '@/ui/shared/wheel/DateWheel';
import type { DateMode } from '@/ui/shared/wheel/dateParts';

type PVLWheelDatePickerProps = Pick<DateWheelProps, 'onDateChange' | 'onMoving'> & {
  /** Dates are ISO 8601 texts. Without one the wheels start on the present moment. */
  value?: string | null;
  minimum?: string;
  maximum?: string;
  mode?: DateMode;
};

/**
 * Null, undefined and an empty text all give undefined, which leaves a bound unset and lets
 * `value` fall back to now.
 */
const dateOf = (text?: string | null) => (text ? new Date(text) : undefined);

export const PVLWheelDatePicker = ({
  value,
  minimum,
  maximum,
  ...wheel
}: PVLWheelDatePickerProps) => (
  <DateWheel
    {...pvlWheelKit}
    {...wheel}
    value={dateOf(value) ?? new Date()}
    minimum={dateOf(minimum)}
    maximum={dateOf(maximum)}
  />
);
