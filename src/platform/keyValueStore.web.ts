/** The browser's store of plain texts. What must stay secret goes to `secureStore`. */
export const keyValueStore = {
  get: async (key: string): Promise<string | null> => localStorage.getItem(key),
  set: async (key: string, text: string): Promise<void> => localStorage.setItem(key, text),
  remove: async (key: string): Promise<void> => localStorage.removeItem(key),
  getNames: async (): Promise<string[]> =>
    Array.from({ length: localStorage.length }, (_, place) => localStorage.key(place) ?? ''),
};
