import { createSharedValue } from '@/app/events/createSharedValue';
import { mapAnswer } from '@/app/http/mapAnswer';
import type { RequestPair } from '@/app/http/QueryManager';
import { createSaveQueue, type SaveQueue } from '@/app/loading/createSaveQueue';
import {
  type Answers,
  type CustomFormAnswer,
  customFormAnswerDelete,
  customFormAnswerEdit,
  customFormAnswerGet,
} from '@/stores/custom-form/customFormApi';

type Unsaved = { answers: Answers; queue: SaveQueue<Answers> };

// By sheet. It outlives the screen: a sheet that is opened again joins the saves still under way.
const unsaved = createSharedValue<Record<string, Unsaved | undefined>>({});

const setUnsaved = (id: string, entry?: Unsaved) => unsaved.set({ ...unsaved.get(), [id]: entry });

const createQueue = (id: string) =>
  createSaveQueue(async (answers: Answers) => {
    await customFormAnswerEdit(id, { answers })[0];
    if (unsaved.get()[id]?.answers === answers) setUnsaved(id);
  });

const ignoreFailure = () => {};

/** After a failure the answers stay: the next change, or submitting, sends them again. */
export function saveAnswers(
  id: string,
  answers: Answers,
  onError: (error: unknown) => void = ignoreFailure,
): void {
  const queue = unsaved.get()[id]?.queue ?? createQueue(id);
  setUnsaved(id, { answers, queue });
  queue.push(answers).catch(onError);
}

export const useHasUnsavedAnswers = (id = ''): boolean => unsaved.useValue()[id] !== undefined;

/** The sheet with the member's newest answers. Those that the server lacks are sent again. */
export function loadSheet(id: string): RequestPair<CustomFormAnswer> {
  const newer = unsaved.get()[id];
  newer?.queue.flush().catch(ignoreFailure);
  return mapAnswer(customFormAnswerGet(id), (sheet) => ({
    ...sheet,
    answers: newer?.answers ?? sheet.answers,
  }));
}

export async function submitSheet(id: string): Promise<void> {
  await unsaved.get()[id]?.queue.flush();
  await customFormAnswerEdit(id, { status: 'submitted' })[0];
}

export async function deleteSheet(id: string): Promise<void> {
  await customFormAnswerDelete(id)[0];
  unsaved.get()[id]?.queue.discard().catch(ignoreFailure);
  setUnsaved(id);
}
