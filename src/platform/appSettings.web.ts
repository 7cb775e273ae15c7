/** A page cannot open the browser's settings. */
export const canOpenAppSettings: boolean = false;

export const openAppSettings = async (): Promise<void> => {};
