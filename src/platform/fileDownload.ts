import * as FileSystem from 'expo-file-system/legacy';
import { getRandomBytes } from './random';

export type DownloadOptions = { headers: Record<string, string>; fileExtension: string };
export type DownloadedFile = { path: string };

/** Loads a file into the cache. Rejects with the download's answer unless its status is 200. */
export async function downloadFile(
  url: string,
  { headers, fileExtension }: DownloadOptions,
): Promise<DownloadedFile> {
  const name = Array.from(getRandomBytes(12), (byte) => byte.toString(16).padStart(2, '0')).join(
    '',
  );
  const target = `${FileSystem.cacheDirectory}${name}.${fileExtension}`;
  const answer = await FileSystem.downloadAsync(url, target, { headers });
  if (answer.status === 200) return { path: answer.uri };
  await FileSystem.deleteAsync(answer.uri, { idempotent: true });
  throw answer;
}
