/*
 * Checks that an address in a nested label becomes a link of its own, apart from the words and the
 * exclamation mark around it.
 */
import { renderInApp } from '@test/renderInApp';
import { screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { PVLHyperlink } from './PVLHyperlink';
import { PVLLabel } from './PVLLabel';

test('an address inside a label is handed over, by a press and by the keyboard', async () => {
  const open = vi.fn();
  renderInApp(
    <PVLHyperlink onPress={open}>
      <PVLLabel>
        New classes: <PVLLabel tag="b2">www.club.example/new</PVLLabel>!
      </PVLLabel>
    </PVLHyperlink>,
  );
  const link = await screen.findByRole('link', { name: 'www.club.example/new' });
  await userEvent.click(link);
  // The click has left the focus on the link, so Enter reaches it.
  await userEvent.keyboard('{Enter}');
  expect(open.mock.calls).toEqual(Array(2).fill(['https://www.club.example/new']));
});
