import { mapAnswer } from '@/app/loading/pending';
import { isRecord } from '@/app/validation';
import {
  initQueryManager,
  isGone,
  type QueryOptions,
  type RequestPair,
  type RequestParam,
} from './QueryManager';

const { query, queryJSON } = initQueryManager();

type Fields<T> = readonly (keyof T & string)[];

/** The record in a field, or each of those in its list. */
type Held<Field> =
  NonNullable<Field> extends readonly (infer Entry)[] ? NonNullable<Entry> : NonNullable<Field>;

/** The texts of a record. Whatever else comes in their place, such as a number, counts as missing. */
export type Texts<T> = {
  /** Its ids, `id` unless others are named. One that comes as a number becomes a text. */
  ids?: Fields<T>;
  /** A missing one becomes an empty text. */
  texts?: Fields<T>;
  optionalTexts?: Fields<T>;
  /** The texts of the records that it holds. */
  holds?: { readonly [Field in keyof T]?: Texts<Held<T[Field]>> };
};

/** What the type of a record promises, and what happens when the server breaks that promise. */
export type Shape<T> = Texts<T> & {
  /** Without one of these the record is of no use: a list leaves it out, and alone it is a failure. */
  needs?: Fields<T>;
  /** Anything but a list becomes an empty list. */
  lists?: Fields<T>;
};

/** The shape of a record that is opened or changed by its id. */
export const withId = { needs: ['id'] } as const;

const isPlainRecord = (value: unknown) => isRecord(value) && !Array.isArray(value);

/** The value without its empty entries if it is a list, else an empty list. */
export const asList = <T>(value: readonly T[] | null | undefined): T[] =>
  Array.isArray(value) ? value.filter((entry) => entry !== null && entry !== undefined) : [];

const isMissing = (value: unknown) => value === undefined || value === null;

function checkTexts<T>(record: T, { ids, texts = [], optionalTexts = [], holds }: Texts<T>): void {
  for (const field of (ids ?? ['id']) as Fields<T>) {
    if (typeof record[field] === 'number') record[field] = String(record[field]) as T[typeof field];
  }
  for (const field of texts) {
    if (typeof record[field] !== 'string') record[field] = '' as T[typeof field];
  }
  for (const field of optionalTexts) {
    const isWrong = !isMissing(record[field]) && typeof record[field] !== 'string';
    if (isWrong) record[field] = undefined as T[typeof field];
  }
  for (const field in holds) {
    const shape = holds[field] as Texts<unknown>;
    for (const held of [record[field]].flat()) if (isPlainRecord(held)) checkTexts(held, shape);
  }
}

/** Makes the record what its shape says. Returns the name of a needed field that it lacks. */
function complete<T>(record: T, { needs = [], lists = [], ...texts }: Shape<T>) {
  checkTexts(record, texts);
  for (const field of lists) record[field] = asList(record[field] as []) as T[typeof field];
  return needs.find((field) => isMissing(record[field]));
}

/** The records of a list, each as its shape says. */
export const keepRecords = <T>(list: T[], shape: Shape<T>): T[] =>
  list.filter((entry) => isPlainRecord(entry) && !complete(entry, shape));

function expectList(answer: unknown): unknown[] {
  if (!Array.isArray(answer)) throw new Error('The response is not a list');
  return answer;
}

/** A request for one record. Any other response is a failure. */
export const queryRecord = <T extends object>(
  path: string,
  requestParam: RequestParam = {},
  options: QueryOptions & Shape<NoInfer<T>> = {},
): RequestPair<T> =>
  mapAnswer(queryJSON<T>(path, requestParam, options), (answer) => {
    if (!isPlainRecord(answer)) throw new Error('The response is not a record');
    const missing = complete(answer, options);
    if (missing) throw new Error(`The response has no "${missing}"`);
    return answer;
  });

/** A request for a list of records. Entries that are no records are left out. */
export const queryList = <T extends object>(
  path: string,
  requestParam: RequestParam = {},
  options: QueryOptions & Shape<NoInfer<T>> = {},
): RequestPair<T[]> =>
  mapAnswer(queryJSON(path, requestParam, options), (answer) =>
    keepRecords(expectList(answer) as T[], options),
  );

/** Deletes a record. One that is gone is deleted: the response to an earlier try may have been lost. */
export function queryDeletion(path: string, options?: QueryOptions): RequestPair<unknown> {
  const [answer, request] = query(path, { method: 'DELETE' }, options);
  const accepted = answer.catch((error) => {
    if (!isGone(error)) throw error;
  });
  return [accepted, request];
}

/** Like `queryList`, for a resource that sends something else than a list when it has nothing. */
export const queryOptionalList = <T extends object>(
  path: string,
  shape: Shape<NoInfer<T>> = {},
): RequestPair<T[]> =>
  mapAnswer(queryJSON<T[]>(path), (answer) => keepRecords(asList(answer), shape));

/** A request for a list of texts. Entries that are no texts are left out. */
export const queryTexts = (path: string): RequestPair<string[]> =>
  mapAnswer(queryJSON(path), (answer) =>
    expectList(answer).filter((entry) => typeof entry === 'string'),
  );
