/*
 * Drives the signed-in app by its tiles, its links and direct calls, then reads the navigation
 * state to see where it ended. The walks return to a start screen, press a tile and wait for its
 * route. The last test mounts the app with two choices of club tabs and checks which navigator
 * registers each route and where the links lead. A new screen is covered there only once it is
 * added to the group of its stack.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { NavigationContainer } from '@react-navigation/native';
import { withResponses } from '@test/connectTo';
import { openSignedIn, renderSignedIn } from '@test/renderSignedIn';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { expect, test } from 'vitest';
import { findLinkRoute, memberLinks } from '@/app/navigation/linkRoutes';
import { navigationRef, openRoute } from '@/app/navigation/openRoute';
import type { RouteName, Routes } from '@/app/navigation/routes';
import { CoreSwitch } from './CoreSwitch';

/** Each of these tests renders many screens. */
const timeout = 300_000;

/**
 * The part of a navigation state that is read here. A route has a nested state only once its own
 * navigator has one, and index can be absent while a state is incomplete.
 */
type State = { index?: number; routeNames?: string[]; routes: { name: string; state?: State }[] };

/** The focused route of each navigator, the outermost first. */
function focusedRoutes(state: State | undefined): string[] {
  // Without an index the first route counts as focused. The recursion ends at a route with no
  // nested state, so the home screen gives CoreTabNavigator, homeTab, HomeScreen.
  const route = state?.routes[state.index ?? 0];
  return route ? [route.name, ...focusedRoutes(route.state)] : [];
}

/**
 * The route may stand anywhere on the focused path, since a gate such as ShopGate can hold a
 * navigator whose own screen is focused further in.
 */
const reach = (route: keyof Routes) =>
  waitFor(() => expect(focusedRoutes(navigationRef.getRootState())).toContain(route));

async function walk(
  start: 'MenuScreen' | 'RestrictedHomeScreen',
  tiles: Record<string, keyof Routes>,
) {
  for (const [title, route] of Object.entries(tiles)) {
    // The tile before has led away, so each round begins at the start screen again.
    await act(async () => openRoute(start));
    const text = await waitFor(() => {
      // Other mounted screens may hold the same text, so copies inside an aria-hidden part are
      // passed over. Throwing for a missing or disabled tile makes waitFor try again until the
      // tile can be pressed or the time runs out.
      const shown = screen.getAllByText(title).find((one) => !one.closest('[aria-hidden=true]'));
      if (!shown || shown.closest('[aria-disabled=true]')) throw new Error(`No tile "${title}"`);
      return shown;
    });
    fireEvent.click(text);
    await reach(route);
  }
}

test('every tile of the menu opens its screen', { timeout }, async () => {
  await openSignedIn();
  await walk('MenuScreen', {
    'Change Club': 'AccountClubSelectionScreen',
    'Access the schedule': 'PlanningScreen',
    Booking: 'BookingScreen',
    Exercises: 'ExerciseListScreen',
    'Your Workouts': 'WorkoutListScreen',
    Programs: 'WorkoutPackListScreen',
    Training: 'WorkoutHomeScreen',
    Nutrition: 'NutritionGate',
    Questionnaire: 'CustomFormScreen',
    Timer: 'TimerScreen',
    Subscriptions: 'ProductScreen',
    'My Programs': 'WorkoutPackReportListScreen',
    News: 'BlogHomeScreen',
    'Access Card': 'AccessCardScreen',
    'Club Shop': 'ShopGate',
    Videos: 'VideoLibrarySelectionScreen',
    'Fitness Assessment': 'FormReportScreen',
    'Invite a friend': 'InviteScreen',
    Partners: 'PartnersScreen',
    Scan: 'QrCodeScanScreen',
    History: 'WorkoutReportListScreen',
    'My account': 'MemberAreaHomeScreen',
    Inbody: 'InbodyScreen',
    'Plans & passes': 'ShopResamaniaProductListScreen',
    Invoices: 'InvoiceListScreen',
    'Direct debit': 'MandateListScreen',
  });
});

test('the restricted area has its own way into both shops, and no screen of the full app', {
  timeout,
}, async () => {
  await openSignedIn(undefined, { member: 'tom@club.test', mainClubId: clubIdOf.canopee });
  await walk('RestrictedHomeScreen', { 'Club Shop': 'ShopGate', 'My account': 'MemberAreaGate' });
  // The comparison is exact: a screen added to the restricted root, or lost from it, fails the
  // test. Sorting makes the order of registration irrelevant, so this list has to stay
  // alphabetical.
  expect(navigationRef.getRootState()?.routeNames.toSorted()).toEqual([
    'AccountAddClubScreen',
    'AccountClubDeletionScreen',
    'AccountClubSelectionScreen',
    'AccountDeleteNavigator',
    'AccountScreen',
    'ClubDetailScreen',
    'ImageViewerScreen',
    'MemberAreaGate',
    'RestrictedHomeScreen',
    'ShopFilterNavigator',
    'ShopGate',
  ]);
});

test('a screen of a tab that is not there yet opens at once', async () => {
  const OpenAtOnce = () => {
    // React runs the effects of children before those of their parents, so in the first commit
    // this call comes before the container's own effects.
    useEffect(() => openRoute('WorkoutListScreen'), []);
    return null;
  };
  await renderSignedIn(
    <NavigationContainer ref={navigationRef}>
      <CoreSwitch />
      <OpenAtOnce />
    </NavigationContainer>,
  );
  await reach('WorkoutListScreen');
  await act(async () => openRoute('HomeScreen'));
  await reach('HomeScreen');
});

// biome-ignore format: several routes a line
const groups = {
  root: [
    'CoreTabNavigator', 'ImageViewerScreen', 'EmbedVideoPlayerScreen',
    'IntegratedVideoPlayerScreen', 'NutritionGate', 'ShopGate', 'BlogFilterNavigator',
    'ShopFilterNavigator', 'AccountDeleteNavigator', 'WorkoutEditorScreen',
    'WorkoutPerformScreen', 'WorkoutFinishedScreen', 'WorkoutShareComposerScreen',
    'ExercisePickerModalScreen',
  ],
  homeTab: [
    'HomeScreen', 'webviewScreen', 'AccessCardScreen', 'BookingScreen', 'BookingWebGate',
    'BookingWebViewScreen', 'ClubDetailScreen', 'PartnersScreen', 'PartnerDetail', 'InviteScreen',
    'LivePlanningScreen', 'VideoLibraryScreen', 'VideoLibrarySelectionScreen',
  ],
  trainingTab: [
    'WorkoutHomeScreen', 'ExerciseListScreen', 'ExerciseDetailScreen', 'QrCodeScanScreen',
    'WorkoutListScreen', 'WorkoutDetailScreen', 'WorkoutReportListScreen',
    'WorkoutReportDetailScreen', 'WorkoutPackListScreen', 'WorkoutPackDetailScreen',
    'WorkoutPackSchedulerScreen', 'WorkoutPackReportListScreen', 'WorkoutPackReportDetailScreen',
    'WorkoutPackReportFinishedScreen', 'WorkoutPackReportCalendarScreen',
  ],
  menuScreen: [
    'MenuScreen', 'AccountScreen', 'AccountClubSelectionScreen', 'AccountAddClubScreen',
    'AccountClubDeletionScreen', 'FormReportScreen', 'BiometricChartScreen', 'MeasureListScreen',
    'CustomFormScreen', 'CustomFormAnswerScreen', 'ProductScreen', 'ProductDetailScreen',
    'TimerScreen', 'InbodyScreen',
  ],
  blog: [
    'BlogHomeScreen', 'BlogListScreen', 'BlogArticleScreen',
  ],
  notification: [
    'NotificationScreen', 'NotificationsParametersScreen',
  ],
  planning: [
    'PlanningScreen', 'CourseDetailsScreen', 'PlanningWebGate', 'PlanningWebviewScreen',
    'OpenSlotScreen',
  ],
} satisfies Record<string, RouteName[]>;

/** The route names of each mounted navigator, under the name of the route that holds it. */
const listNavigators = (state: State | undefined, holder = 'root'): [string, string[]][] =>
  state
    ? [
        [holder, state.routeNames ?? []],
        ...state.routes.flatMap((route) => listNavigators(route.state, route.name)),
      ]
    : [];

function expectRoutes(holder: string, names: RouteName[]) {
  // A holder without a mounted navigator yields undefined and fails, with the holder's name as the
  // message. Names beyond the expected ones are allowed.
  const navigators = new Map(listNavigators(navigationRef.getRootState()));
  expect(navigators.get(holder), holder).toEqual(expect.arrayContaining(names));
}

// Between them, the two runs put each of the four optional tabs once into the bar and once out of
// it.
test.each([
  ['planning', 'memberArea'],
  ['blog', 'notification'],
])(
  'every route is in its stack and every link opens its screen with the tabs %s and %s',
  { timeout },
  async (third, fourth) => {
    const links: Record<string, keyof Routes> = {
      planning: 'PlanningScreen',
      'workout?workoutId=a': 'WorkoutDetailScreen',
      'blogArticle?blogArticleId=a': 'BlogArticleScreen',
      'workoutPack?workoutPackId=a': 'WorkoutPackDetailScreen',
      notification: 'NotificationScreen',
      'customFormAnswer?customFormId=a': 'CustomFormAnswerScreen',
      memberArea: 'MemberAreaHomeScreen',
      memberAreaDueScreen: 'MemberAreaDueScreen',
      memberAreaShop: 'ShopResamaniaProductListScreen',
    };
    const tabs = ['home', 'training', third, fourth, 'menu'].map((name) => ({ name }));
    const view = { customViewMap: { memberAreaEnabled: true }, customBottomTabs: { tabs } };
    const club = withResponses(createClub(), {
      'GET club/customView': () => Response.json([view]),
    });
    await openSignedIn(undefined, { club });

    const hasTab = (name: string) => name === third || name === fourth;
    // The tabs depend on the club's view, which arrives by a request, so the whole set is tried
    // again until it holds.
    await waitFor(() => {
      for (const holder of ['root', 'homeTab', 'trainingTab', 'menuScreen'] as const) {
        expectRoutes(holder, groups[holder]);
      }
      // In the run with planning and memberArea, the planning routes are expected under
      // planningTab, and those of blog and notification under homeTab.
      for (const name of ['blog', 'notification', 'planning'] as const) {
        expectRoutes(hasTab(name) ? `${name}Tab` : 'homeTab', groups[name]);
      }
      // The member area needs no holder of its own: as a tab it is itself a route of the tab
      // navigator, and otherwise it is one of the menu's.
      expectRoutes(hasTab('memberArea') ? 'CoreTabNavigator' : 'menuScreen', ['MemberAreaGate']);
    });

    for (const [link, route] of Object.entries(links)) {
      const call = findLinkRoute(`com.vireloft://${link}`, memberLinks);
      // A link that matches no route opens nothing, and reach then waits in vain, as the focus is
      // still on the route before.
      if (call) await act(async () => openRoute(...call));
      await reach(route);
    }
  },
);
