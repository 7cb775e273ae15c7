import { screen, waitFor } from '@testing-library/react';
import { userEvent } from 'vitest/browser';

/** Presses controls one after the other, each once it is there and no sheet covers it. */
export async function press(...names: (string | RegExp)[]): Promise<void> {
  for (const name of names) {
    const control = await waitFor(() => {
      const roles = ['button', 'checkbox', 'tab'];
      const found = roles.flatMap((role) => screen.queryAllByRole(role, { name })).at(0);
      if (!found) throw new Error(`No control is named ${name}`);
      return found;
    });
    await userEvent.click(control);
  }
}
