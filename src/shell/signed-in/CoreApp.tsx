import { type ReactNode, useState } from 'react';
import { nestProviders } from '@/shell/nestProviders';
import { SplashScreen } from '@/shell/start-up/SplashScreen';
import { CustomViewProvider } from '@/stores/custom-view/CustomViewProvider';
import { ModalProvider } from '@/ui/pvl/modal/ModalProvider';
import { CoreStore } from './CoreStore';
import { CoreSwitch } from './CoreSwitch';

/** What the signed-in screens share. Each provider may use those before it. */
const CoreProviders = nestProviders([CoreStore, ModalProvider]);

/** Loads what the screens need while the splash is still on its way out. */
export function CoreContext({ children }: { children: ReactNode }) {
  const [initialised, setInitialised] = useState(false);
  return (
    <CustomViewProvider onInitialised={setInitialised}>
      <CoreProviders>{initialised ? children : <SplashScreen isAnimated />}</CoreProviders>
    </CustomViewProvider>
  );
}

/** The signed-in area. */
export function CoreApp() {
  return (
    <CoreContext>
      <CoreSwitch />
    </CoreContext>
  );
}
