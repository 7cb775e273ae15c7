import { screen, waitFor } from '@testing-library/react';
import { expect } from 'vitest';

/** The open dialog once it has arrived. Before it sets off it stands in its place too, unseen. */
export const findDialogAtRest = (name?: string): Promise<HTMLElement> =>
  waitFor(() => {
    const dialog = screen.getByRole('dialog', { name });
    const { opacity, transform } = getComputedStyle(dialog);
    expect([opacity, new DOMMatrix(transform).isIdentity]).toEqual(['1', true]);
    return dialog;
  });
