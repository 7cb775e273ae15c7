import { cleanup, configure } from '@testing-library/react';
import { afterEach } from 'vitest';
import { clearToasts } from '@/ui/shared/toast/toast';
import { waitTimeoutInMs } from './waitTimeout';

configure({ asyncUtilTimeout: waitTimeoutInMs });

const realFetch = globalThis.fetch;
afterEach(() => {
  cleanup();
  clearToasts();
  localStorage.clear();
  globalThis.fetch = realFetch;
});
