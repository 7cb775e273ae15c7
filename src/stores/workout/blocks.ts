/** A block is a superset when it has a whole number of loops, at least two. */
export const isSuperset = <Block extends { supersetRepetition?: number | null }>(
  block: Block,
): block is Block & { supersetRepetition: number } =>
  Number.isInteger(block.supersetRepetition) && Number(block.supersetRepetition) > 1;

/** The exercise at a position of a workout or a report. Throws when there is none. */
export function getBlockExerciseAt<Entry>(
  { blocks }: { blocks: { exercises: Entry[] }[] },
  blockIndex: number,
  exerciseIndex: number,
): Entry {
  const block = blocks[blockIndex];
  if (!block) throw new Error('Invalid blocks index');
  const exercise = block.exercises[exerciseIndex];
  if (!exercise) throw new Error('Invalid exercise index');
  return exercise;
}
