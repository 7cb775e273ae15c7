import * as Updates from 'expo-updates';

/** Asks the update server. A build without one has no updates. */
export const isUpdateAvailable = async (): Promise<boolean> =>
  Updates.isEnabled && (await Updates.checkForUpdateAsync()).isAvailable;

/** Downloads the update, whose signature the client checks, and restarts the app with it. */
export async function installUpdate(): Promise<void> {
  await Updates.fetchUpdateAsync();
  await Updates.reloadAsync();
}
