/** The page, from 1, that a position shows: beyond either end lies a copy of the other end. */
export const realPage = (position: number, total: number): number =>
  ((((position - 1) % total) + total) % total) + 1;
