import { idOf } from './ids.ts';

export type Random = ReturnType<typeof createRandom>;

/** Random choices that the same seed repeats. */
export function createRandom(...seed: (string | number)[]) {
  let state = Number.parseInt(idOf(...seed).slice(0, 8), 16) || 1;

  /** From 0 up to, but without, 1. */
  const next = (): number => {
    state ^= state << 13;
    state ^= state >>> 17;
    state ^= state << 5;
    return (state >>> 0) / 2 ** 32;
  };
  /** A whole number, both bounds included. */
  const between = (min: number, max: number): number => min + Math.floor(next() * (max - min + 1));

  return {
    next,
    between,
    chance: (share: number): boolean => next() < share,
    pick: <Item>(items: readonly Item[]): Item => items[between(0, items.length - 1)] as Item,
    /** Different items, in random order. */
    sample: <Item>(items: readonly Item[], count: number): Item[] =>
      items
        .map((item) => ({ item, rank: next() }))
        .sort((one, other) => one.rank - other.rank)
        .slice(0, count)
        .map(({ item }) => item),
  };
}
