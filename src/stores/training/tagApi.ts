/*
 * Reads a club's tags for exercises, workouts or workout packs as plain texts, and turns such
 * texts into filter choices with the text as both id and name; undefined gives an empty list.
 */
import { apiPath } from '@/app/http/apiPath';
import { queryTexts } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';

export const tagExerciseSearch = (clubId: string): RequestPair<string[]> =>
  queryTexts(apiPath('tag', 'exercise', { clubId }));

export const tagWorkoutSearch = (clubId: string): RequestPair<string[]> =>
  queryTexts(apiPath('tag', 'workout', { clubId }));

export const tagWorkoutPackSearch = (clubId: string): RequestPair<string[]> =>
  queryTexts(apiPath('tag', 'workoutPack', { clubId }));

/** A club's tags as the choices of a filter. */
export const tagChoices = (tags: string[] = []): { id: string; name: string }[] =>
  tags.map((tag) => ({ id: tag, name: tag }));
