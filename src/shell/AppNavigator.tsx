import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { BreadcrumbType, CrashReporter } from '@/app/crash/CrashReporter';
import { maskSecrets } from '@/app/http/maskSecrets';
import { navigationRef } from '@/app/navigation/openRoute';
import { interceptBrowserBack } from '@/platform/browserBack';
import { keepFocusInSight } from '@/platform/focusKeeper';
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

function goBack(): boolean {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) navigationRef.goBack();
  return canGoBack;
}

export function AppNavigator() {
  const theme = useNavigationTheme();
  const noteRoute = useRouteTrail();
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
