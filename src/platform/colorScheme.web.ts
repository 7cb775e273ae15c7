const darkQuery = globalThis.matchMedia?.('(prefers-color-scheme: dark)');

export const getColorScheme = (): 'light' | 'dark' => (darkQuery?.matches ? 'dark' : 'light');

/** Calls `listener` when the device's colour scheme changes. Returns an unsubscribe function. */
export function followColorScheme(listener: () => void): () => void {
  darkQuery?.addEventListener('change', listener);
  return () => darkQuery?.removeEventListener('change', listener);
}
