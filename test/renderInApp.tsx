import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { type RenderResult, render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { setCurrentLocale } from '@/localization/LocalizationProvider';
import { iconFonts, textFonts } from '@/platform/fonts.web';
import { AppDataContext } from '@/shell/AppDataContext';
import { LayerHost } from '@/ui/shared/modal/LayerHost';
import { ToastHost } from '@/ui/shared/toast/ToastHost';
import { setThemeMode } from '@/ui/theme/themeMode';
import { connectTo, type Server } from './connectTo';

const languages = ['fr-FR', 'en-GB'] as const;

export type AppOptions = {
  language?: (typeof languages)[number];
  theme?: 'light' | 'dark';
  /** Shows the element as a screen of a stack, so that it may use navigation hooks. */
  navigation?: boolean;
  /** Serves the app's requests: a demo club. */
  club?: Server;
};

const frame = { x: 0, y: 0, width: innerWidth, height: innerHeight };
const initialMetrics = { frame, insets: { top: 0, right: 0, bottom: 0, left: 0 } };

// Loaded ahead, or they would arrive in the middle of a test: a font moves what has been laid
// out, and until its catalog is there a language shows the texts of the one before.
await Promise.all(
  Object.entries({ ...textFonts, ...iconFonts }).map(async ([family, address]) =>
    document.fonts.add(await new FontFace(family, `url("${address}")`).load()),
  ),
);
for (const language of languages) await setCurrentLocale(language);

function InStack({ children }: { children: ReactNode }) {
  return (
    <NavigationContainer>
      <TestStack.Navigator>
        <TestStack.Screen name="TestScreen">{() => children}</TestStack.Screen>
      </TestStack.Navigator>
    </NavigationContainer>
  );
}
const TestStack = createStackNavigator();

/** Renders the app itself, which brings its providers: a second set would take its links. */
export function renderRoot(
  element: ReactNode,
  options: AppOptions,
  wrapper?: typeof Providers,
): RenderResult {
  const { language = 'en-GB', theme = 'light', club } = options;
  if (club) connectTo(club);
  void setCurrentLocale(language);
  void setThemeMode(theme);
  const container = document.body.appendChild(document.createElement('div'));
  container.style.cssText = 'display: flex; height: 100vh';
  return render(element, { container, wrapper });
}

const Providers = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView style={{ flex: 1 }}>
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <AppDataContext>
        <LayerHost>{children}</LayerHost>
        <ToastHost />
      </AppDataContext>
    </SafeAreaProvider>
  </GestureHandlerRootView>
);

/** Renders an element as the app would, inside of every provider that it may ask. */
export const renderInApp = (element: ReactNode, options: AppOptions = {}): RenderResult =>
  renderRoot(options.navigation ? <InStack>{element}</InStack> : element, options, Providers);
