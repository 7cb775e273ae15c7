/*
 * Mounts the app inside an error boundary, with the layout, gesture, safe area, start-up and data
 * providers around the layer host. Importing the module already registers the logout callback,
 * before anything renders. A crash leads through the boundary to a restart attempt, whose result
 * decides whether the layer host shows the navigator or the crash screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { ErrorBoundary } from '@/app/CrashReporter';
import { initQueryManager } from '@/app/http/QueryManager';
import { CssLayout } from '@/platform/cssLayout';
import { GestureRoot } from '@/platform/gestureRoot';
import { logOutUser } from '@/stores/account/memberSession';
import { LayerHost } from '@/ui/shared/modal/LayerHost';
import { ToastHost } from '@/ui/shared/toast/ToastHost';
import { VLStatusBar } from '@/ui/theme/VLStatusBar';
import { AppDataContext } from './AppDataContext';
import { AppNavigator } from './AppNavigator';
import { CrashScreen, restartAfterCrash } from './start-up/CrashScreen';
import { StartUpProvider } from './start-up/StartUpProvider';

// A member whose session the server refuses gets a toast.
initQueryManager().setLogOutUser(() => logOutUser(true));

export function App() {
  const [isBeyondRestart, setIsBeyondRestart] = useState(false);
  // When the restart resolves to false, the flag turns true and the boundary's key goes from
  // "false" to "true". React then drops the failed boundary with all below it and mounts a fresh
  // tree, which shows the crash screen.
  const restart = async () => setIsBeyondRestart(!(await restartAfterCrash()));
  return (
    <ErrorBoundary key={String(isBeyondRestart)} onError={restart}>
      <CssLayout>
        <GestureRoot>
          <SafeAreaProvider initialMetrics={initialWindowMetrics}>
            <StartUpProvider>
              <AppDataContext>
                <View role="main" style={styles.main}>
                  <LayerHost>{isBeyondRestart ? <CrashScreen /> : <AppNavigator />}</LayerHost>
                </View>
                <VLStatusBar />
                <ToastHost />
              </AppDataContext>
            </StartUpProvider>
          </SafeAreaProvider>
        </GestureRoot>
      </CssLayout>
    </ErrorBoundary>
  );
}

const styles = StyleSheet.create({ main: { flex: 1 } });
