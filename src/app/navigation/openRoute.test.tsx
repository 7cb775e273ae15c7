/*
 * Runs `openRoute` and the routing of links against real navigators: a root stack whose first
 * screen holds two tabs, each with a stack of its own. Links travel from the page's address
 * through `URIProvider` to the listener in `Tabs`, which looks up the route and opens it. The
 * tests share `navigationRef`, the crash trail and the page's address, so each renders its own
 * app, and the link test checks that the address ends as it began.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, usePreventRemove } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { renderInApp } from '@test/renderInApp';
import { act, waitFor } from '@testing-library/react';
import { useEffect, useState } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { runAfterInteractions } from '@/platform/afterInteractions';
import { crashTrail } from '@/platform/crashTrail';
import { openLink } from '@/platform/links';
import { memberLinks } from './linkRoutes';
import { navigationRef, openRoute } from './openRoute';
import { URIProvider, useLinkRouting } from './URIProvider';

const Root = createStackNavigator();
const Tab = createBottomTabNavigator();
const Home = createStackNavigator();
const Training = createStackNavigator();
const Blank = () => null;

const HomeTab = () => (
  <Home.Navigator>
    <Home.Screen name="HomeScreen" component={Blank} />
    <Home.Screen name="PlanningScreen" component={Blank} />
    <Home.Screen name="BlogArticleScreen" component={Blank} />
  </Home.Navigator>
);

/**
 * `PlanningScreen` is in both tabs, so a test can tell whether the focused one is preferred.
 */
const TrainingTab = () => (
  <Training.Navigator>
    <Training.Screen name="WorkoutHomeScreen" component={Blank} />
    <Training.Screen name="WorkoutDetailScreen" component={Blank} />
    <Training.Screen name="PlanningScreen" component={Blank} />
  </Training.Navigator>
);

/**
 * With `lazy: false` both stacks mount at once. `openRoute` searches the navigation state, where a
 * tab that has never been mounted has no stack to find.
 */
function Tabs() {
  // Listens only while the tabs are mounted; until then the provider keeps the latest link.
  useLinkRouting(memberLinks);
  return (
    <Tab.Navigator screenOptions={{ lazy: false }}>
      <Tab.Screen name="homeTab" component={HomeTab} />
      <Tab.Screen name="trainingTab" component={TrainingTab} />
    </Tab.Navigator>
  );
}

const onLeaving = vi.fn();
/**
 * Holds back each attempt to remove the screen and hands the event to `onLeaving`.
 */
function LiveWorkout() {
  usePreventRemove(true, onLeaving);
  return null;
}

const Shelf = createStackNavigator();
/** Mounts its stack later than itself, as after a request. */
function Gate() {
  // The first render has no navigator, so the shelf's screens are not yet in the navigation state.
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => setIsOpen(true), []);
  if (!isOpen) return null;
  return (
    <Shelf.Navigator>
      <Shelf.Screen name="ShopHomeScreen" component={Blank} />
      <Shelf.Screen name="ShopProductScreen" component={Blank} />
    </Shelf.Navigator>
  );
}

/**
 * The tabs come first, which makes them the initial screen and the root's route 0, where `stackOf`
 * looks.
 */
const Shell = () => (
  <NavigationContainer ref={navigationRef}>
    <Root.Navigator screenOptions={{ animation: 'none' }}>
      <Root.Screen name="CoreTabNavigator" component={Tabs} />
      <Root.Screen name="WorkoutPerformScreen" component={LiveWorkout} />
      <Root.Screen name="ShopGate" component={Gate} />
      <Root.Screen
        name="ImageViewerScreen"
        component={Blank}
        options={{ presentation: 'transparentModal' }}
      />
    </Root.Navigator>
  </NavigationContainer>
);

/**
 * The provider stays mounted when the member signs out, so links can still arrive while no screen
 * is there to open them.
 */
const App = ({ isSignedIn }: { isSignedIn: boolean }) => (
  <URIProvider>{isSignedIn && <Shell />}</URIProvider>
);

/** The names of the screens open in a tab, and the parameters of the one on top. */
function stackOf(tab: number) {
  const tabs = navigationRef.getRootState()?.routes[0]?.state?.routes;
  const routes = tabs?.[tab]?.state?.routes ?? [];
  return [...routes.map(({ name }) => name), routes.at(-1)?.params];
}
/**
 * Without the shell there is no container to ask, hence the check before reading the route.
 */
const current = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined);

beforeEach(() => crashTrail.clear());

test('a screen opens wherever it lives, and comes back when it is open already', async () => {
  renderInApp(<App isSignedIn />);
  await waitFor(() => expect(current()).toBe('HomeScreen'));
  const imageSource = { uri: 'yoga.jpg' };
  act(() => openRoute('ImageViewerScreen', { imageSource }));
  expect(current()).toBe('ImageViewerScreen');

  // The image viewer covers the tabs: the root has two routes and the tabs are the first, so one
  // is popped before the focus moves to the training tab.
  act(() => openRoute('WorkoutDetailScreen', { workoutId: 'a' }));
  expect(current()).toBe('WorkoutDetailScreen');
  expect(stackOf(1)).toEqual(['WorkoutHomeScreen', 'WorkoutDetailScreen', { workoutId: 'a' }]);

  // The training tab has the focus now, so its own `PlanningScreen` opens, above the workout.
  act(() => openRoute('PlanningScreen'));
  // Goes back to the open workout, which closes the planning above it and changes "a" to "b",
  // rather than adding a second workout.
  act(() => openRoute('WorkoutDetailScreen', { workoutId: 'b' }));
  expect(stackOf(1)).toEqual(['WorkoutHomeScreen', 'WorkoutDetailScreen', { workoutId: 'b' }]);
  expect(stackOf(0)).toEqual(['HomeScreen', undefined]);

  // No navigator here has this screen, so the focus stays and only a breadcrumb is left.
  act(() => openRoute('BookingScreen'));
  expect(current()).toBe('WorkoutDetailScreen');
  expect(crashTrail.breadcrumbs.at(-1)?.metadata).toEqual({ name: 'BookingScreen' });
});

test('a screen that would have to close is asked first, and may refuse', async () => {
  renderInApp(<App isSignedIn />);
  await waitFor(() => expect(current()).toBe('HomeScreen'));
  act(() => openRoute('WorkoutPerformScreen'));
  // The pop is refused, so the root keeps two routes where one should remain, and `openRoute`
  // gives up before it navigates.
  act(() => openRoute('BlogArticleScreen', { blogArticleId: '1' }));
  expect(onLeaving).toHaveBeenCalledOnce();
  expect(current()).toBe('WorkoutPerformScreen');

  // Sending the held action again lets it through, as the library notes on the action which
  // screens were already asked. Home shows rather than the article, since only the pop was held
  // back.
  act(() => navigationRef.dispatch(onLeaving.mock.calls[0][0].data.action));
  expect(current()).toBe('HomeScreen');
});

test('a screen behind a gate opens through it, above the first screen there', async () => {
  renderInApp(<App isSignedIn />);
  await waitFor(() => expect(current()).toBe('HomeScreen'));
  const params = { shopProductId: 'towel' };
  // @ts-expect-error It does not exist while the gate is closed.
  act(() => openRoute('ShopProductScreen', params));
  // `initial: false` puts the shelf's first screen beneath the product, which gives `goBack`
  // somewhere to land.
  act(() => openRoute('ShopGate', { screen: 'ShopProductScreen', params, initial: false }));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.params).toEqual(params));
  act(() => navigationRef.goBack());
  expect(current()).toBe('ShopHomeScreen');
  // The gate covers the tabs, so it is popped before the home stack opens the screen.
  act(() => openRoute('PlanningScreen'));
  expect(current()).toBe('PlanningScreen');
});

test('a link opens its screen once, whether it comes before the shell or later', async () => {
  const address = location.href;
  // The page running the test may have a query of its own, which must survive.
  const separator = location.search ? '&' : '?';
  const launchLink = encodeURIComponent('com.vireloft://planning');
  // Set before rendering, because the provider takes the launch link once, when it mounts.
  history.replaceState(null, '', `${address}${separator}link=${launchLink}`);
  const { rerender } = renderInApp(<App isSignedIn={false} />);
  await waitFor(() => expect(location.href).toBe(address));
  // Arrives while nobody listens and replaces the waiting planning link, as only the latest is
  // kept.
  location.hash = 'link=com.vireloft://workout?workoutId=a';
  await waitFor(() => expect(location.hash).toBe(''));

  rerender(<App isSignedIn />);
  await waitFor(() => expect(current()).toBe('WorkoutDetailScreen'));
  // The planning link was dropped, so the home stack still has just its first screen.
  expect(stackOf(0)).toEqual(['HomeScreen', undefined]);

  await openLink('com.vireloft://blogArticle?blogArticleId=1');
  await waitFor(() => expect(current()).toBe('BlogArticleScreen'));
  // Signing out and in again mounts a new listener, which must not receive the article link a
  // second time.
  rerender(<App isSignedIn={false} />);
  rerender(<App isSignedIn />);
  await waitFor(() => expect(current()).toBe('HomeScreen'));
  // Links open their screen after interactions, so a repeated one would only show once this turn
  // has passed.
  await new Promise<void>(runAfterInteractions);
  expect(current()).toBe('HomeScreen');
  expect(location.href).toBe(address);
});
