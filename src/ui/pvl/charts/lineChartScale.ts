const labelCount = 5;

/** Whether a point's label is written under the chart: few enough of them stay readable. */
export function isLabelShown(place: number, total: number): boolean {
  const step = Math.floor(total / (labelCount + 1)) + 1;
  return place % step === 0 && place / total <= 0.95;
}

/** Round whole numbers, four steps at most, that hold every value between the first and the last. */
export function wholeTicks(values: number[]): number[] {
  const low = Math.min(...values);
  const high = Math.max(...values);
  const wanted = Math.max((high - low) / 4, 1);
  const power = 10 ** Math.floor(Math.log10(wanted));
  const step = power * ([1, 2, 5].find((factor) => factor * power >= wanted) ?? 10);
  let first = Math.floor(low / step);
  let last = Math.ceil(high / step);
  if (first === last) {
    // A value that never changes runs through the middle, unless that would go below zero.
    if (first !== 0) first -= 1;
    last += 1;
  }
  return Array.from({ length: last - first + 1 }, (_, place) => (first + place) * step);
}
