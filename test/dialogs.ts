import { screen, waitFor } from '@testing-library/react';
import { expect } from 'vitest';
import { userEvent } from 'vitest/browser';
import { wait } from '@/app/loading/pending';
import { doubleTapTime } from '@/ui/shared/modal/ModalLayer';

/** The open dialog once it has arrived. Before it sets off it stands in its place too, unseen. */
export const findDialogAtRest = (name?: string): Promise<HTMLElement> =>
  waitFor(() => {
    const dialog = screen.getByRole('dialog', { name });
    const { opacity, transform } = getComputedStyle(dialog);
    expect([opacity, new DOMMatrix(transform).isIdentity]).toEqual(['1', true]);
    return dialog;
  });

/** Presses beside the open dialog, once that no longer counts as part of a double tap. */
export async function pressBackdrop(): Promise<void> {
  await wait(doubleTapTime);
  const position = { x: 200, y: 20 };
  await userEvent.click(document.elementFromPoint(position.x, position.y) as Element, { position });
}
