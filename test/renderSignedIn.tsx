import { NavigationContainer } from '@react-navigation/native';
import { act, type RenderResult, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { vi } from 'vitest';
import { navigationRef, openRoute } from '@/app/navigation/openRoute';
import type { RouteCall, RouteName } from '@/app/navigation/routes';
import { CoreContext } from '@/shell/signed-in/CoreApp';
import { CoreSwitch } from '@/shell/signed-in/CoreSwitch';
import { type AppOptions, renderInApp } from './renderInApp';
import { signIn, type Visit } from './signIn';

type Options = Visit & Omit<AppOptions, 'club'>;
type Rendered = RenderResult & { /** The requests so far: "GET booking". */ sent: string[] };

/** `renderInApp` for a signed-in member, inside of the stores. Resolves once the splash is gone. */
export async function renderSignedIn(element: ReactNode, options: Options = {}): Promise<Rendered> {
  const sent = await signIn(options);
  const result = renderInApp(
    <CoreContext>
      <View testID="signed-in" />
      {element}
    </CoreContext>,
    { ...options, club: undefined },
  );
  await screen.findByTestId('signed-in');
  return { ...result, sent };
}

/** The whole signed-in area with its navigators, at the home or with one screen opened. */
export async function openSignedIn<Name extends RouteName>(
  route?: RouteCall<Name>,
  options: Omit<Options, 'navigation'> = {},
): Promise<Rendered> {
  const area = (
    <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
      <CoreSwitch />
    </NavigationContainer>
  );
  const result = await renderSignedIn(area, options);
  await vi.waitUntil(() => navigationRef.isReady());
  if (route) await act(async () => openRoute<Name>(...route));
  return result;
}

/** Leaves out the screens and tabs behind, which load at their own pace. */
export const inFront = { ignore: '[aria-hidden=true] *' };
