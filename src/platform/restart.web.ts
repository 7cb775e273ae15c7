/** Restarts the whole app. */
export const restartApp = (): void => location.reload();
