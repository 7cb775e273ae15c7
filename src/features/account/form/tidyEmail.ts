/** Keyboards put a capital at the start and a blank behind a suggested address. */
export const tidyEmail = (typed: string): string => typed.trim().toLowerCase();
