import type { QueryOptions } from '@/app/http/QueryManager';
import { sendOnce } from '@/app/loading/sendOnce';
import { type ExerciseReportChanges, exerciseReportEdit } from '@/stores/training/exerciseApi';
import {
  deleteWorkoutReport,
  getWorkoutReport,
  type WorkoutReport,
  type WorkoutReportBlock,
  type WorkoutReportFields,
  type WorkoutReportPatchOperation,
  workoutReportEdit,
} from '@/stores/training/workoutReportApi';
import { createHeldRecord, type Holder, insist } from '../live-and-editor/createHeldRecord';
import { convertBlockToDbFormat, startChanges, withSeriesChange } from './reportRules';

export type HeldReport = ReturnType<typeof holdReport>;

/** The ids of all blocks, exercises and series. */
const listParts = ({ blocks }: WorkoutReport): string =>
  JSON.stringify(
    blocks.map((block) => [
      block.id,
      block.exercises.map((entry) => [entry.id, entry.exerciseReports.map((series) => series.id)]),
    ]),
  );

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

  async function sendFields(fields: WorkoutReportFields): Promise<void> {
    await workoutReportEdit(id, fields)[0];
    record.set({ ...record.get(), ...fields });
  }

  /** The last operation, while the club has accepted it and the read after it has failed. */
  let unread: string | undefined;

  /** A series, an exercise or a block must not be added twice because a response was lost. */
  async function sendOperation(operation: WorkoutReportPatchOperation): Promise<string> {
    const nameOf = (shown: string) => `${JSON.stringify(operation)} ${shown}`;
    // The member has seen nothing of it, and presses again.
    if (unread && unread === nameOf(listParts(record.get()))) return unread;
    // Else what the screen lacks would be taken for this operation, should its response be lost.
    if (unread) await held.readIfBehind();
    unread = undefined;
    const shown = listParts(record.get());
    const findChanged = async () => {
      const report = await insist((options) => getWorkoutReport(id, {}, options)[0]);
      return listParts(report) === shown ? undefined : report;
    };
    const send = () => workoutReportEdit(id, { patch: [operation] });
    await sendOnce<unknown>(nameOf(shown), send, findChanged)[0];
    return nameOf(shown);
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
    async patchWorkoutReport(
      change: WorkoutReportPatchOperation | (() => WorkoutReportPatchOperation),
    ): Promise<boolean> {
      let sent: string | undefined;
      const isSaved = await held.save(async () => {
        sent = await sendOperation(typeof change === 'function' ? change() : change);
      });
      if (isSaved && held.isBehind()) unread = sent;
      return isSaved;
    },

    reorder: (sort: (blocks: WorkoutReportBlock[]) => WorkoutReportBlock[]) =>
      held.save(async () => {
        // The body is the whole list: whatever an outdated copy lacks would be deleted.
        await held.readIfBehind();
        const blocks = sort(record.get().blocks);
        await workoutReportEdit(id, { blocks: blocks.map(convertBlockToDbFormat) })[0];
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

    removeWorkoutReport: () => held.save(() => deleteWorkoutReport(id)[0], { noFetch: true }),
  };
}
