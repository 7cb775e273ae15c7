import { type ReactNode, useState } from 'react';
import { CustomViewProvider } from '@/stores/CustomViewProvider';
import { StoreAthleteProvider } from '@/stores/StoreAthleteProvider';
import { StoreClientProvider } from '@/stores/StoreClientProvider';
import { StoreClubProvider } from '@/stores/StoreClubProvider';
import { ModalProvider } from '@/ui/pvl/modal/ModalProvider';
import { CoreSwitch } from './CoreSwitch';
import { nestProviders } from './nestProviders';
import { SplashScreen } from './SplashScreen';

/** What the signed-in screens share. Each provider may use those before it. */
const CoreProviders = nestProviders([
  StoreClubProvider,
  StoreAthleteProvider,
  StoreClientProvider,
  ModalProvider,
]);

/** Loads what the screens need while the splash is still on its way out. */
function CoreContext({ children }: { children: ReactNode }) {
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
