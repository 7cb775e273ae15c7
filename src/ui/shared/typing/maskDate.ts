import { DateUtils } from '@/localization/DateUtils';

type DatePattern = {
  /** "DD", "MM" and "YYYY" in the language's own order. */
  dateFormat: string;
  dateFormatSeparator: string;
};

const checks: Record<string, (text: string, pad: boolean) => string> = {
  DD: DateUtils.checkAutoFormatDay,
  MM: DateUtils.checkAutoFormatMonth,
  YYYY: DateUtils.checkAutoFormatYear,
};

/** A deleted blank would be padded back at once, so the deletion takes the digit before it. */
function deleteThroughBlank(typed: string, before: string): string {
  for (const { index } of before.matchAll(/\d /g)) {
    const rest = before.slice(index + 2);
    if (typed === before.slice(0, index + 1) + rest) return before.slice(0, index) + rest;
  }
  return typed;
}

/**
 * Completes a date while it is typed: "4" becomes "04/". `before` is the text from before the
 * change, so that deleting never brings a separator back.
 */
export function maskDate(
  typed: string,
  before: string,
  { dateFormat, dateFormatSeparator: separator }: DatePattern,
): string {
  const kinds = dateFormat.split(separator);
  const widths = kinds.map((kind) => kind.length);
  const cleaned = [...deleteThroughBlank(typed, before)].filter(
    (character) => /\d/.test(character) || character === separator,
  );

  const fields = cleaned.join('').split(separator).slice(0, kinds.length);
  // Digits that the last part has no room for belong behind the next separator.
  for (let place = fields.length - 1; place < kinds.length; place++) {
    const digits = fields[place] ?? '';
    fields[place] = digits.slice(0, widths[place]);
    if (digits === fields[place]) break;
    if (place + 1 < kinds.length) fields.push(digits.slice(widths[place]));
  }

  const checked = fields.map(
    (field, place) => checks[kinds[place] ?? '']?.(field, place < fields.length - 1) ?? '',
  );
  const isLastComplete = checked.at(-1)?.length === widths[checked.length - 1];
  if (isLastComplete && checked.length < kinds.length && typed.length > before.length) {
    checked.push('');
  }
  return checked.join(separator);
}
