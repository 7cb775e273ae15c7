/*
 * Keeps the nutrition data in four store slots and offers the operations that read and change
 * them. Reads go through a slot, and the lookups by id or tag work on the whole recipe list
 * without a request of their own. A change hands the slot its request and a test that recognises
 * the outcome in a loaded value. Editing and deleting also pass a function that derives the new
 * value from the held one. The hooks at the end give components the value of one slot.
 */
import { useState } from 'react';
import { createProvider } from '@/app/contexts';
import { mapAnswer, type ReadPair } from '@/app/loading/pending';
import { getSession } from '@/app/session';
import { useSlotValue, useStoreSlot } from '@/stores/createStore';
import { hasValues, type StoreSlot, type StoreSlotOptions } from '@/stores/storeSlot';
import {
  type BodyValues,
  type NutritionCheefDiagnostic,
  type NutritionCheefDiagnosticBody,
  type NutritionDiet,
  type NutritionDietBody,
  nutritionCheefDiagnosticCreate,
  nutritionCheefDiagnosticGetLastMine,
  nutritionDietCreate,
  nutritionDietDelete,
  nutritionDietEdit,
  nutritionDietGetLastMine,
  withCurrentPhase,
} from './nutritionDietApi';
import {
  filterRecipesByTags,
  type NutritionIngredient,
  type NutritionRecipe,
  nutritionIngredientsSearch,
  nutritionRecipeSearch,
  type RecipeTagFilter,
} from './nutritionRecipeApi';

type Slots = {
  recipes: StoreSlot<NutritionRecipe[]>;
  ingredients: StoreSlot<NutritionIngredient[]>;
  diet: StoreSlot<NutritionDiet | null>;
  diagnostic: StoreSlot<NutritionCheefDiagnostic | null>;
};

function createOperations(slots: Slots) {
  const { recipes, ingredients, diet, diagnostic } = slots;
  return {
    slots,
    getStoreNutritionRecipes: recipes.read,
    // Gives undefined when no recipe has this id.
    getStoreNutritionRecipeById: (id: string) =>
      mapAnswer(recipes.read(), (all) => all.find((recipe) => recipe.id === id)),
    getStoreNutritionRecipeFilter: (filter?: RecipeTagFilter) =>
      mapAnswer(recipes.read(), (all) => filterRecipesByTags(all, filter)),
    // Without a main club the promise rejects at once and nothing is sent. The pair keeps its
    // usual form, with a `cancel` that does nothing.
    getStoreNutritionIngredients: (force?: boolean): ReadPair<NutritionIngredient[]> =>
      getSession().mainClubId ? ingredients.read(force) : [Promise.reject(), { cancel() {} }],

    getStoreNutritionDiet: diet.read,
    /** Called at once only when a diet is held; after that with every load, null included. */
    addStoreNutritionDietListener(listener: (value: NutritionDiet | null) => void) {
      // Still false while `addListener` runs, so a call from within it is passed on only if there
      // is a diet. Later calls pass null too, which tells the listener that the diet has ended.
      let isRegistered = false;
      const subscription = diet.addListener((value) => {
        if (value || isRegistered) listener(value);
      });
      isRegistered = true;
      return subscription;
    },
    createNutritionDiet(body: NutritionDietBody) {
      // Read before the request starts, because the slot may hold the new diet afterwards.
      // Undefined means that the former diet is unknown, and then no diet can be recognised as
      // new.
      const former = diet.getState().value;
      // A diet that is restarted has the values of the former one, but not its date.
      const isNew = (held: NutritionDiet | null) =>
        former !== undefined && held?.createdAt !== former?.createdAt && hasValues(body)(held);
      // No function derives the new value here, as the body has neither the creation date nor the
      // current phase.
      return diet.change(nutritionDietCreate(body), isNew);
    },
    // The changes are laid over the held diet, so `{ age: 40 }` leaves the height as it was. A
    // held null stays null.
    editNutritionDiet: (changes: Partial<BodyValues>) =>
      diet.change(
        nutritionDietEdit(changes),
        hasValues(changes),
        (held) => held && { ...held, ...changes },
      ),
    deleteNutritionDiet: () =>
      diet.change(
        nutritionDietDelete(),
        (held) => held === null,
        () => null,
      ),

    getStoreNutritionCheefDiagnostic: diagnostic.read,
    createNutritionCheefDiagnostic(body: NutritionCheefDiagnosticBody) {
      const former = diagnostic.getState().value;
      // A diagnostic holds none of the values that were sent, so only a different address tells a
      // new one from the former.
      const isNew = (held: NutritionCheefDiagnostic | null) =>
        former !== undefined && held?.cheefDiagnosticUrl !== former?.cheefDiagnosticUrl;
      return diagnostic.change(nutritionCheefDiagnosticCreate(body), isNew);
    },
  };
}

function useSlot<T>(dependsOn: StoreSlot<T>['dependsOn'], load: StoreSlotOptions<T>['load']) {
  return useStoreSlot({ dependsOn, load, preload: false });
}

const loadDiet = () => mapAnswer(nutritionDietGetLastMine(), withCurrentPhase);

function useNutritionStore() {
  const slots = {
    recipes: useSlot(['mainClubId'], nutritionRecipeSearch),
    ingredients: useSlot([], nutritionIngredientsSearch),
    diet: useSlot(['athleteId', 'mainClubId'], loadDiet),
    diagnostic: useSlot(['athleteId', 'mainClubId'], nutritionCheefDiagnosticGetLastMine),
  };
  // The initializer runs only at the first render, so consumers keep the same operations object
  // for as long as the provider is mounted.
  return useState(() => createOperations(slots))[0];
}

/** Recipes, ingredients, and the member's diet and diagnostic, each loaded at its first read. */
export const [StoreNutritionProvider, useStoreNutrition] = createProvider(useNutritionStore);

export function useNutritionRecipes() {
  return useSlotValue(useStoreNutrition().slots.recipes);
}

/** Its value is undefined until it is loaded, and null for a member without a diet. */
export function useNutritionDiet() {
  return useSlotValue(useStoreNutrition().slots.diet);
}

/** Its value is undefined until it is loaded, and null for a member without a diagnostic. */
export function useNutritionDiagnostic() {
  return useSlotValue(useStoreNutrition().slots.diagnostic);
}
