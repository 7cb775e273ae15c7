import { screen } from '@testing-library/react';
import { Text } from 'react-native';
import { type ModalContext, ModalProvider, useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { renderInApp } from './renderInApp';

/** Renders an empty screen that can open the dialogs, and hands them over. */
export async function renderModals(): Promise<ModalContext> {
  let modals: ModalContext | undefined;
  function Screen() {
    modals = useContextModal();
    return <Text>Behind</Text>;
  }
  await import('@/ui/pvl/modal/dialogs'); // not within the time that a test waits for a dialog
  renderInApp(
    <ModalProvider>
      <Screen />
    </ModalProvider>,
  );
  await screen.findByText('Behind');
  return modals as ModalContext;
}
