// A browser has no credential store. Secrets are encrypted beside the other stored values. Their
// key is one that the browser keeps and never gives out, not even to this page.
const databaseName = 'vireloft-secrets';
const keyEntry = 'key';
const ivLength = 12;

const entryOf = (service: string) => `vireloft-secret:${service}`;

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

async function withKeys<T>(
  mode: IDBTransactionMode,
  use: (keys: IDBObjectStore) => IDBRequest<T>,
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
  await withKeys('readwrite', (keys) => keys.add(fresh, keyEntry)).catch(() => {});
  return withKeys('readonly', (keys) => keys.get(keyEntry));
}

const getKey = async (): Promise<CryptoKey> =>
  (await withKeys<CryptoKey | undefined>('readonly', (keys) => keys.get(keyEntry))) ?? makeKey();

/** One secret text per service name. Every failure reaches the caller. */
export const secureStore = {
  async get(service: string): Promise<string | null> {
    const entry = localStorage.getItem(entryOf(service));
    if (entry === null) return null;
    const bytes = Uint8Array.from(atob(entry), (character) => character.charCodeAt(0));
    const algorithm = { name: 'AES-GCM', iv: bytes.slice(0, ivLength) };
    const text = await crypto.subtle.decrypt(algorithm, await getKey(), bytes.slice(ivLength));
    return new TextDecoder().decode(text);
  },

  async set(service: string, secret: string): Promise<void> {
    const iv = crypto.getRandomValues(new Uint8Array(ivLength));
    const text = new TextEncoder().encode(secret);
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await getKey(), text);
    const bytes = [...iv, ...new Uint8Array(data)];
    localStorage.setItem(entryOf(service), btoa(String.fromCharCode(...bytes)));
  },

  async reset(service: string): Promise<void> {
    localStorage.removeItem(entryOf(service));
  },

  /** Calls `listener` when another tab has changed an entry. Returns an unsubscribe function. */
  followOthers(service: string, listener: () => void): () => void {
    const hear = ({ key }: StorageEvent) => {
      if (key === null || key === entryOf(service)) listener();
    };
    window.addEventListener('storage', hear);
    return () => window.removeEventListener('storage', hear);
  },
};
