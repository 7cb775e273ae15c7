/*
 * Defines the shape and size limits of a workout's blocks, as checked on a PATCH and used as types
 * elsewhere.
 */
import { z } from 'zod';
import { text } from '../../../http/input.ts';
import { longText, loopCount, seconds, valuesSchema, videoProviderSchema } from '../records.ts';

/**
 * Exercises need an id of their own besides exerciseId, while a series may come without one. An
 * exercise holds at most 200 series, and a block at most 200 exercises.
 */
const blockExerciseSchema = z.object({
  id: text,
  exerciseId: text,
  name: text.nullish(),
  info: longText.nullish(),
  instruction: longText.nullish(),
  pictureFileName: longText.nullish(),
  videoLink: longText.nullish(),
  provider: videoProviderSchema.nullish(),
  formatComment: longText.nullish(),
  seriesRecoveryTime: seconds.nullish(),
  seriesFormats: z.array(valuesSchema.extend({ id: text.optional() })).max(200),
});

export const workoutBlockSchema = z.object({
  id: text,
  name: longText,
  exerciseRecoveryTime: seconds.nullish(),
  supersetRepetition: loopCount.nullish(),
  exercises: z.array(blockExerciseSchema).max(200),
});

export type WorkoutBlock = z.output<typeof workoutBlockSchema>;
export type BlockExercise = z.output<typeof blockExerciseSchema>;
