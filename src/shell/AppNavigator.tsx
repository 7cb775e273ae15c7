import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { BreadcrumbType, CrashReporter } from '@/app/crash/CrashReporter';
import { maskSecrets } from '@/app/http/maskSecrets';
import { navigationRef } from '@/app/navigation/openRoute';
import { takeWayBack } from '@/platform/wayBack';
import { useNavigationTheme } from '@/ui/theme/useNavigationTheme';
import { AppSwitchNavigator } from './AppSwitchNavigator';

/** Notes each change of screen in the trail of the next crash report. */
function useRouteTrail(): () => void {
  const lastName = useRef<string>(undefined);
  return () => {
    const route = navigationRef.getCurrentRoute();
    if (!route || route.name === lastName.current) return;
    CrashReporter.leaveBreadcrumb(
      'Screen changed',
      { from: lastName.current, to: route.name, params: maskSecrets(route.params) },
      BreadcrumbType.NAVIGATION,
    );
    lastName.current = route.name;
  };
}

/** In a browser the way back would else lead out of the app. */
function useWayBack(): () => void {
  const [canGoBack, setCanGoBack] = useState(false);
  useEffect(() => {
    if (canGoBack) return takeWayBack(() => navigationRef.goBack());
  }, [canGoBack]);
  return () => setCanGoBack(navigationRef.canGoBack());
}

export function AppNavigator() {
  const theme = useNavigationTheme();
  const noteRoute = useRouteTrail();
  const checkWayBack = useWayBack();
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      onStateChange={() => {
        noteRoute();
        checkWayBack();
      }}
      documentTitle={{ enabled: false }}
    >
      <AppSwitchNavigator />
    </NavigationContainer>
  );
}
