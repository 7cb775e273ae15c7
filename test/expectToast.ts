import { waitFor } from '@testing-library/react';
import { expect } from 'vitest';
import { takeToast, watchToasts } from './watchToasts';

watchToasts();

/** Waits until a toast has shown this, even if it has gone again by now. */
export const expectToast = (text: string | RegExp): Promise<void> =>
  waitFor(() => expect(takeToast(text), `a toast that says ${text}`).toBe(true));
