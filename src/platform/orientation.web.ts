export type Orientation = 'portrait' | 'landscape';

/** A page in a window can't be turned. */
export const lockOrientation = (_orientation: Orientation): void => {};
