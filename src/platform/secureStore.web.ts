// A browser has no credential store. Secrets lie encrypted in IndexedDB, under a key that the
// browser keeps and never gives out, not even to this page.
type Entry = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const databaseName = 'vireloft-secrets';
const keyEntry = 'key';

const settle = <T>(request: IDBRequest<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

const openDatabase = (): Promise<IDBDatabase> => {
  const request = indexedDB.open(databaseName, 1);
  request.onupgradeneeded = () => request.result.createObjectStore('entries');
  return settle(request);
};

async function withEntries<T>(
  mode: IDBTransactionMode,
  use: (entries: IDBObjectStore) => IDBRequest<T>,
): Promise<T> {
  const database = await openDatabase();
  try {
    return await settle(use(database.transaction('entries', mode).objectStore('entries')));
  } finally {
    database.close();
  }
}

async function makeKey(): Promise<CryptoKey> {
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another tab may have been faster: `add` refuses then, and its key is the one to use.
  await withEntries('readwrite', (entries) => entries.add(fresh, keyEntry)).catch(() => {});
  return withEntries('readonly', (entries) => entries.get(keyEntry));
}

const getKey = async (): Promise<CryptoKey> =>
  (await withEntries<CryptoKey | undefined>('readonly', (entries) => entries.get(keyEntry))) ??
  makeKey();

/** One secret text per service name. Every failure reaches the caller. */
export const secureStore = {
  async get(service: string): Promise<string | null> {
    const entry = await withEntries<Entry | undefined>('readonly', (entries) =>
      entries.get(`secret:${service}`),
    );
    if (!entry) return null;
    const algorithm = { name: 'AES-GCM', iv: entry.iv };
    const data = await crypto.subtle.decrypt(algorithm, await getKey(), entry.data);
    return new TextDecoder().decode(data);
  },

  async set(service: string, secret: string): Promise<void> {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const key = await getKey();
    const text = new TextEncoder().encode(secret);
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, text);
    const entry: Entry = { iv, data };
    await withEntries('readwrite', (entries) => entries.put(entry, `secret:${service}`));
  },

  async reset(service: string): Promise<void> {
    await withEntries('readwrite', (entries) => entries.delete(`secret:${service}`));
  },
};
