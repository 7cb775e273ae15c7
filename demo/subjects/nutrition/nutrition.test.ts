/*
 * Runs the nutrition routes through an opened club: one test follows a diet from start to end, the
 * other goes from a posted diagnostic to its page.
 */
import { expect, test } from 'vitest';
import { clubIdOf } from '../../data/clubs.ts';
import { openClub } from '../../openClub.ts';
import { listRecipes } from './recipes.ts';

const body = {
  gender: 'male',
  age: 30,
  height: 180,
  weight: 90,
  weightGoal: 80,
  activity: 'active',
};

test('a diet is started, changed and ended for its member alone', async () => {
  const { as } = openClub();
  const [sam, ben] = [await as('sam@club.test'), await as('ben@club.test')];
  await sam('POST nutritionDiet', { ...body, dietKey: 'dietWeightLoss' });
  await sam('PATCH nutritionDiet/lastMine', { weightGoal: 85 });
  // A goal of 95 kg is within the schema's range but above the weight of 90, so `save` refuses it
  // and the read below still finds 85.
  expect((await sam('PATCH nutritionDiet/lastMine', { weightGoal: 95 })).status).toBe(422);

  const diet = (await sam('GET nutritionDiet/lastMine')).body;
  expect(diet).toMatchObject({ ...body, weightGoal: 85 });
  const lines = listRecipes('en').flatMap(({ ingredients }) => ingredients);
  // Portions are at least 5 g, so a falsy value means that the kind has no portion at all, which
  // is accepted for `other` alone.
  const withoutPortion = lines.filter(({ type }) => !diet.portion.phaseAttack.dinner[type]);
  expect(new Set(withoutPortion.map(({ type }) => type))).toEqual(new Set(['other']));
  expect((await ben('GET nutritionDiet/lastMine')).body.statusCode).toBe(404);

  await sam('DELETE nutritionDiet');
  expect((await sam('GET nutritionDiet/lastMine')).status).toBe(404);
});

test('a diagnostic leads to a page of the partner on which a name is only text', async () => {
  const { as, club } = openClub();
  const sam = await as('sam@club.test');
  const person = { musculature: 'high', skeleton: 'thin', firstname: '<b>Sam' };
  await sam('POST nutritionCheefDiagnostic', { ...body, ...person, clubId: clubIdOf.harbourLane });

  const { cheefDiagnosticUrl } = (await sam('GET nutritionCheefDiagnostic/lastMine')).body;
  // A bare request is used instead of `sam`, since the address must work without the member's
  // session.
  const page = await (await club.fetch(new Request(cheefDiagnosticUrl))).text();
  expect(page).toContain('Your meals, &lt;b&gt;Sam');
});
