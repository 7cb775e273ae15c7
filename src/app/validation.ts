const address = /[a-z0-9._%+!$&*=^|~#{}/-]+@([a-z0-9-]+\.)+[a-z]{2,22}/;

/** Whether a text holds an e-mail address. Its domain is written in lower case. */
export const emailValidation = (value: unknown): boolean =>
  typeof value === 'string' && address.test(value);

/** Keyboards put a capital at the start and a blank behind a suggested address. */
export const tidyEmail = (typed: string): string => typed.trim().toLowerCase();

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** The bounds of a birth date. `delay` moves a picked day to its noon, safe from time zones. */
export const birthdateValidationRule = () => ({
  defaultValue: new Date(Date.UTC(1980, 0, 1, 12)),
  minimumDate: new Date(Date.UTC(1900, 0, 1)),
  maximumDate: new Date(),
  delay: 12 * 60 * 60 * 1000,
});

export function birthdateValidationRuleIso() {
  const { defaultValue, minimumDate, maximumDate, delay } = birthdateValidationRule();
  return {
    defaultValue: defaultValue.toISOString(),
    minimumDate: minimumDate.toISOString(),
    maximumDate: maximumDate.toISOString(),
    delay,
  };
}
