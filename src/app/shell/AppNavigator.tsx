import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useRef } from 'react';
import { BreadcrumbType, CrashReporter } from '@/app/crash/CrashReporter';
import { maskSecrets } from '@/app/http/maskSecrets';
import { navigationRef } from '@/app/links/openRoute';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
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

export function AppNavigator() {
  const { modeTheme, palette } = useContextTheme();
  const followRoute = useRouteTrail();
  const theme = {
    ...DefaultTheme,
    dark: modeTheme === 'dark',
    colors: {
      primary: palette.s1.on,
      background: palette.s1.raw,
      card: palette.s1.raw,
      text: palette.s1.on,
      border: palette.b1.raw,
      notification: palette.c1.raw,
    },
  };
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
