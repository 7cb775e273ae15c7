import { isTemporaryFailure, type QueryOptions } from '@/app/http/QueryManager';
import { type ExerciseReportChanges, exerciseReportEdit } from '@/stores/training/exerciseApi';
import {
  deleteWorkoutReport,
  getWorkoutReport,
  type WorkoutReport,
  type WorkoutReportBlock,
  type WorkoutReportChanges,
  type WorkoutReportFields,
  type WorkoutReportPatchOperation,
  workoutReportEdit,
} from '@/stores/training/workoutReportApi';
import { createHeldRecord, type Holder } from '../live-and-editor/createHeldRecord';
import { insist } from '../live-and-editor/insist';
import {
  changesLoops,
  changesParts,
  convertBlockToDbFormat,
  isMade,
  startChanges,
  withSeriesChange,
} from './reportRules';

export type HeldReport = ReturnType<typeof holdReport>;

/** The report being performed, and its requests. It only ever holds what the server accepted. */
export function holdReport(initial: WorkoutReport, holder: Holder) {
  const { id } = initial;
  const held = createHeldRecord(
    initial,
    { read: (one, options) => getWorkoutReport(one, {}, options) },
    holder,
  );
  const { record } = held;
  const openedAt = new Date().toISOString();
  /** The changes of series that are on their way. */
  const sending = new Set<(report: WorkoutReport) => WorkoutReport>();

  function send(changes: WorkoutReportChanges, options?: QueryOptions): Promise<unknown> {
    held.markBehind();
    return workoutReportEdit(id, changes, options)[0];
  }

  const setValues = (changes: WorkoutReportChanges) => insist((options) => send(changes, options));

  /** Has no short timeout: what was given up may still arrive, and undo the next change. */
  const setParts = (changes: WorkoutReportChanges) => insist(() => send(changes));

  async function sendFields(fields: WorkoutReportFields): Promise<void> {
    await setValues(fields);
    record.set({ ...record.get(), ...fields });
  }

  async function sendStart(): Promise<void> {
    for (const fields of startChanges(record.get(), openedAt)) await sendFields(fields);
  }

  return {
    record,
    busyCount: held.busyCount,
    countFailed: held.countFailed,

    /** The report as it will be once the changes of series on their way have arrived. */
    getExpected: () => [...sending].reduce((report, apply) => apply(report), record.get()),

    async start(): Promise<void> {
      if (startChanges(record.get(), openedAt).length > 0) await held.save(sendStart);
    },

    /** A function builds the operation once the saves before it have ended. */
    patchWorkoutReport(
      change: WorkoutReportPatchOperation | (() => WorkoutReportPatchOperation),
    ): Promise<boolean> {
      const shown = record.get();
      const isUpToDate = !held.isBehind();
      return held.save(async () => {
        const operation = typeof change === 'function' ? change() : change;
        if (changesLoops(operation)) return setParts({ patch: [operation] });
        if (!changesParts(operation)) return setValues({ patch: [operation] });
        const readIsMade = async () => isMade(operation, shown, await held.readAgain());
        // The member may press again for what an earlier press has made and the screen lacks.
        if (!isUpToDate && (await readIsMade())) return;
        await send({ patch: [operation] }).catch(async (error) => {
          if (!isTemporaryFailure(error) || !(await readIsMade())) throw error;
        });
      });
    },

    reorder: (sort: (blocks: WorkoutReportBlock[]) => WorkoutReportBlock[]) =>
      held.save(async () => {
        // The body is the whole list: whatever an outdated copy lacks would be deleted.
        if (held.isBehind()) await held.readAgain();
        const blocks = sort(record.get().blocks);
        await setParts({ blocks: blocks.map(convertBlockToDbFormat) });
        record.set({ ...record.get(), blocks });
      }),

    sendExerciseReportEdit(exerciseReportId: string, changes: ExerciseReportChanges) {
      const apply = (report: WorkoutReport) => withSeriesChange(report, exerciseReportId, changes);
      sending.add(apply);
      return held.saveInBackground(async () => {
        const send = (options: QueryOptions) =>
          exerciseReportEdit(exerciseReportId, changes, options)[0];
        await insist(send).finally(() => sending.delete(apply));
        record.set(apply(record.get()));
      });
    },

    /** Sends nothing if more saves have failed by then than `failedBefore`: a series may be missing. */
    finish: (fields: WorkoutReportFields, failedBefore = held.countFailed()) =>
      held.save(
        async () => {
          if (held.countFailed() > failedBefore) throw new Error('A change before the end failed');
          // A restore that failed at the opening would leave the finished report dropped.
          await sendStart();
          await sendFields(fields);
        },
        { noFetch: true },
      ),

    removeWorkoutReport: () =>
      held.save(() => insist((options) => deleteWorkoutReport(id, options)[0]), { noFetch: true }),
  };
}
