/** A page is the newest version each time it loads. */
export const isUpdateAvailable = async (): Promise<boolean> => false;

export const installUpdate = async (): Promise<void> => location.reload();
