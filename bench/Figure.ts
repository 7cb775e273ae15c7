export type Figure = {
  name: string;
  value: number;
  limit: number;
  /** None for a count. */
  unit?: 'ms' | 'MB' | 'times';
  /** What the value is made of. */
  detail?: string;
};

export const median = (values: number[]): number =>
  values.toSorted((a, b) => a - b)[values.length >> 1] ?? Number.NaN;

/** Measures several times, one after the other: a single run depends on what else the machine does. */
export async function repeat<T>(count: number, measure: () => Promise<T>): Promise<T[]> {
  const runs: T[] = [];
  while (runs.length < count) runs.push(await measure());
  return runs;
}

/** Prints a figure beside its limit, and returns whether it keeps to it. */
export function report({ name, value, limit, unit, detail }: Figure): boolean {
  const shown = value.toFixed(unit === 'MB' || unit === 'times' ? 2 : 0);
  const isWithin = Number(shown) <= limit;
  const columns = [
    isWithin ? 'ok  ' : 'MISS',
    name.padEnd(50),
    `${shown.padStart(5)} ${unit ?? ''}`.padEnd(11),
    `at most ${limit}`.padEnd(11),
    detail ?? '',
  ];
  console.log(columns.join('  ').trimEnd());
  return isWithin;
}
