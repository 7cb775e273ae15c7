const darkQuery = globalThis.matchMedia?.('(prefers-color-scheme: dark)');

export const getColorScheme = (): 'light' | 'dark' => (darkQuery?.matches ? 'dark' : 'light');

/** Calls `listener` at every change of the device's colour scheme until the answer is called. */
export function followColorScheme(listener: () => void): () => void {
  darkQuery?.addEventListener('change', listener);
  return () => darkQuery?.removeEventListener('change', listener);
}
