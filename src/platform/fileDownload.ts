import { bytesToHex } from '@noble/hashes/utils.js';
import * as FileSystem from 'expo-file-system/legacy';
import { getRandomBytes } from './random';

type DownloadOptions = { headers: Record<string, string>; fileExtension: string };
export type DownloadedFile = { path: string };

/** Loads a file into the cache. Rejects with the download's response unless its status is 200. */
export async function downloadFile(
  url: string,
  { headers, fileExtension }: DownloadOptions,
): Promise<DownloadedFile> {
  const target = `${FileSystem.cacheDirectory}${bytesToHex(getRandomBytes(12))}.${fileExtension}`;
  const answer = await FileSystem.downloadAsync(url, target, { headers });
  if (answer.status === 200) return { path: answer.uri };
  await FileSystem.deleteAsync(answer.uri, { idempotent: true });
  throw answer;
}
