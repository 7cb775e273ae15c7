import { createSharedValue } from '@/app/events';
import { inTurn } from '@/app/loading/requestTurns';
import {
  getWorkout,
  patchWorkout,
  type Workout,
  type WorkoutBlock,
  type WorkoutChanges,
  type WorkoutInfo,
} from '@/stores/training/workoutApi';
import { createHeldRecord, type Holder } from '../live-and-editor/createHeldRecord';
import { insist } from '../live-and-editor/insist';
import { cleanWorkoutData, withSeriesIds } from './workoutRules';

export type HeldWorkout = ReturnType<typeof holdWorkout>;

type BlocksChange = (blocks: WorkoutBlock[]) => WorkoutBlock[];

/** The workout being edited. A change shows at once, and goes with every save until one works. */
export function holdWorkout(initial: Workout, holder: Holder) {
  const { id } = initial;
  /** The newest body of each kind that the server has not accepted yet. */
  const unsaved = new Map<'blocks' | 'info', WorkoutChanges>();
  const hasFailed = createSharedValue(false);

  const accept = (response: Workout): Workout =>
    Object.assign(withSeriesIds(response), ...unsaved.values());
  const held = createHeldRecord(accept(initial), { read: getWorkout, accept }, holder);
  const { record } = held;

  async function sendUnsaved(): Promise<void> {
    held.markBehind();
    for (const [kind, body] of [...unsaved]) {
      // No short timeout: a list that was given up may still arrive, and undo the next change.
      await insist(() => patchWorkout(id, body)[0]).catch((error) => {
        hasFailed.set(true);
        throw error;
      });
      if (unsaved.get(kind) === body) unsaved.delete(kind);
    }
    hasFailed.set(false);
  }

  function change(kind: 'blocks' | 'info', body: WorkoutChanges): Promise<boolean> {
    unsaved.set(kind, body);
    record.set({ ...record.get(), ...body });
    return held.save(sendUnsaved);
  }

  const changeBlocks = (edit: BlocksChange) =>
    change('blocks', { blocks: edit(record.get().blocks) });

  return {
    record,
    busyCount: held.busyCount,
    /** Whether the screen shows a change whose save has failed. */
    hasFailed,
    changeBlocks,
    changeInfo: (info: WorkoutInfo) => change('info', cleanWorkoutData(info)),

    /** For a change that needs requests of its own first. Reopening the editor waits for those too. */
    prepareAndChangeBlocks: (prepare: () => Promise<BlocksChange>): Promise<boolean> =>
      held.whileBusy(async () => {
        const queued = inTurn(id, async () => ({ saving: changeBlocks(await prepare()) }));
        return queued.then(({ saving }) => saving, held.reportFailure);
      }),

    saveAgain: async (): Promise<boolean> => !hasFailed.get() || held.save(sendUnsaved),
  };
}
