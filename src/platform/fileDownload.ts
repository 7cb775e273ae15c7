import { bytesToHex } from '@noble/hashes/utils.js';
import { File, Paths } from 'expo-file-system';
import { getRandomBytes } from './random';

type DownloadOptions = { headers: Record<string, string>; fileExtension: string };
export type DownloadedFile = { path: string };

/** Loads a file into the cache. Rejects when the server refuses it or sends nothing. */
export async function downloadFile(
  url: string,
  { headers, fileExtension }: DownloadOptions,
): Promise<DownloadedFile> {
  const target = new File(Paths.cache, `${bytesToHex(getRandomBytes(12))}.${fileExtension}`);
  const file = await File.downloadFileAsync(url, target, { headers });
  if (file.size > 0) return { path: file.uri };
  file.delete();
  throw new Error('The file is empty');
}
