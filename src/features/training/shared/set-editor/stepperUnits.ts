import type { Measure } from '@/stores/reference/trainingData';

const secondsPerMinute = 60;

const minuteLabelOf = ({ unitOptions }: Measure) =>
  unitOptions?.find(({ value }) => value === 'minute')?.unitLabel;

/** What a stepper starts with: a duration of whole minutes is shown in minutes. */
export function toStepper(value: number, measure: Measure): { number: number; unit: string } {
  const minuteLabel = minuteLabelOf(measure);
  return minuteLabel && value > 0 && value % secondsPerMinute === 0
    ? { number: value / secondsPerMinute, unit: minuteLabel }
    : { number: value, unit: measure.unitLabel };
}

/** The value to store for what a stepper shows. */
export function fromStepper(number: number, unit: string | undefined, measure: Measure): number {
  if (!unit || unit !== minuteLabelOf(measure)) return number;
  // 4.1 minutes would otherwise be 245.99999999999997 seconds.
  const seconds = Math.round(number * secondsPerMinute * 100) / 100;
  return Math.min(Math.max(seconds, measure.minValue), measure.maxValue);
}
