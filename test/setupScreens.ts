import { cleanup } from '@testing-library/react';
import { afterEach } from 'vitest';

const realFetch = globalThis.fetch;
afterEach(() => {
  cleanup();
  localStorage.clear();
  globalThis.fetch = realFetch;
});
