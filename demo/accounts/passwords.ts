// Few rounds: this protects play data, and every test signs in.
const rounds = 1_000;
const encoder = new TextEncoder();

export type HashedPassword = { salt: Uint8Array<ArrayBuffer>; hash: Uint8Array };

/**
 * The same password, salt and rounds give the same 32 bytes, which is what `isPassword` relies on.
 * Another round count or digest would no longer match hashes made before.
 */
async function derive(password: string, salt: Uint8Array<ArrayBuffer>): Promise<Uint8Array> {
  const key = await crypto.subtle.importKey('raw', encoder.encode(password), 'PBKDF2', false, [
    'deriveBits',
  ]);
  const method = { name: 'PBKDF2', hash: 'SHA-256', salt, iterations: rounds };
  return new Uint8Array(await crypto.subtle.deriveBits(method, key, 256));
}

/** Takes the same time wherever the first difference lies. */
const areSameBytes = (one: Uint8Array, other: Uint8Array): boolean =>
  one.length === other.length &&
  one.reduce((difference, byte, index) => difference | (byte ^ (other[index] ?? 0)), 0) === 0;

/**
 * Compares UTF-8 bytes without trimming: '123456' and '123456 ' differ.
 */
export const areSameTexts = (one: string, other: string): boolean =>
  areSameBytes(encoder.encode(one), encoder.encode(other));

export async function hashPassword(password: string): Promise<HashedPassword> {
  // A new salt each time gives two members with the same password different hashes.
  const salt = crypto.getRandomValues(new Uint8Array(16));
  return { salt, hash: await derive(password, salt) };
}

export const isPassword = async (password: string, { salt, hash }: HashedPassword) =>
  areSameBytes(await derive(password, salt), hash);
