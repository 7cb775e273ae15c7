import { cleanup } from '@testing-library/react';
import { afterEach } from 'vitest';
import { clearToasts } from '@/ui/shared/toast/toast';

const realFetch = globalThis.fetch;
afterEach(() => {
  cleanup();
  clearToasts();
  localStorage.clear();
  globalThis.fetch = realFetch;
});
