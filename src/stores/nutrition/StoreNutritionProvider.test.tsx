/*
 * Tests the nutrition store against a demo club, often over a network that loses requests or
 * responses. Each test signs a member in, takes the store from its provider and works through the
 * store's own operations. The first entry of each returned pair is the promise, hence the many
 * `[0]`. What was sent to the club is checked where the number of requests matters.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { refusal, type Server, withResponses } from '@test/connectTo';
import { signIn } from '@test/signIn';
import { unsteadyNetwork } from '@test/unsteadyNetwork';
import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { setMainClubId } from '@/app/session';
import { StoreNutritionProvider, useStoreNutrition } from './StoreNutritionProvider';

const bulking = {
  dietKey: 'dietBulking',
  gender: 'male',
  age: 30,
  height: 180,
  weight: 70,
  weightGoal: 76,
  activity: 'active',
} as const;

/**
 * `sent` is the live record of requests, so a test can read it later or empty it.
 */
async function openStore(member: string, club?: Server) {
  const sent = await signIn({ member, club });
  const { result } = renderHook(() => useStoreNutrition(), { wrapper: StoreNutritionProvider });
  return { sent, store: result.current };
}

test('having no diet is remembered, and listeners hear of each start and end', async () => {
  const { sent, store } = await openStore('sam@club.test');
  expect(await store.getStoreNutritionDiet()[0]).toBeNull();
  // The second read must add no request, which shows that null is held as a loaded value and not
  // taken for a missing one.
  await store.getStoreNutritionDiet()[0];
  expect(sent).toEqual(['GET nutritionDiet/lastMine']);

  const listener = vi.fn();
  store.addStoreNutritionDietListener(listener);
  await store.createNutritionDiet(bulking)[0];
  await store.deleteNutritionDiet()[0];
  // There is no call for the registration itself, since no diet was held at that moment. The two
  // calls come from the creation and the deletion.
  expect(listener.mock.calls).toMatchObject([[{ currentPhase: 'phaseBalance' }], [null]]);
});

test('an accepted change succeeds although the reload fails', async () => {
  const club = createClub();
  let isDown = false;
  const { store } = await openStore(
    'lea@club.test',
    withResponses(club, {
      'GET nutritionDiet': (request) => (isDown ? refusal(400) : club.fetch(request)),
    }),
  );
  await store.getStoreNutritionDiet()[0];
  isDown = true;
  // The reload is refused here, so the result comes from the held diet with the change laid over
  // it: age 40 is new, height 168 was there before.
  expect(await store.editNutritionDiet({ age: 40 })[0]).toMatchObject({ age: 40, height: 168 });
  // A creation has no such way to work out its result, so it succeeds without a value. The next
  // read, once the club answers again, brings the diet.
  expect(await store.createNutritionDiet(bulking)[0]).toBeUndefined();
  isDown = false;
  expect(await store.getStoreNutritionDiet()[0]).toMatchObject(bulking);
});

test('diets and diagnostics are what the club has stored, although each response was lost', async () => {
  const network = unsteadyNetwork(createClub());
  const { store } = await openStore('sam@club.test', network);
  await Promise.all([
    store.getStoreNutritionDiet()[0],
    store.getStoreNutritionCheefDiagnostic()[0],
  ]);
  // From here on the club carries out each change but its response does not arrive, so the store
  // has to recognise the outcome in what it reads afterwards.
  network.decide = ({ method }) => (method === 'GET' ? 'answered' : 'unanswered');
  expect(await store.createNutritionDiet(bulking)[0]).toMatchObject(bulking);
  expect(await store.editNutritionDiet({ age: 40 })[0]).toMatchObject({ age: 40, height: 180 });
  expect(await store.deleteNutritionDiet()[0]).toBeNull();
  const answers = { musculature: 'medium', skeleton: 'medium', firstname: 'Sam' } as const;
  const body = { ...bulking, ...answers, clubId: clubIdOf.harbourLane };
  const diagnostic = await store.createNutritionCheefDiagnostic(body)[0];
  expect(diagnostic?.cheefDiagnosticUrl).toBeTruthy();

  // Now the changes do not reach the club at all, and the creation has to fail.
  network.decide = ({ method }) => (method === 'GET' ? 'answered' : 'lost');
  await expect(store.createNutritionDiet(bulking)[0]).rejects.toThrow();
});

test('what the member had before is not taken for a new diet or diagnostic with the same values', async () => {
  const network = unsteadyNetwork(createClub());
  const { store } = await openStore('lea@club.test', network);
  const answers = { musculature: 'medium', skeleton: 'medium', firstname: 'Léa' } as const;
  const body = { ...bulking, ...answers, clubId: clubIdOf.harbourLane };
  await store.createNutritionCheefDiagnostic(body)[0];
  await store.createNutritionDiet(bulking)[0];
  network.decide = ({ method }) => (method === 'GET' ? 'answered' : 'lost');
  // The first round starts with the former values held. The second clears the slots first, so the
  // store cannot tell old from new and must reject as well.
  for (const isKnown of [true, false]) {
    if (!isKnown) for (const slot of Object.values(store.slots)) slot.clear();
    await expect(store.createNutritionDiet(bulking)[0]).rejects.toThrow();
    await expect(store.createNutritionCheefDiagnostic(body)[0]).rejects.toThrow();
  }
});

test('another club loads the recipes again and keeps the ingredients', async () => {
  const { sent, store } = await openStore('lea@club.test');
  const readBoth = () =>
    Promise.all([store.getStoreNutritionRecipes()[0], store.getStoreNutritionIngredients()[0]]);
  await readBoth();
  await act(() => setMainClubId(clubIdOf.halleVapeur));
  // Forgets the requests made so far, so that only those after the change of club are compared.
  sent.length = 0;
  await readBoth();
  expect(sent).toEqual(['GET nutritionRecipe?ingredientsAsList=true&dietTags=all']);
});
