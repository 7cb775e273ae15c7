import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { CrashReporter } from '@/app/crash/CrashReporter';
import type { RouteCall, RouteName, Routes } from './routes';

/** The app's one navigation container. */
export const navigationRef = createNavigationContainerRef<Routes>();

type State = NavigationState | PartialState<NavigationState>;

/** The key of the deepest navigator that holds a route, sought first where the member is. */
function findNavigator(state: State | undefined, name: RouteName): string | undefined {
  if (!state) return undefined;
  const focused = state.routes[state.index ?? 0];
  const below = findNavigator(focused?.state, name);
  if (below) return below;
  if (state.routeNames?.includes(name)) return state.key;
  for (const route of state.routes) {
    const elsewhere = route === focused ? undefined : findNavigator(route.state, name);
    if (elsewhere) return elsewhere;
  }
  return undefined;
}

/**
 * Opens a screen in whichever navigator it lives. One that is already open further down comes back
 * instead of a second one. A club's app may lack the screen: then nothing happens.
 */
export function openRoute<Name extends RouteName>(...[name, params]: RouteCall<Name>): void {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const target = findNavigator(state, name);
  if (!target) {
    CrashReporter.leaveBreadcrumb('[openRoute-L01] No such screen ', { name });
    return;
  }
  navigationRef.dispatch({ ...CommonActions.navigate(name, params, { pop: true }), target });
}
