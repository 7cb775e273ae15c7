import { z } from 'zod';

// What several resources of training have in common.

const measure = z.number().min(0).max(1_000_000).nullish();

/** The values of one series or logged set. */
export const valuesSchema = z.object({
  load: measure,
  repetition: measure,
  distance: measure,
  duration: measure,
  maxLoadPercent: measure,
  seriesCount: measure,
  pauseTimeSeries: measure,
  pauseTimeExercise: measure,
});
export type Values = z.output<typeof valuesSchema>;

export const videoProviderSchema = z.object({
  name: z.literal('funxtion'),
  type: z.literal('exercise'),
  id: z.string().max(200),
});
export type VideoProvider = z.output<typeof videoProviderSchema>;

export const instant = z.iso
  .datetime({ offset: true })
  .transform((date) => new Date(date).toISOString());
export const longText = z.string().max(10_000);
export const seconds = z.number().min(0).max(1_000_000);
export const loopCount = z.int().min(1).max(20);
export const level = z.int().min(1).max(3);

/** Sets the fields that are present in `changes`, and removes those that are null there. */
export function applyChanges<Target extends object>(
  target: Target,
  changes: { [Field in keyof Target]?: Target[Field] | null },
): void {
  for (const [field, value] of Object.entries(changes)) {
    if (value === null) delete target[field as keyof Target];
    else if (value !== undefined) Object.assign(target, { [field]: value });
  }
}
