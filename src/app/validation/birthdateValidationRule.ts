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
