import { cacheDirectory, copyAsync } from 'expo-file-system/legacy';
import { shareAsync } from 'expo-sharing';

/**
 * Offers a local file in the share sheet, as a copy in the cache under `name`. Resolves when the
 * sheet closes, used or dismissed.
 */
export async function shareFile(path: string, name: string, type: string): Promise<void> {
  const copy = `${cacheDirectory}${encodeURIComponent(name)}`;
  await copyAsync({ from: path, to: copy });
  await shareAsync(copy, { mimeType: type });
}
