import * as SecureStore from 'expo-secure-store';

// The system's credential store refuses entries of more than about 2 KB, so a longer secret is
// kept in pieces: the entry itself holds their number, `<name>.0`, `<name>.1`, … the texts.
const pieceLength = 1000;

// Only letters, digits, ".", "-" and "_" are allowed in a name.
const entryName = (service: string) => service.replace(/[^\w.-]/g, '_');

const readPieceCount = async (name: string): Promise<number | null> => {
  const count = await SecureStore.getItemAsync(name);
  return count === null ? null : Number(count);
};

/** One secret text per service name. Every failure reaches the caller. */
export const secureStore = {
  async get(service: string): Promise<string | null> {
    const name = entryName(service);
    const count = await readPieceCount(name);
    if (count === null) return null;
    const pieces = await Promise.all(
      Array.from({ length: count }, (_, i) => SecureStore.getItemAsync(`${name}.${i}`)),
    );
    return pieces.includes(null) ? null : pieces.join('');
  },

  async set(service: string, secret: string): Promise<void> {
    const name = entryName(service);
    await secureStore.reset(service);
    const count = Math.ceil(secret.length / pieceLength);
    for (let i = 0; i < count; i++) {
      const piece = secret.slice(i * pieceLength, (i + 1) * pieceLength);
      await SecureStore.setItemAsync(`${name}.${i}`, piece);
    }
    // Written last: a secret of which a piece is missing counts as not stored.
    await SecureStore.setItemAsync(name, String(count));
  },

  async reset(service: string): Promise<void> {
    const name = entryName(service);
    const count = (await readPieceCount(name)) ?? 0;
    await SecureStore.deleteItemAsync(name);
    for (let i = 0; i < count; i++) await SecureStore.deleteItemAsync(`${name}.${i}`);
  },
};
