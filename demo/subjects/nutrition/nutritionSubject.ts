/*
 * Gathers the nutrition routes into one subject, with the partner's page beside the API. The diet
 * routes share the slot that `dietOf` gives for an athlete: `save` is the one way a diet gets in,
 * `requireDiet` turns an empty slot into a 404, and deleting empties it.
 */
import { Hono } from 'hono';
import type { ClubEnv } from '../../http/access.ts';
import { readBody } from '../../http/input.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { refuse } from '../../http/refusal.ts';
import type { Subject } from '../../subject.ts';
import type { Athlete, World } from '../../world.ts';
import { mealPartner, nutritionCheefDiagnostic } from './diagnostic.ts';
import { bodyValues, type Diet, dietKey, dietOf, toDietRecord } from './diets.ts';
import { listIngredients, listRecipes, type RecipeLanguage } from './recipes.ts';

/**
 * The world is ignored because the lists are the same in each. A `Locale` of `fr-CA` gives French;
 * a missing or different one gives English.
 */
const catalogue = (list: (language: RecipeLanguage) => object[]) => () =>
  new Hono<ClubEnv>().get('/', (c) =>
    c.json(list(c.req.header('Locale')?.startsWith('fr') ? 'fr' : 'en')),
  );

/** Their subscriptions leave the nutrition area out. */
const withoutNutrition = ['max@club.test', 'tom@club.test'];

const accessGranted = (world: World) =>
  new Hono<ClubEnv>().get('/', (c) => {
    const { athlete } = c.var;
    requireOwnClub(world, athlete, c.req.query('clubId'));
    const isNutrition = c.req.query('targetedAccessGranted') === 'nutrition';
    return c.json({ hasAccess: isNutrition && !withoutNutrition.includes(athlete.email) });
  });

function nutritionDiet(world: World) {
  const requireDiet = (athlete: Athlete): Diet =>
    dietOf(world, athlete).current ?? refuse(404, { resource: { type: 'NutritionDiet' } });

  function save(athlete: Athlete, diet: Diet) {
    // The rule spans two fields, so it is checked on the complete diet. Storing is prevented only
    // because `refuse` throws; nothing returns here.
    if (diet.dietKey === 'dietWeightLoss' && diet.weightGoal >= diet.weight) {
      refuse(422, { restCode: 'fieldInvalid', detail: { field: 'weightGoal' } });
    }
    dietOf(world, athlete).current = diet;
    return toDietRecord(diet);
  }

  return new Hono<ClubEnv>()
    .get('/lastMine', (c) => c.json(toDietRecord(requireDiet(c.var.athlete))))
    .post('/', async (c) => {
      const values = await readBody(c, bodyValues.extend({ dietKey }));
      return c.json(save(c.var.athlete, { ...values, startedAt: world.now() }), 201);
    })
    .patch('/lastMine', async (c) => {
      // The body is awaited before the diet is read, so no other request can change the diet
      // between that read and the save.
      const changes = await readBody(c, bodyValues.partial());
      // The stored `dietKey` and `startedAt` survive a patch, whereas a post starts the phases
      // afresh.
      return c.json(save(c.var.athlete, { ...requireDiet(c.var.athlete), ...changes }));
    })
    .delete('/', (c) => {
      // Succeeds with 204 even when there was no diet.
      dietOf(world, c.var.athlete).current = null;
      return c.body(null, 204);
    });
}

export const nutritionSubject: Subject = {
  api: {
    accessGranted,
    nutritionRecipe: catalogue(listRecipes),
    nutritionIngredient: catalogue(listIngredients),
    nutritionDiet,
    nutritionCheefDiagnostic,
  },
  pages: { 'meal-partner': mealPartner },
};
