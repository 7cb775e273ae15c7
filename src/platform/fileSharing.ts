import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';

/**
 * Offers a local file in the share sheet, as a copy in the cache under `name`. Resolves when the
 * sheet closes, used or dismissed.
 */
export async function shareFile(path: string, name: string, type: string): Promise<void> {
  const copy = new File(Paths.cache, name);
  await new File(path).copy(copy, { overwrite: true });
  await shareAsync(copy.uri, { mimeType: type });
}
