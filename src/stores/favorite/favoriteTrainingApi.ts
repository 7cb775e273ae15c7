/*
 * Lists, adds and removes the member's favourite exercises, workouts and packs, each named by its
 * kind and its id.
 */
import { apiPath } from '@/app/http/apiPath';
import { queryList } from '@/app/http/checkedQueries';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';

/**
 * These words are sent to the server as they stand and are also the keys of `FavoriteTraining`.
 */
export type TrainingElementType = 'exercise' | 'workout' | 'workoutPack';

const { queryJSON } = initQueryManager();

/**
 * The kind is a plain string here, so it must be compared with the known ones before use.
 */
export const favoriteTrainingSearch = (): RequestPair<
  { elementType?: string | null; elementId?: string | null }[]
> => queryList('favorite/training');

export const favoriteTrainingPost = (
  elementType: TrainingElementType,
  elementId: string,
): RequestPair<unknown> =>
  queryJSON('favorite/training', { method: 'POST', body: { elementType, elementId } });

export const favoriteTrainingDelete = (
  elementType: TrainingElementType,
  elementId: string,
): RequestPair<unknown> =>
  queryJSON(apiPath('favorite', 'training', { elementType, elementId }), { method: 'DELETE' });
