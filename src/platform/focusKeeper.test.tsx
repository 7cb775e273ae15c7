import { renderInApp } from '@test/renderInApp';
import { screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { useAction } from '@/app/loading/useAction';
import { ModalProvider, useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { keepFocusInSight } from './focusKeeper';

function ClassDetail() {
  const { displayConfirm } = useContextModal();
  const [cancel, isBusy] = useAction(() => displayConfirm({ title: 'Cancel my booking?' }));
  useEffect(keepFocusInSight, []);
  return (
    <View>
      <Text role="heading">Yoga</Text>
      <Touchable disabled={isBusy} onPress={cancel}>
        <Text>Cancel my booking</Text>
      </Touchable>
    </View>
  );
}

test('the focus returns in sight to the button that has asked, though it was busy', async () => {
  renderInApp(
    <ModalProvider>
      <ClassDetail />
    </ModalProvider>,
  );
  const button = await screen.findByRole('button', { name: 'Cancel my booking' });
  button.focus();
  await userEvent.keyboard('{Enter}');
  await screen.findByText('Cancel my booking?');
  await userEvent.keyboard('{Escape}');
  await waitFor(() => expect(document.activeElement).toBe(button));
  expect(getComputedStyle(button).outlineStyle).not.toBe('none');
});
