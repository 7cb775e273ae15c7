/*
 * Checks and carries out edits to the blocks of a workout report, in place. An edit comes either
 * as one operation, named by its type and aimed at a block, exercise or set by id, or as a full
 * list of blocks that replaces the old one. An operation looks its target up first and refuses
 * with 404 before anything is changed. The caller supplies the exercise finder and sets the
 * report's own fields and update time itself.
 */
import { z } from 'zod';
import { text } from '../../../http/input.ts';
import { refuse } from '../../../http/refusal.ts';
import { newId } from '../../../kit/ids.ts';
import { type Exercise, exerciseContent } from '../exercises/library.ts';
import { longText, loopCount, seconds, type Values, valuesSchema } from '../records.ts';
import {
  exercisesOf,
  plannedSet,
  type Report,
  type ReportBlock,
  type ReportExercise,
  setsOf,
} from './report.ts';

/**
 * The literal type is what the discriminated union below selects on, so a payload is checked
 * against the shape of its own operation.
 */
const operation = <Type extends string, Payload extends z.ZodRawShape>(
  type: Type,
  payload: Payload,
) => z.object({ type: z.literal(type), payload: z.object(payload) });

const atBlock = z.object({ blockId: text });
const atExercise = z.object({ blockExerciseId: text });
const exerciseIds = z.array(text).max(200);

export const operationSchema = z.discriminatedUnion('type', [
  operation('blocks', {
    location: atBlock,
    data: z
      .object({
        name: longText,
        athleteComment: longText,
        exerciseRecoveryTime: seconds,
        supersetRepetition: loopCount,
        loopFormats: z.array(valuesSchema),
      })
      .partial(),
  }),
  operation('blocks+add', {
    data: z.object({ name: longText, exerciseIds, supersetRepetition: loopCount.optional() }),
  }),
  operation('blocks+remove', { location: atBlock }),
  operation('blocks.exercises', {
    location: atExercise,
    data: z.object({ athleteComment: longText, seriesRecoveryTime: seconds }).partial(),
  }),
  operation('blocks.exercises+add', { location: atBlock, data: z.object({ exerciseIds }) }),
  operation('blocks.exercises+remove', { location: atExercise }),
  operation('blocks.exercises.exerciseReport+add', {
    location: atExercise,
    data: z.object({ format: valuesSchema }),
  }),
  operation('blocks.exercises.exerciseReport+remove', {
    location: z.object({ exerciseReportId: text }),
  }),
]);

export const storedBlockSchema = z.object({
  id: text,
  name: longText,
  exerciseRecoveryTime: seconds.nullish(),
  supersetRepetition: loopCount.nullish(),
  athleteComment: longText.nullish(),
  exercises: z.array(
    z.object({
      id: text,
      exerciseReportIds: z.array(text),
      formatComment: longText.nullish(),
      seriesRecoveryTime: seconds.nullish(),
      athleteComment: longText.nullish(),
    }),
  ),
});

/** An exercise of the library, and the values with which the member begins it. */
export type FindExercise = (id: string) => { exercise: Exercise; values: Values };

const requirePart = <Part extends { id: string }>(parts: Part[], id: string): Part =>
  parts.find((part) => part.id === id) ?? refuse(404, { resource: { type: 'WorkoutReport' } });

/** Cuts or fills up the series of an exercise. */
function setSeriesCount(entry: ReportExercise, count: number, values: Values = {}): void {
  // Sets already there stay in place with what was done in them; the values reach only the added
  // ones. With two sets and a count of 3, places 0 and 1 are kept and place 2 is new; a count of 1
  // drops the second.
  entry.exerciseReports = Array.from(
    { length: count },
    (_, place) => entry.exerciseReports[place] ?? plannedSet(entry.exercise.id, values),
  );
}

function addExercises(block: ReportBlock, ids: string[], findExercise: FindExercise): void {
  // The map resolves the whole list before the first push, so an id that makes the finder refuse
  // leaves the block untouched.
  for (const { exercise, values } of ids.map(findExercise)) {
    const entry = {
      id: newId(),
      exercise: { id: exercise.id, ...exerciseContent(exercise) },
      exerciseReports: [],
    };
    // A block without repetitions gives each exercise one set; a superset gives one per round.
    setSeriesCount(entry, block.supersetRepetition ?? 1, values);
    block.exercises.push(entry);
  }
}

export function removeSet(report: Report, id: string): void {
  // An unknown id changes nothing here; a caller that wants a refusal has to look the set up
  // first.
  for (const entry of exercisesOf(report)) {
    entry.exerciseReports = entry.exerciseReports.filter((set) => set.id !== id);
  }
}

export function applyOperation(
  report: Report,
  { type, payload }: z.output<typeof operationSchema>,
  findExercise: FindExercise,
): void {
  const blockAt = ({ blockId }: z.output<typeof atBlock>) => requirePart(report.blocks, blockId);
  const entryAt = ({ blockExerciseId }: z.output<typeof atExercise>) =>
    requirePart(exercisesOf(report), blockExerciseId);

  switch (type) {
    case 'blocks': {
      const { loopFormats = [], ...fields } = payload.data;
      const block = Object.assign(blockAt(payload.location), fields);
      // Without a new count the series stay as they are, and loopFormats has no effect.
      if (!fields.supersetRepetition) break;
      for (const [place, entry] of block.exercises.entries()) {
        // Formats are matched to exercises by position in the block; an exercise past the end of
        // the list gets empty values in its new sets.
        setSeriesCount(entry, fields.supersetRepetition, loopFormats[place]);
      }
      break;
    }
    case 'blocks+add': {
      const { exerciseIds: ids, ...fields } = payload.data;
      const block = { id: newId(), ...fields, exercises: [] };
      addExercises(block, ids, findExercise);
      report.blocks.push(block);
      break;
    }
    case 'blocks+remove':
      // blockAt refuses an unknown id, so indexOf cannot give -1, with which splice would drop the
      // last block.
      report.blocks.splice(report.blocks.indexOf(blockAt(payload.location)), 1);
      break;
    case 'blocks.exercises': {
      const entry = entryAt(payload.location);
      const { athleteComment, seriesRecoveryTime } = payload.data;
      // A field left out of the payload keeps its old value through the fallback.
      entry.athleteComment = athleteComment ?? entry.athleteComment;
      entry.exercise.seriesRecoveryTime = seriesRecoveryTime ?? entry.exercise.seriesRecoveryTime;
      break;
    }
    case 'blocks.exercises+add':
      addExercises(blockAt(payload.location), payload.data.exerciseIds, findExercise);
      break;
    case 'blocks.exercises+remove': {
      const entry = entryAt(payload.location);
      // entryAt returns the held object, so comparing by identity finds it in whichever block it
      // stands.
      for (const block of report.blocks) {
        block.exercises = block.exercises.filter((other) => other !== entry);
      }
      break;
    }
    case 'blocks.exercises.exerciseReport+add': {
      const entry = entryAt(payload.location);
      entry.exerciseReports.push(plannedSet(entry.exercise.id, payload.data.format));
      break;
    }
    case 'blocks.exercises.exerciseReport+remove':
      removeSet(report, requirePart(setsOf(report), payload.location.exerciseReportId).id);
  }
}

/** Takes the sent blocks as the whole list: what they don't name is gone, unknown ids are skipped. */
export function replaceBlocks(report: Report, blocks: z.output<typeof storedBlockSchema>[]): void {
  // Gathered over the whole report, so an exercise may move to another block. A set is searched
  // for only within its own exercise and cannot move to another.
  const entries = exercisesOf(report);
  report.blocks = blocks.map((block) => ({
    ...block,
    exercises: block.exercises.flatMap((sent) => {
      // Optional fields left out of the sent exercise become undefined; they don't keep their held
      // value.
      const { id, exerciseReportIds, athleteComment, formatComment, seriesRecoveryTime } = sent;
      const held = entries.find((entry) => entry.id === id);
      if (!held) return [];
      return {
        id,
        athleteComment,
        exercise: { ...held.exercise, formatComment, seriesRecoveryTime },
        exerciseReports: exerciseReportIds.flatMap(
          (setId) => held.exerciseReports.find((set) => set.id === setId) ?? [],
        ),
      };
    }),
  }));
}
