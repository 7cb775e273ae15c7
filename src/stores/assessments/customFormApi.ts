/*
 * Builds the requests for a club's questionnaires and for the member's answer sheets. A
 * questionnaire found with `customFormSearch` becomes a sheet through `customFormAnswerCreate`,
 * whose summary gives the id that reading, editing and deleting take. The questions and answers
 * come with `customFormAnswerGet`, in two lists that belong together by index alone. Each function
 * returns a `RequestPair` and keeps no state here.
 */
import { apiPath } from '@/app/http/apiPath';
import { queryDeletion, queryList, queryRecord } from '@/app/http/checkedQueries';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import { mapAnswer } from '@/app/loading/pending';

const { query } = initQueryManager();

/** A questionnaire that the club offers. */
export type CustomForm = { id: string; name?: string | null; description?: string | null };

export type FormElement = {
  type: 'sectionTitle' | 'questionFreeText' | 'questionSelectOne' | 'questionSelectSeveral';
  label?: string | null;
  options?: string[] | null;
};

/** A free text, or the chosen options. */
export type Answer = { value?: string | string[] | null };
/** By position in `content`. Section titles and open questions have null. */
export type Answers = (Answer | null)[];

export type CustomFormAnswerSummary = {
  id: string;
  name?: string | null;
  status?: string | null;
  openedDate?: string | null;
  submittedDate?: string | null;
};

/** The member's answer sheet of one questionnaire. */
export type CustomFormAnswer = CustomFormAnswerSummary & {
  /**
   * An entry may be null. Skip it when showing the sheet but don't remove it, or every later
   * question would take its neighbour's answer.
   */
  content: (FormElement | null)[];
  /**
   * With a section title, a free text and an open choice as content, the answers are `[null, {
   * value: 'Yes' }, null]`.
   */
  answers: Answers;
};

/**
 * Answers are sent as the whole list, including the nulls, because the index is what ties an
 * answer to its question. The one status that can be set from here is 'submitted'.
 */
type CustomFormAnswerChange = { answers: Answers } | { status: 'submitted' };

/**
 * Shared by the list, the creation and the single sheet, so that the summary fields are checked
 * alike wherever they are read.
 */
const answerShape = {
  needs: ['id'],
  optionalTexts: ['name', 'status', 'openedDate', 'submittedDate'],
} as const;

export const customFormSearch = (clubId: string): RequestPair<CustomForm[]> =>
  queryList<CustomForm>(
    apiPath('customForm', { clubId }),
    {},
    { needs: ['id'], optionalTexts: ['name', 'description'] },
  );

/** The member's sheets in all clubs. */
export const customFormAnswerSearch = (): RequestPair<CustomFormAnswerSummary[]> =>
  queryList<CustomFormAnswerSummary>(apiPath('customFormAnswer'), {}, answerShape);

/**
 * Resolves to a summary without questions. Pass its id to `customFormAnswerGet` to fill in the
 * sheet.
 */
export const customFormAnswerCreate = (
  clubId: string,
  customFormId: string,
): RequestPair<CustomFormAnswerSummary> =>
  queryRecord<CustomFormAnswerSummary>(
    apiPath('customFormAnswer'),
    { method: 'POST', body: { clubId, customFormId } },
    answerShape,
  );

// Empty entries stay: the two lists are matched by position.
const listOrEmpty = <T>(value: T[]): T[] => (Array.isArray(value) ? value : []);

/**
 * A `content` or `answers` that is not an array becomes an empty list, so callers can loop over
 * both without a check. The lists may still differ in length.
 */
export const customFormAnswerGet = (id: string): RequestPair<CustomFormAnswer> =>
  mapAnswer(
    queryRecord<CustomFormAnswer>(
      apiPath('customFormAnswer', id),
      {},
      { ...answerShape, holds: { content: { optionalTexts: ['label'] } } },
    ),
    (sheet) => ({
      ...sheet,
      content: listOrEmpty(sheet.content),
      answers: listOrEmpty(sheet.answers),
    }),
  );

export const customFormAnswerEdit = (
  id: string,
  body: CustomFormAnswerChange,
): RequestPair<unknown> => query(apiPath('customFormAnswer', id), { method: 'PATCH', body });

export const customFormAnswerDelete = (id: string): RequestPair<unknown> =>
  queryDeletion(apiPath('customFormAnswer', id));
