import { beforeEach, vi } from 'vitest';
import './waitTimeout';

// Rules run outside a browser, so the device's two stores are kept in memory here.
const texts = new Map<string, string>();
const secrets = new Map<string, string>();

vi.stubGlobal('localStorage', {
  getItem: (key: string) => texts.get(key) ?? null,
  setItem: (key: string, text: string) => texts.set(key, text),
  removeItem: (key: string) => texts.delete(key),
  key: (place: number) => [...texts.keys()][place] ?? null,
  get length() {
    return texts.size;
  },
});

vi.mock('@/platform/secureStore', () => ({
  secureStore: {
    get: async (service: string) => secrets.get(service) ?? null,
    set: async (service: string, secret: string) => void secrets.set(service, secret),
    reset: async (service: string) => void secrets.delete(service),
  },
}));

beforeEach(() => {
  texts.clear();
  secrets.clear();
});
