import { cleanup, configure, getConfig } from '@testing-library/react';
import { afterEach, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { keepCoveredLayout } from '@/platform/coveredLayout';
import { loadGlyphs } from '@/ui/shared/text/glyphs';
import { clearToasts } from '@/ui/shared/toast/toast';
import { afterEffects } from './afterEffects';
import { waitTimeoutInMs } from './waitTimeout';
import { forgetToasts } from './watchToasts';

keepCoveredLayout();
await loadGlyphs();

const { asyncWrapper } = getConfig();
configure({
  asyncUtilTimeout: waitTimeoutInMs,
  // The default prints the whole page for each look that finds nothing, and so starves the app.
  getElementError: (message) => new Error(message ?? undefined),
  // A button that already looks enabled ignores a press until its effects have run.
  asyncWrapper: (wait) => asyncWrapper(() => wait().finally(afterEffects)),
});

// Vitest's own finds the field again by its path in the page, which any render may change.
userEvent.type = (field, text) => {
  (field instanceof Element ? (field as HTMLElement) : field.element()).focus();
  return userEvent.keyboard(text);
};

const realFetch = globalThis.fetch;
afterEach(({ task }) => {
  if (task.result?.state === 'fail') console.info(`On the screen:\n${document.body.textContent}`);
  cleanup();
  // The next file runs in the same page.
  vi.useRealTimers();
  vi.restoreAllMocks();
  clearToasts();
  forgetToasts();
  localStorage.clear();
  globalThis.fetch = realFetch;
});
