import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { CrashReporter } from '@/app/CrashReporter';
import type { RouteCall, RouteName, Routes } from './routes';

/** The app's one navigation container. */
export const navigationRef = createNavigationContainerRef<Routes>();

type State = NavigationState | PartialState<NavigationState>;

/** The navigators from the root to the deepest one that holds a route, the focused branch first. */
function findPath(state: State | undefined, name: RouteName): State[] | undefined {
  if (!state) return undefined;
  const focused = state.routes[state.index ?? 0];
  const below = findPath(focused?.state, name);
  if (below) return [state, ...below];
  if (state.routeNames?.includes(name)) return [state];
  for (const route of state.routes) {
    const elsewhere = route === focused ? undefined : findPath(route.state, name);
    if (elsewhere) return [state, ...elsewhere];
  }
  return undefined;
}

function findState(state: State | undefined, key: string | undefined): State | undefined {
  if (!state || state.key === key) return state;
  return state.routes.map((route) => findState(route.state, key)).find(Boolean);
}

/**
 * Closes the screens of `outer` that cover `inner`, and returns false when a leave guard refuses.
 * The library would remove them by itself while it moves the focus, but without asking the guards.
 */
function uncover(outer: State, inner: State): boolean {
  const remaining = outer.routes.findIndex((route) => route.state?.key === inner.key) + 1;
  const covering = outer.routes.length - remaining;
  if (outer.type !== 'stack' || covering === 0) return true;
  navigationRef.dispatch({ ...StackActions.pop(covering), target: outer.key });
  return findState(navigationRef.getRootState(), outer.key)?.routes.length === remaining;
}

type MountRest = (next: () => void) => void;

/** Mounts the navigators that are still to come, and then calls `next`. */
let mountRest: MountRest | undefined;

/** For navigators that mount a moment after the first screen. Returns a function for when they do. */
export function announceNavigators(mount: MountRest): () => void {
  mountRest = mount;
  return () => {
    mountRest = undefined;
  };
}

/**
 * Opens a screen in whichever navigator it lives. One that is already open further down comes back
 * instead of a second one. Nothing opens when the club's app lacks the screen, or when a screen
 * that would have to close refuses.
 */
export function openRoute<Name extends RouteName>(...call: RouteCall<Name>): void {
  const [name, params] = call;
  const path = findPath(navigationRef.isReady() ? navigationRef.getRootState() : undefined, name);
  if (!path) {
    if (mountRest) mountRest(() => openRoute<Name>(...call));
    else CrashReporter.leaveBreadcrumb('[openRoute-L01] No such screen ', { name });
    return;
  }
  if (!path.slice(1).every((inner, place) => uncover(path[place], inner))) return;
  const target = path.at(-1)?.key;
  navigationRef.dispatch({ ...CommonActions.navigate(name, params, { pop: true }), target });
}
