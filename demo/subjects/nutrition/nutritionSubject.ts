import { Hono } from 'hono';
import type { ClubEnv } from '../../http/access.ts';
import type { Subject } from '../../subject.ts';
import { accessGranted } from './accessGranted.ts';
import { mealPartner, nutritionCheefDiagnostic } from './diagnostic.ts';
import { nutritionDiet } from './nutritionDiet.ts';
import { listIngredients, listRecipes, type RecipeLanguage } from './recipes.ts';

const catalogue = (list: (language: RecipeLanguage) => object[]) => () =>
  new Hono<ClubEnv>().get('/', (c) =>
    c.json(list(c.req.header('Locale')?.startsWith('fr') ? 'fr' : 'en')),
  );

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
