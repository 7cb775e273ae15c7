/** A page has no say over the screen. */
export const getBrightness = async (): Promise<number> => 1;
export const setBrightness = async (_level: number): Promise<void> => {};
