import { screen, waitFor } from '@testing-library/react';
import { userEvent } from 'vitest/browser';

function getControl(name: string | RegExp): HTMLElement {
  for (const role of ['button', 'checkbox', 'tab']) {
    const [control] = screen.queryAllByRole(role, { name });
    if (control) return control;
  }
  throw new Error(`No control is named ${name}`);
}

/** Presses controls one after the other, each once it is there and no sheet covers it. */
export async function press(...names: (string | RegExp)[]): Promise<void> {
  for (const name of names) {
    await userEvent.click(await waitFor(() => getControl(name)));
  }
}
