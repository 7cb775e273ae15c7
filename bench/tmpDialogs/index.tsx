/*
 * Mounts one plain screen inside the gesture, safe-area, app-data and modal providers, and puts
 * the modal context on `globalThis.modals`, where code outside React can reach it.
 */
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AppDataContext } from '../../src/app/shell/AppDataContext';
import { ModalProvider, useContextModal } from '../../src/ui/pvl/modal/ModalProvider';

function Screen() {
  // Works only below `ModalProvider`, and each render sets it anew.
  (globalThis as any).modals = useContextModal();
  return <Text>Behind</Text>;
}
registerRootComponent(() => (
  <GestureHandlerRootView style={{ flex: 1 }}>
    <SafeAreaProvider>
      <AppDataContext>
        <ModalProvider>
          <Screen />
        </ModalProvider>
      </AppDataContext>
    </SafeAreaProvider>
  </GestureHandlerRootView>
));
