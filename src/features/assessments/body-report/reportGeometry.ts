type Range = { value: number; lowerNumber: number; upperNumber: number };

/** Where the normal range of a bar starts and ends, and where its marker and its label begin. */
export function barGeometry(width: number, { value, lowerNumber, upperNumber }: Range) {
  const normalStart = 0.25 * width;
  const normalWidth = 0.3 * width;
  // With equal bounds any other value is infinitely far out, and that very value in the middle.
  const ratio = (value - lowerNumber) / (upperNumber - lowerNumber);
  const offset = (Number.isNaN(ratio) ? 0.5 : ratio) * normalWidth + normalStart - 10;
  const markerX = offset > width - 20 ? width - 16 : Math.max(offset, 0);
  return {
    normalStart,
    normalEnd: normalStart + normalWidth,
    markerX,
    labelX: Math.max(markerX - 40, 5),
  };
}

/** The items, largest first, each with its part of the sum as a text with one decimal. */
export function withPercentages<Key extends string, Item extends Record<Key, number>>(
  items: readonly Item[],
  accessor: Key,
): (Item & { percentage: string })[] {
  const sum = items.reduce((total, item) => total + item[accessor], 0);
  // `toPrecision` drops the binary noise that would round an exact half down.
  const tenths = (value: number) => Math.round(Number(((value * 1000) / sum).toPrecision(12))) || 0;
  return items
    .map((item) => ({ ...item, percentage: (tenths(item[accessor]) / 10).toFixed(1) }))
    .sort((one, other) => other[accessor] - one[accessor]);
}
