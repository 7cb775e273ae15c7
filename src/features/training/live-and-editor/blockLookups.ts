import type { ExerciseReport } from '@/stores/training/exerciseApi';
import type { WorkoutReportBlock } from '@/stores/training/workoutReportApi';

type Identified = { id: string };
type Blocks<Block> = { blocks: Block[] };

export const findBlock = <Block extends Identified>({ blocks }: Blocks<Block>, blockId: string) =>
  blocks.find(({ id }) => id === blockId);

/** An exercise of a workout or a report, with the block that holds it. */
export function findBlockExercise<Block extends { exercises: Identified[] }>(
  { blocks }: Blocks<Block>,
  blockExerciseId: string,
): { block: Block; entry: Block['exercises'][number] } | undefined {
  for (const block of blocks) {
    const entry = block.exercises.find(({ id }) => id === blockExerciseId);
    if (entry) return { block, entry };
  }
  return undefined;
}

/** The list with the item of that id changed. The others keep their identity. */
export const changeItem = <Item extends Identified>(
  items: Item[],
  id: string,
  change: (item: Item) => Item,
): Item[] => items.map((item) => (item.id === id ? change(item) : item));

/** The items in the order of `ids`. Those that it does not name follow at the end. */
export const sortByIds = <Item extends { id: string }>(items: Item[], ids: string[]): Item[] => [
  ...ids.flatMap((id) => items.find((item) => item.id === id) ?? []),
  ...items.filter((item) => !ids.includes(item.id)),
];

export const countDone = (series: ExerciseReport[]): number =>
  series.filter(({ isDone }) => isDone).length;

export function countSeriesDone({
  blocks,
}: Blocks<WorkoutReportBlock>): [total: number, done: number] {
  const series = blocks.flatMap(({ exercises }) => exercises).flatMap((e) => e.exerciseReports);
  return [series.length, countDone(series)];
}
