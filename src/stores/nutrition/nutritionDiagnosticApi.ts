/*
 * Reads the member's latest diagnostic and requests a new one. The body for a new one joins the
 * values of the diet form with build, contact details and club.
 */
import { apiPath } from '@/app/http/apiPath';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import type { BodyValues } from './nutritionDietApi';
import { queryLastMine } from './queryLastMine';

const { query } = initQueryManager();

/** The member's latest diagnostic at the meal-delivery partner. */
export type NutritionCheefDiagnostic = { cheefDiagnosticUrl?: string | null };

export type NutritionCheefDiagnosticBody = BodyValues & {
  musculature: 'little' | 'medium' | 'high' | 'significant';
  skeleton: 'unknown' | 'thin' | 'medium' | 'thick';
  firstname: string;
  lastname?: string | null;
  email?: string | null;
  phone?: string | null;
  clubId: string;
};

export const nutritionCheefDiagnosticGetLastMine =
  (): RequestPair<NutritionCheefDiagnostic | null> => queryLastMine('nutritionCheefDiagnostic');

/**
 * The cleaned contact fields must follow the spread to replace its values. An empty text or null
 * becomes undefined there, while `firstname` is sent as it is, even when empty.
 */
export const nutritionCheefDiagnosticCreate = (
  body: NutritionCheefDiagnosticBody,
): RequestPair<unknown> =>
  query(apiPath('nutritionCheefDiagnostic'), {
    method: 'POST',
    body: {
      ...body,
      lastname: body.lastname || undefined,
      email: body.email || undefined,
      phone: body.phone || undefined,
    },
  });
