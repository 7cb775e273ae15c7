/*
 * Puts one state of a component on a captioned surface in the colour of the current theme. A state
 * that needs a whole screen is wrapped in Screen, which supplies safe areas, dialogs and
 * navigation; others are rendered directly. An error boundary around either keeps a failure within
 * its own sheet.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ErrorBoundary } from '@/app/crash/ErrorBoundary';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { ModalProvider } from '@/ui/pvl/modal/ModalProvider';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { useNavigationTheme } from '@/ui/theme/useNavigationTheme';
import { phoneScreen } from './phone';

type SheetProps = { title: string; isScreen?: boolean; children: ReactElement };

/** One state on the app's own surface, as wide as a phone. */
export function Sheet({ title, isScreen = false, children }: SheetProps) {
  const { palette } = useContextTheme();
  return (
    <figure>
      <figcaption>{title}</figcaption>
      <div
        className={isScreen ? 'sheet screen' : 'sheet'}
        style={{ backgroundColor: palette.s1.raw, ...(isScreen && phoneScreen) }}
      >
        {/* React has already told the console; the other states stay. */}
        <ErrorBoundary onError={() => {}}>
          {isScreen ? <Screen>{children}</Screen> : children}
        </ErrorBoundary>
      </div>
    </figure>
  );
}

/**
 * Made once at module level, since a navigator created during rendering would be a new type each
 * time and lose its state.
 */
const Stack = createStackNavigator();

/**
 * Every sheet has its own container, so navigating in one does not move another, and none of them
 * sets the document title.
 */
function Screen({ children }: Pick<SheetProps, 'children'>) {
  const theme = useNavigationTheme();
  const stackOptions = useStackOptions({ headerShown: false });
  return (
    <SafeAreaProvider>
      <ModalProvider>
        <NavigationContainer theme={theme} documentTitle={{ enabled: false }}>
          <Stack.Navigator {...stackOptions}>
            <Stack.Screen name="Screen">{() => children}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </ModalProvider>
    </SafeAreaProvider>
  );
}
