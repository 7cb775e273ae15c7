/** Starts the whole app anew. */
export const restartApp = (): void => location.reload();
