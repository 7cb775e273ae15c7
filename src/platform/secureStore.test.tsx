/*
 * Stores a secret through one copy of the secure store, reads it through a second copy that shares
 * only the browser's storage with the first, then searches that storage for clear text.
 */
import { expect, test } from 'vitest';
import { secureStore } from './secureStore';

const service = 'vl-prodloginUserToken';
/**
 * Each "é" takes two bytes in UTF-8, so the round trip covers more than ASCII.
 */
const secret = 'eyJhbGciOi.été-token';

/** Everything that the page keeps, as somebody with the device in hand could read it. */
async function readDevice() {
  const entries: unknown[] = [...Object.values(localStorage), ...Object.values(sessionStorage)];
  for (const { name = '' } of await indexedDB.databases()) {
    const database = await finish(indexedDB.open(name));
    for (const store of database.objectStoreNames) {
      entries.push(...(await finish(database.transaction(store).objectStore(store).getAll())));
    }
    database.close();
  }
  return entries;
}

const finish = <T,>(request: IDBRequest<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

test('a secret outlives the page, and nobody reads it from the device', async () => {
  await secureStore.set(service, secret);
  // The query gives the module another address, so it is evaluated anew, as after a reload.
  const reloaded = `${new URL('./secureStore.web.ts', import.meta.url)}?reloaded`;
  const later: typeof import('./secureStore') = await import(/* @vite-ignore */ reloaded);
  expect(later.secureStore).not.toBe(secureStore);
  expect(await later.secureStore.get(service)).toBe(secret);

  const entries = await readDevice();
  const keys = entries.filter((entry) => entry instanceof CryptoKey);
  // Demands exactly one stored key as well as one that cannot be exported.
  expect(keys.map(({ extractable }) => extractable)).toEqual([false]);
  // Nine ASCII characters are three whole Base64 groups, so their encoding has no padding and
  // would also begin that of the whole secret.
  for (const clear of [secret.slice(0, 9), btoa(secret.slice(0, 9))]) {
    expect(JSON.stringify(entries)).not.toContain(clear);
  }

  await later.secureStore.reset(service);
  expect(await secureStore.get(service)).toBeNull();
});
