/** A phone lays out a covered screen once, and leaves it at that. */
export function keepCoveredLayout(): void {}
