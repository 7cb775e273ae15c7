import * as Crypto from 'expo-crypto';

/** Bytes that nobody can guess. */
export const getRandomBytes = (count: number): Uint8Array =>
  Crypto.getRandomValues(new Uint8Array(count));
