/*
 * Sets up the navigation container around the app's navigator and reports screen changes to the
 * crash reporter. The container fills the shared `navigationRef`, from which the trail reads the
 * current route.
 */
import { NavigationContainer } from '@react-navigation/native';
import { useRef } from 'react';
import { BreadcrumbType, CrashReporter } from '@/app/crash/CrashReporter';
import { maskSecrets } from '@/app/http/maskSecrets';
import { navigationRef } from '@/app/links/openRoute';
import { useNavigationTheme } from '@/ui/theme/useNavigationTheme';
import { AppSwitchNavigator } from './AppSwitchNavigator';

/** Notes each change of screen in the trail of the next crash report. */
function useRouteTrail(): () => void {
  // A ref, since remembering the last screen needs no new render.
  const lastName = useRef<string>(undefined);
  return () => {
    const route = navigationRef.getCurrentRoute();
    // State also changes within a screen, for example its params, and that leaves no breadcrumb.
    if (!route || route.name === lastName.current) return;
    CrashReporter.leaveBreadcrumb(
      'Screen changed',
      { from: lastName.current, to: route.name, params: maskSecrets(route.params) },
      BreadcrumbType.NAVIGATION,
    );
    // Set after the breadcrumb, which still needs the former name as `from`.
    lastName.current = route.name;
  };
}

export function AppNavigator() {
  const theme = useNavigationTheme();
  const followRoute = useRouteTrail();
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      onStateChange={followRoute}
      documentTitle={{ enabled: false }}
    >
      <AppSwitchNavigator />
    </NavigationContainer>
  );
}
