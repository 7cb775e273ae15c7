import { userEvent } from 'vitest/browser';
import { wait } from '@/app/loading/wait';
import { doubleTapTime } from '@/ui/shared/modal/ModalLayer';

/** Presses beside the open dialog, once that no longer counts as part of a double tap. */
export async function pressBackdrop(): Promise<void> {
  await wait(doubleTapTime);
  const position = { x: 200, y: 20 };
  await userEvent.click(document.elementFromPoint(position.x, position.y) as Element, { position });
}
