import { DateUtils } from '@/localization/DateUtils';
import { keepWithin } from '@/ui/shared/wheel/dateParts';

export type DateProps = {
  /** Where the wheel starts while there is no date. */
  defaultValue?: Date;
  /** For typed dates 1 January 1970 when left out: a birth date needs an earlier one. */
  minimumDate?: Date;
  /** For typed dates the present moment when left out. */
  maximumDate?: Date;
  /** In ms, added to a typed date. */
  delay?: number;
};

/** What a typed text stands for. */
export type TypedDate = Date | 'empty' | 'invalid';

export const validDate = (value: unknown): Date | undefined =>
  value instanceof Date && DateUtils.isDate(value) ? value : undefined;

export const withDefaultBounds = (props: DateProps) => ({
  ...props,
  minimumDate: props.minimumDate ?? new Date(0),
  maximumDate: props.maximumDate ?? new Date(),
});

/** Reads a typed date. One out of bounds gives the nearer bound. */
export function readTypedDate(text: string, dateFormat: string, props: DateProps): TypedDate {
  const { minimumDate, maximumDate, delay = 0 } = withDefaultBounds(props);
  if (text === '') return 'empty';
  const time = DateUtils.parse(text, dateFormat);
  if (Number.isNaN(time)) return 'invalid';
  const bounded = keepWithin(new Date(time), { minimum: minimumDate, maximum: maximumDate });
  const delayed = new Date(bounded.getTime() + delay);
  // A bound has its own time of day: in the evening, twelve hours more would pass the last day.
  return delayed > maximumDate && delayed.getDate() !== bounded.getDate() ? bounded : delayed;
}
