import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** An id of 24 hex digits that is the same at every start: `idOf('exercise', clubId, 'squat')`. */
export const idOf = (...words: (string | number)[]): string =>
  bytesToHex(sha256(utf8ToBytes(words.join('\n'))).subarray(0, 12));

/** An id for what a request creates. */
export const newId = (): string => bytesToHex(crypto.getRandomValues(new Uint8Array(12)));
