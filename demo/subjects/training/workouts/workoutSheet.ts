/*
 * Lays out a workout as a PDF: club name, title, info, then each block with its exercises and
 * numbered series. The same layout serves the API's pdf route and the sheet links that toWorkouts
 * puts on club workouts.
 */
import { Hono } from 'hono';
import { requireClub } from '../../../http/membership.ts';
import { inLanguage } from '../../../kit/language.ts';
import { type PdfLine, pdfResponse } from '../../../kit/pdf.ts';
import type { World } from '../../../world.ts';
import type { Values } from '../records.ts';
import type { WorkoutBlock } from './workoutBlock.ts';
import { clubWorkoutsOf, type Workout } from './workouts.ts';

const units = {
  load: 'kg',
  repetition: 'reps',
  distance: 'km',
  duration: 's',
  maxLoadPercent: '%',
};
const loopsWord = { en: 'rounds', fr: 'tours' };

/**
 * Follows the order of units, not of the values: { repetition: 8, load: 50 } reads "50 kg, 8
 * reps". Missing or zero values are left out, so a series without any gives an empty text.
 */
const describeSeries = (values: Values) =>
  Object.entries(units)
    .flatMap(([key, unit]) => {
      const value = values[key as keyof typeof units];
      return value ? `${value} ${unit}` : [];
    })
    .join(', ');

const describeBlock = (block: WorkoutBlock, loops: string): PdfLine[] => [
  {
    text: block.supersetRepetition
      ? `${block.name} (${block.supersetRepetition} ${loops})`
      : block.name,
    size: 15,
    isBold: true,
    spaceAbove: 18,
  },
  ...block.exercises.flatMap(({ name, formatComment, seriesFormats }) => [
    { text: name ?? '', isBold: true, spaceAbove: 6 },
    ...(formatComment ? [{ text: formatComment }] : []),
    ...seriesFormats.map((values, set) => ({ text: `    ${set + 1}.  ${describeSeries(values)}` })),
  ]),
];

export function workoutPdf(world: World, workout: Workout): Response {
  const club = requireClub(world, workout.clubId);
  return pdfResponse([
    { text: club.record.name },
    { text: workout.name, size: 24, isBold: true },
    { text: workout.info ?? '' },
    ...workout.blocks.flatMap((block) => describeBlock(block, inLanguage(club, loopsWord))),
  ]);
}

/** The sheets that a club has attached to its workouts, which open as plain links. */
export const workoutSheets = (world: World) =>
  new Hono().get('/:clubId/:file', (c) => {
    // Only club workouts with a sheet qualify, and the file name must be the id plus ".pdf", as in
    // the address that toWorkouts builds.
    const found = clubWorkoutsOf(world, requireClub(world, c.req.param('clubId'))).find(
      ({ id, pdf }) => pdf && `${id}.pdf` === c.req.param('file'),
    );
    return found ? workoutPdf(world, found) : c.notFound();
  });
