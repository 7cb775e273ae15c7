import { createSharedValue } from '@/app/events';
import type { RequestPair } from '@/app/http/QueryManager';
import { allOf, mapAnswer, type ReadPair } from '@/app/loading/pending';
import { afterSaves, inTurn } from '@/app/loading/requestTurns';
import { sendOnce } from '@/app/loading/sendOnce';
import {
  type Answers,
  type CustomFormAnswer,
  type CustomFormAnswerSummary,
  customFormAnswerCreate,
  customFormAnswerDelete,
  customFormAnswerEdit,
  customFormAnswerGet,
  customFormAnswerSearch,
  customFormSearch,
} from '@/stores/assessments/customFormApi';
import { splitSheets } from './sheetRules';

// By sheet. It outlives the screen: a sheet that is opened again joins the saves still under way.
const unsaved = createSharedValue<Record<string, Answers | undefined>>({});

const setUnsaved = (id: string, answers?: Answers) =>
  unsaved.set({ ...unsaved.get(), [id]: answers });

/** Answers that newer ones have replaced are not sent, and their failure is of no interest. */
async function sendIfNewest(id: string, answers = unsaved.get()[id]): Promise<void> {
  const isNewest = () => unsaved.get()[id] === answers;
  if (!answers || !isNewest()) return;
  await customFormAnswerEdit(id, { answers })[0].catch((error) => {
    if (isNewest()) throw error;
  });
  if (isNewest()) setUnsaved(id);
}

const ignoreFailure = () => {};

/** After a failure the answers stay: the next change, or submitting, sends them again. */
export function saveAnswers(
  id: string,
  answers: Answers,
  onError: (error: unknown) => void = ignoreFailure,
): void {
  setUnsaved(id, answers);
  inTurn(id, () => sendIfNewest(id, answers)).catch(onError);
}

export const useHasUnsavedAnswers = (id = ''): boolean => unsaved.useValue()[id] !== undefined;

/** A new sheet of a form. After a lost response, or an early leave, it is the one made then. */
export function startSheet(clubId: string, formId: string): ReadPair<CustomFormAnswerSummary> {
  let before: CustomFormAnswerSummary[] | undefined;
  return sendOnce(
    `customFormAnswer ${clubId} ${formId}`,
    async () => {
      before = await customFormAnswerSearch()[0];
      return customFormAnswerCreate(clubId, formId)[0];
    },
    () => findUntouchedSheet(clubId, formId, before),
  );
}

/** Sheets do not say of which club and form they are, but they have its name, and are new. */
async function findUntouchedSheet(
  clubId: string,
  formId: string,
  before?: CustomFormAnswerSummary[],
) {
  const [forms, sheets] = await allOf(customFormSearch(clubId), customFormAnswerSearch())[0];
  const form = forms.find(({ id }) => id === formId);
  const first = splitSheets(sheets).open.find(
    ({ id, name }) => name === form?.name && before?.every((old) => old.id !== id),
  );
  const sheet = first && (await customFormAnswerGet(first.id)[0]);
  return sheet?.answers.some(Boolean) ? undefined : sheet;
}

/** The sheet with the member's newest answers. Those that the server lacks are sent again. */
export function loadSheet(id: string): RequestPair<CustomFormAnswer> {
  const newer = unsaved.get()[id];
  if (newer) saveAnswers(id, newer);
  return mapAnswer(customFormAnswerGet(id), (sheet) => ({
    ...sheet,
    answers: newer ?? sheet.answers,
  }));
}

export async function submitSheet(id: string): Promise<void> {
  await afterSaves(id, () => sendIfNewest(id));
  await sendOnce<unknown>(
    `submit ${id}`,
    () => customFormAnswerEdit(id, { status: 'submitted' }),
    () =>
      mapAnswer(customFormAnswerGet(id), ({ status }) => (status === 'submitted' ? id : undefined)),
  )[0];
}

/** Saves that still wait are dropped: the club would refuse them once the sheet has gone. */
export async function deleteSheet(id: string): Promise<void> {
  const answers = unsaved.get()[id];
  setUnsaved(id);
  await customFormAnswerDelete(id)[0].catch((error) => {
    if (answers) saveAnswers(id, answers);
    throw error;
  });
}
