export type WheelOption<Value extends string | number = string | number> = {
  value: Value;
  label: string | number;
};

/** The row that a wheel opens on: the value's own, else the one with the nearest number. */
export function nearestOption(options: readonly WheelOption[], value: unknown): number {
  const index = options.findIndex((option) => option.value === value);
  if (index >= 0 || typeof value !== 'number') return Math.max(0, index);
  const distance = (option?: WheelOption) =>
    typeof option?.value === 'number' ? Math.abs(option.value - value) : Number.POSITIVE_INFINITY;
  return options.reduce(
    (nearest, option, candidate) =>
      distance(option) < distance(options[nearest]) ? candidate : nearest,
    0,
  );
}
