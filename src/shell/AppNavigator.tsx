/*
 * Holds the navigation container and picks the root screen from the start-up state and the
 * session. The outer stack has a single route whose content is swapped when those contexts change,
 * so moving from login to the signed-in area is a render, not a navigation. Most root screens load
 * lazily: they are preloaded once it is clear who is there, and the splash fills in while one is
 * still loading. The container also feeds the crash trail and answers the browser's back button.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Suspense, useEffect, useRef } from 'react';
import { BreadcrumbType, CrashReporter } from '@/app/CrashReporter';
import { maskSecrets } from '@/app/http/maskSecrets';
import { navigationRef } from '@/app/navigation/openRoute';
import { useContextSession } from '@/app/session';
import { LoginNavigator } from '@/features/account/sign-in/LoginNavigator';
import { runAfterInteractions } from '@/platform/afterInteractions';
import { interceptBrowserBack } from '@/platform/backButton';
import { keepFocusInSight } from '@/platform/focusKeeper';
import { lazyComponent } from '@/ui/shared/progress/lazyComponent';
import { useContextGeometry } from '@/ui/theme/GeometryProvider';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { useNavigationTheme } from '@/ui/theme/useNavigationTheme';
import { SplashScreen } from './start-up/SplashScreen';
import { useContextStartUp } from './start-up/StartUpProvider';

export function AppNavigator() {
  const theme = useNavigationTheme();
  const noteRoute = useRouteTrail();
  // The empty list is enough because goBack is a module function that reads navigationRef when
  // called, so it cannot hold a stale navigator.
  useEffect(() => interceptBrowserBack(goBack), []);
  useEffect(keepFocusInSight, []);
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      onStateChange={noteRoute}
      documentTitle={{ enabled: false }}
    >
      <AppSwitchNavigator />
    </NavigationContainer>
  );
}

/** Notes each change of screen in the trail of the next crash report. */
function useRouteTrail(): () => void {
  const lastName = useRef<string>(undefined);
  return () => {
    const route = navigationRef.getCurrentRoute();
    // State also changes without a change of screen, for instance when only the params do.
    // Comparing names skips those, and also a move between two screens of the same name.
    if (!route || route.name === lastName.current) return;
    CrashReporter.leaveBreadcrumb(
      'Screen changed',
      { from: lastName.current, to: route.name, params: maskSecrets(route.params) },
      BreadcrumbType.NAVIGATION,
    );
    // Stays after the breadcrumb, which reads the old name as its "from". In the first breadcrumb
    // that is undefined.
    lastName.current = route.name;
  };
}

function goBack(): boolean {
  // The container may not be mounted yet, so readiness is checked before the history. The result
  // tells the caller whether a screen was left.
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) navigationRef.goBack();
  return canGoBack;
}

const MinimalQRCodeScreen = lazyComponent(
  async () =>
    (await import('@/features/planning/access-card/MinimalQRCodeScreen')).MinimalQRCodeScreen,
);
const ForceUpgradeScreen = lazyComponent(
  async () => (await import('./start-up/ForceUpgradeScreen')).ForceUpgradeScreen,
);
const EmailValidationScreen = lazyComponent(
  async () =>
    (await import('@/features/account/sign-in/EmailValidationScreen')).EmailValidationScreen,
);
const ClubSelectionScreen = lazyComponent(
  async () => (await import('@/features/account/clubs/ClubSelectionScreen')).ClubSelectionScreen,
);
const CoreApp = lazyComponent(async () => (await import('./signed-in/CoreApp')).CoreApp);

/** What may come next, in the order in which it is most likely to. */
const parts = [
  CoreApp,
  ClubSelectionScreen,
  MinimalQRCodeScreen,
  EmailValidationScreen,
  ForceUpgradeScreen,
];

function preloadParts(): void {
  // Nothing is awaited: the loads start in the order of the list, but one need not finish before
  // the next begins.
  for (const part of parts) void part.preload();
}

/** The one screen that fits who is signed in, with which club. The first match wins. */
function useRootScreen() {
  const { isStarting, userEmail, isCardOffered, skipCard } = useContextStartUp();
  const { forceUpdate, userToken, usrValidated, mainClubId } = useContextSession();

  // A visitor sees the login first, a member of last time is about to come in.
  const isMemberKnown = userEmail !== undefined;
  // With a known email the parts load at once, even during the start. Without one, nothing loads
  // until the start is over and the interactions are done, so that the login comes first.
  useEffect(() => {
    if (isMemberKnown) preloadParts();
    else if (!isStarting) runAfterInteractions(preloadParts);
  }, [isMemberKnown, isStarting]);

  // Stands before the splash so that the card can show while the app is still starting. With the
  // start over, a token, a validated user and a null mainClubId, the checks fall through to the
  // club selection.
  if (isCardOffered) return <MinimalQRCodeScreen isReady={!isStarting} onSkip={skipCard} />;
  if (isStarting) return <SplashScreen />;
  if (forceUpdate) return <ForceUpgradeScreen />;
  if (userToken === null) return <LoginNavigator userEmail={userEmail} />;
  if (!usrValidated) return <EmailValidationScreen />;
  if (mainClubId === null) return <ClubSelectionScreen />;
  return <CoreApp />;
}

function RootScreen() {
  // The hook runs in RootScreen itself, outside the Suspense boundary, so its preloading effect
  // still runs while the chosen screen is suspended.
  return <Suspense fallback={<SplashScreen />}>{useRootScreen()}</Suspense>;
}

const Stack = createNativeStackNavigator();

function AppSwitchNavigator() {
  const { palette } = useContextTheme();
  const { hideNavigationBar } = useContextGeometry();
  return (
    <Stack.Navigator
      screenOptions={{
        headerShown: false,
        navigationBarColor: palette.s1.raw,
        navigationBarHidden: hideNavigationBar,
        autoHideHomeIndicator: hideNavigationBar,
      }}
    >
      <Stack.Screen name="AppSwitchNavigator" component={RootScreen} />
    </Stack.Navigator>
  );
}
