/*
 * Takes a member's body questionnaire, keeps it per world and turns it into a page with a first
 * choice of recipes. Posting validates the body, takes the language from the club and stores the
 * record under the athlete's id. Both API routes answer with nothing but an address that contains
 * the record's own id, and the page route finds the record again by that id.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, text } from '../../http/input.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { ownAddress } from '../../http/ownAddress.ts';
import { page } from '../../http/page.ts';
import { refuse } from '../../http/refusal.ts';
import { newId } from '../../kit/ids.ts';
import { inLanguage, type Language } from '../../kit/language.ts';
import { perWorld } from '../../kit/state.ts';
import type { World } from '../../world.ts';
import { bodyValues } from './diets.ts';
import { listRecipes } from './recipes.ts';

const diagnosticBody = bodyValues.extend({
  musculature: z.enum(['little', 'medium', 'high', 'significant']),
  skeleton: z.enum(['unknown', 'thin', 'medium', 'thick']),
  firstname: text.min(1),
  lastname: text.min(1).optional(),
  email: z.email().optional(),
  phone: text.regex(/^\+[1-9]\d{1,14}$/).optional(),
  clubId: text,
});

/**
 * The language is stored with the answers because the page route has no athlete or club to take it
 * from.
 */
type Diagnostic = z.output<typeof diagnosticBody> & { id: string; language: Language };

/** Each member's latest one, by the member's id. */
const diagnosticsOf = perWorld(() => new Map<string, Diagnostic>());

const toRecord = ({ id }: Diagnostic) => ({ cheefDiagnosticUrl: ownAddress(`meal-partner/${id}`) });

export const nutritionCheefDiagnostic = (world: World) =>
  new Hono<ClubEnv>()
    .get('/lastMine', (c) => {
      const diagnostic = diagnosticsOf(world).get(c.var.athlete.id);
      return diagnostic
        ? c.json(toRecord(diagnostic))
        : refuse(404, { resource: { type: 'NutritionCheefDiagnostic' } });
    })
    .post('/', async (c) => {
      const body = await readBody(c, diagnosticBody);
      const { language } = requireOwnClub(world, c.var.athlete, body.clubId);
      const diagnostic = { ...body, id: newId(), language };
      diagnosticsOf(world).set(c.var.athlete.id, diagnostic);
      return c.json(toRecord(diagnostic), 201);
    });

function toPage(diagnostic: Diagnostic) {
  const { firstname, weight, weightGoal } = diagnostic;
  // Two weeks per kilogram to lose, with a floor of 2: 90 kg to 80 kg gives 20, and a goal at or
  // above the weight gives 2.
  const weeks = Math.max(2, (weight - weightGoal) * 2);
  const [language, title, lead] = inLanguage<['en' | 'fr', string, string]>(diagnostic, {
    en: [
      'en',
      `Your meals, ${firstname}`,
      `About ${weeks} weeks to reach ${weightGoal} kg. Your first box:`,
    ],
    fr: [
      'fr',
      `Vos repas, ${firstname}`,
      `Environ ${weeks} semaines pour atteindre ${weightGoal} kg. Votre premier colis :`,
    ],
  });
  // The catalogue lists main dishes first and its order is kept, so the slice below takes the
  // first five weight-loss recipes from there.
  const meals = listRecipes(language).filter(({ dietTags }) => dietTags.includes('dietWeightLoss'));
  const rows = meals.slice(0, 5).map(
    ({ name, pictureFileName }) => html`<p style="display: flex; align-items: center; gap: 1rem">
      <img alt="" src="${pictureFileName}" width="96" style="border-radius: 1rem">${name}</p>`,
  );
  // The title carries the member's first name as a plain string, so its escaping is left to
  // `page`.
  return page(title, [html`<p>${lead}</p>`, ...rows], language);
}

/** The partner's page for one diagnostic. Its address is known to that member alone. */
export const mealPartner = (world: World) =>
  new Hono().get('/:id', (c) => {
    // The map is keyed by athlete, so a lookup by diagnostic id walks the values. A new post
    // replaces the member's record, after which the earlier address gives 404.
    const diagnostic = [...diagnosticsOf(world).values()].find(
      ({ id }) => id === c.req.param('id'),
    );
    return diagnostic ? c.html(toPage(diagnostic)) : refuse(404);
  });
