import { bytesToHex } from '@noble/hashes/utils.js';
import { getRandomBytes } from '@/platform/random';

const toHex = (value: number, length: number) =>
  value.toString(16).padStart(length, '0').slice(-length);

const processPart = bytesToHex(getRandomBytes(5));
let counter = getRandomBytes(3).reduce((sum, byte) => sum * 256 + byte, 0);

/** A new id for a record made on the device: the time in seconds, this run, a counter. */
export function newObjectId(): string {
  counter = (counter + 1) % 0x1000000;
  return toHex(Math.floor(Date.now() / 1000), 8) + processPart + toHex(counter, 6);
}
