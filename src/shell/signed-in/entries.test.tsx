import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { withResponses } from '@test/connectTo';
import { openSignedIn } from '@test/renderSignedIn';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { findLinkRoute, memberLinks } from '@/app/links/linkRoutes';
import { navigationRef, openRoute } from '@/app/navigation/openRoute';
import type { Routes } from '@/app/navigation/routes';

/** Each of these tests renders many screens. */
const timeout = 300_000;

type State = { index?: number; routes: { name: string; state?: State }[] };

/** The focused route of each navigator, the outermost first. */
function focusedRoutes(state: State | undefined): string[] {
  const route = state?.routes[state.index ?? 0];
  return route ? [route.name, ...focusedRoutes(route.state)] : [];
}

const reach = (route: keyof Routes) =>
  waitFor(() => expect(focusedRoutes(navigationRef.getRootState())).toContain(route));

async function walk(
  start: 'MenuScreen' | 'RestrictedHomeScreen',
  tiles: Record<string, keyof Routes>,
) {
  for (const [title, route] of Object.entries(tiles)) {
    await act(async () => openRoute(start));
    const text = await waitFor(() => {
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

test('the restricted area has its own way into both shops', { timeout }, async () => {
  await openSignedIn(undefined, { member: 'tom@club.test', mainClubId: clubIdOf.canopee });
  await walk('RestrictedHomeScreen', { 'Club Shop': 'ShopGate', 'My account': 'MemberAreaGate' });
});

test.each([
  ['planning', 'memberArea'],
  ['blog', 'notification'],
])('every link opens its screen with the tabs %s and %s', { timeout }, async (third, fourth) => {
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
  const club = withResponses(createClub(), { 'GET club/customView': () => Response.json([view]) });
  await openSignedIn(undefined, { club });
  for (const [link, route] of Object.entries(links)) {
    const call = findLinkRoute(`com.vireloft://${link}`, memberLinks);
    if (call) await act(async () => openRoute(...call));
    await reach(route);
  }
});
