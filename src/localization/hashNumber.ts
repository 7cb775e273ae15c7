import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** A number from 0 to 1 that is the same for the same text on every device. */
export function hashNumber(text: string): number {
  const digest = bytesToHex(md5(utf8ToBytes(text)));
  let hash = 0;
  for (const character of digest) hash = (hash * 31 + character.charCodeAt(0)) | 0;
  return Math.abs(hash) / 2 ** 31;
}
