import { renderInApp } from '@test/renderInApp';
import { screen } from '@testing-library/react';
import { Pressable } from 'react-native';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { GestureRoot } from './gestureRoot';

test.each(['checkbox', 'radio', 'switch', 'tab', 'button'] as const)(
  'the space bar presses a %s, once however long it is held',
  async (role) => {
    const press = vi.fn();
    renderInApp(
      <GestureRoot>
        <Pressable role={role} onPress={press} />
      </GestureRoot>,
    );
    (await screen.findByRole(role)).focus();
    await userEvent.keyboard('{ >3/}');
    expect(press).toHaveBeenCalledOnce();
  },
);
