/*
 * Turns a row's value into display text by the row's type: dates are formatted, choices become
 * labels, and the rest is written as a number or string with its unit.
 */
import { DateUtils, type DateValue } from '@/localization/DateUtils';
import { toFixedLocal } from '@/localization/formats';
import type { ChoiceOption, ChoiceValue } from '@/ui/shared/inputs/ChoiceOption';

type Line = {
  type?: string;
  value?: unknown;
  placeHolder?: string;
  unit?: string;
  choiceList?: readonly ChoiceOption<ChoiceValue>[];
};

/** The text under the title of an information row; undefined for no line at all. */
export function shownValue(
  { type, value, placeHolder, unit, choiceList = [] }: Line,
  separator: string,
): string | undefined {
  if (value === undefined) return placeHolder;
  if (type === 'date') return value ? DateUtils.format(value as DateValue, 'LL') : undefined;

  if (type === 'choice' || type === 'select') {
    // A value without an option stands for itself, so 'gone' shows as gone, while an unlabelled
    // null stays null and gives no line.
    const labelOf = (each: unknown) =>
      choiceList.find((choice) => choice.value === each)?.label ?? each;
    const shown = Array.isArray(value) ? value.map(labelOf).join(separator) : labelOf(value);
    return shown === null ? undefined : String(shown);
  }

  // Must come after the choices, where null can be an option with a label.
  if (value === null) return undefined;
  const text =
    typeof value === 'number' && Number.isFinite(value) ? toFixedLocal(value) : String(value);
  return unit ? `${text} ${unit}` : text;
}
