/** Sorts the latest first. ISO texts of one form sort as they are. */
export function sortDate<T extends string | number | Date | { valueOf(): number }>(
  a: T,
  b: T,
): number {
  if (a < b) return 1;
  return a > b ? -1 : 0;
}
