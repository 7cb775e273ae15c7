import { waitFor } from '@testing-library/react';
import { expect } from 'vitest';
import { forgetToasts, readToasts, watchToasts } from '../e2e/touring/inPage';

watchToasts();

/** Waits until a toast has shown this since the last call, even if it has gone again by now. */
export async function expectToast(text: string | RegExp): Promise<void> {
  const expected = typeof text === 'string' ? text : expect.stringMatching(text);
  await waitFor(() => expect(readToasts()).toContainEqual(expected));
  forgetToasts();
}
