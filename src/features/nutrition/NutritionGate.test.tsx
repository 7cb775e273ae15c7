/*
 * Drives the nutrition area in a real browser, from the gate through diets, the delivery partner
 * and recipes, against a demo club. Tests steer it through an object of responses by request name:
 * setting a key replaces the answer to later requests, deleting it brings the club's own answer
 * back. Pages meant for the in-app browser are only recorded in `opened`, which is emptied after
 * each test.
 */
import { createClub } from '@demo/club';
import { refusal, withResponses } from '@test/connectTo';
import { expectToast } from '@test/expectToast';
import { openSignedIn } from '@test/renderSignedIn';
import { act, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { navigationRef } from '@/app/navigation/openRoute';

/**
 * Vitest lifts `vi.mock` above the imports, and `vi.hoisted` lifts this array with it, so that the
 * mock can refer to it.
 */
const opened = vi.hoisted((): string[] => []);
vi.mock('@/platform/inAppBrowser', () => ({
  openInAppBrowser: async (url: string) => void opened.push(url),
}));

// One test fakes the timers, which would stall the waiting in the next. Setting the length to 0
// keeps the very array that the mock pushes into.
afterEach(() => {
  vi.useRealTimers();
  opened.length = 0;
});

const currentRoute = () => navigationRef.getCurrentRoute()?.name;
/**
 * Waits for the element to appear, so presses can follow each other across steps and screens.
 */
const press = async (name: string | RegExp, role = 'button') =>
  userEvent.click(await screen.findByRole(role, { name }));

/** Opens the area at a club whose responses can be replaced later on. */
async function openNutrition() {
  const responses: Parameters<typeof withResponses>[1] = {};
  await openSignedIn(['NutritionGate'], {
    club: withResponses(createClub(), responses),
  });
  // Seeing the home's text means that the gate has opened and the first diet has loaded, before a
  // test changes any response.
  await screen.findByText('Stabilization phase');
  return { responses };
}

/**
 * Five presses lead to the step that has the "Confirm" button.
 */
async function openBulkingAtLastStep() {
  act(() => navigationRef.navigate('NutritionDietFormScreen', { dietKey: 'dietBulking' }));
  for (let step = 0; step < 5; step++) await press('Next');
}

// Only the literal `true` opens the gate: the string 'true' fails the strict comparison, and a
// refusal is turned into false.
test.each([
  ['a response without the field', () => Response.json({})],
  ['a value other than true', () => Response.json({ hasAccess: 'true' })],
  ['a refusal', () => refusal(403)],
])('%s keeps the gate shut', async (_, respond) => {
  await openSignedIn(['NutritionGate'], {
    club: withResponses(createClub(), { 'GET accessGranted': respond }),
  });
  await screen.findByText(/You do not have a subscription/);
  await press('Back');
  await waitFor(() => expect(currentRoute()).toBe('HomeScreen'));
});

// Failures that say nothing about the member's access must not be shown as a missing subscription.
test.each([
  ['No internet connection', () => Promise.reject(new TypeError('Failed to fetch'))],
  ['This could not be loaded', () => refusal(503)],
])('a gate that reads "%s" opens by itself', async (text, respond) => {
  const responses: Parameters<typeof withResponses>[1] = { 'GET accessGranted': respond };
  await openSignedIn(['NutritionGate'], { club: withResponses(createClub(), responses) });
  await screen.findByText(text);
  await screen.findByRole('button', { name: 'Back' });
  expect(screen.queryByText(/You do not have a subscription/)).toBeNull();
  // From here the club answers normally. Nothing is pressed, so the area can only appear if the
  // gate asks again by itself.
  delete responses['GET accessGranted'];
  await screen.findByText('Stabilization phase');
});

test('a refused diet can be confirmed again, and an accepted one counts though its reload fails', async () => {
  const { responses } = await openNutrition();
  await openBulkingAtLastStep();
  responses['POST nutritionDiet'] = () => refusal(422);
  await press('Confirm');
  await expectToast('An error has occurred');
  expect(currentRoute()).toBe('NutritionDietFormScreen');

  // The second half swaps the roles: now the diet is accepted and only reading it back fails.
  delete responses['POST nutritionDiet'];
  responses['GET nutritionDiet'] = () => refusal(500);
  // The search starts together with the press, because the waiting screen may be gone again by the
  // time the click has resolved.
  await Promise.all([screen.findByText('We are preparing your program'), press('Confirm')]);
  expect(screen.queryByText(/Your program is ready/)).toBeNull();
});

test('a member who quits the form while the diet is sent stays where they went', async () => {
  const { responses } = await openNutrition();
  await openBulkingAtLastStep();
  // Holds the answer back, so that the member can quit while the request is still under way.
  const accepted = Promise.withResolvers<Response>();
  responses['POST nutritionDiet'] = () => accepted.promise;
  responses['GET nutritionDiet'] = () => Response.json({ dietKey: 'dietBulking', gender: 'male' });
  await press('Confirm');
  await press('Quit');
  // The answer comes after the member has left. Waiting for a text from the new diet lets it take
  // effect before the route is checked.
  accepted.resolve(Response.json({}));
  await screen.findByText('2,777');
  expect(currentRoute()).toBe('NutritionHomeScreen');
});

test('an accepted diagnostic counts though its reload fails', async () => {
  const { responses } = await openNutrition();
  await press('Start delivery with Cheef');
  await press('Next');
  await press('Next');
  await press('Important', 'radio');
  await press('Next');
  await press('Thin', 'radio');
  for (let step = 0; step < 3; step++) await press('Next');
  // Set only now, so that whatever loaded before the last step was not refused.
  responses['GET nutritionCheefDiagnostic'] = () => refusal(500);
  await Promise.all([screen.findByText('We are preparing your program'), press('Confirm')]);

  await screen.findByText('This could not be loaded');
  // No button is pressed after this either; the partner's page has to open by itself, and once
  // only.
  delete responses['GET nutritionCheefDiagnostic'];
  await waitFor(() => expect(opened).toHaveLength(1));
});

test.each([
  ['GET nutritionDiet', 'Stabilization phase'],
  ['GET nutritionRecipe', 'Recipe of the day'],
])('the home says once that %s was refused, and tries again', async (request, text) => {
  const responses: Parameters<typeof withResponses>[1] = { [request]: () => refusal(400) };
  await openSignedIn(['NutritionGate'], { club: withResponses(createClub(), responses) });
  // `findByText` throws if several elements match, which is what proves that the message appears
  // once.
  await screen.findByText('This could not be loaded');
  delete responses[request];
  await press('Try again');
  await screen.findByText(text);
});

test.each([
  ['stays', ['https://partner.test/1']],
  ['leaves', []],
])('a member who %s during the wait gets the pages %j', async (behaviour, pages) => {
  const club = withResponses(createClub(), {
    'GET nutritionCheefDiagnostic': () =>
      Response.json({ cheefDiagnosticUrl: 'https://partner.test/1' }),
  });
  await openSignedIn(['NutritionGate'], { club });
  await screen.findByText('Want to be delivered?');
  // Faked only after the home has loaded, since the searches above wait with timers themselves.
  // Just these two functions are replaced, so the date runs on.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  act(() => navigationRef.navigate('NutritionCheefValidationScreen'));
  // At 3999 ms no page may have opened. The next 1000 ms bring the clock to 4999, by which the
  // member who stayed has one page and the one who went back has none. Both end up on the home.
  await act(() => vi.advanceTimersByTimeAsync(3999));
  expect(opened).toEqual([]);
  if (behaviour === 'leaves') act(() => navigationRef.goBack());
  await act(() => vi.advanceTimersByTimeAsync(1000));
  await vi.waitFor(() => expect([opened, currentRoute()]).toEqual([pages, 'NutritionHomeScreen']));
});

test('a recipe that lacks nearly everything shows what it has', async () => {
  // The oil has no weight, and the recipe below has neither a duration nor nutritional values.
  const ingredients = [
    { id: '1', name: 'Oats', type: 'starchFlakes', weight: 1 },
    { id: '2', name: 'Oil', type: 'fat' },
  ];
  const club = withResponses(createClub(), {
    'GET nutritionRecipe': () =>
      Response.json([
        {
          id: '1',
          name: 'Porridge',
          dietTags: ['dietWeightLoss'],
          mealTags: ['snack'],
          ingredients,
        },
      ]),
  });
  await openSignedIn(['NutritionGate'], { club });
  const [card] = await screen.findAllByText('0 min');
  await userEvent.click(card);
  await screen.findByText('Oats');
  // Looks through the whole page for traces of calculating with absent numbers, for a weight in
  // grams and for the headings of values that are not there.
  expect(document.body.textContent).not.toMatch(
    /NaN|Infinity|undefined|\d g|Nutritional Values|Energy/,
  );
});

test("a recipe's picture shrinks into a band that stays", async () => {
  await openNutrition();
  await userEvent.click((await screen.findAllByText('Lemon chicken traybake'))[0]);
  const overlay = await screen.findByTestId('picture-overlay');
  const band = screen.getByTestId('picture-band');
  // Found by its place right before the band, so the order of the two in the markup matters to
  // this test.
  const scroller = band.previousElementSibling as HTMLElement;
  await screen.findByText('Vegetables');
  // The picture loses what is scrolled: 375 − 100 = 275. At 400 it would fall below zero and stops
  // at 96, where the band shows. Scrolling back to 0 must restore both.
  for (const [offset, height, opacity] of [
    [100, 275, '0'],
    [400, 96, '1'],
    [0, 375, '0'],
  ] as const) {
    scroller.scrollTop = offset;
    // Height and opacity are compared as one pair, so they have to be right at the same moment.
    await waitFor(() =>
      expect([overlay.offsetHeight, getComputedStyle(band).opacity]).toEqual([height, opacity]),
    );
  }
});
