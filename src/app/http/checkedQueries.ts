import { mapAnswer } from '@/app/loading/pending';
import { isRecord } from '@/app/validation';
import {
  initQueryManager,
  type QueryOptions,
  type RequestPair,
  type RequestParam,
} from './QueryManager';

const { queryJSON } = initQueryManager();

type Fields<T> = readonly (keyof T & string)[];

/** What the type of a record promises, and what happens when the server breaks that promise. */
export type Shape<T> = {
  /** Without one of these the record is of no use: a list leaves it out, and alone it is a failure. */
  needs?: Fields<T>;
  /** Anything but a list becomes an empty list. */
  lists?: Fields<T>;
  /** A missing text becomes an empty one. */
  texts?: Fields<T>;
};

/** The shape of a record that is opened or changed by its id. */
export const withId = { needs: ['id'] } as const;

const isPlainRecord = (value: unknown) => isRecord(value) && !Array.isArray(value);

/** The value without its empty entries if it is a list, else an empty list. */
export const asList = <T>(value: readonly T[] | null | undefined): T[] =>
  Array.isArray(value) ? value.filter((entry) => entry !== null && entry !== undefined) : [];

const findMissing = <T>(record: T, needs: Fields<T> = []) =>
  needs.find((field) => record[field] === undefined || record[field] === null);

function complete<T>(record: T, lists: Fields<T> = [], texts: Fields<T> = []): T {
  for (const field of lists) record[field] = asList(record[field] as []) as T[typeof field];
  for (const field of texts) record[field] ??= '' as T[typeof field];
  return record;
}

function expectList(answer: unknown): unknown[] {
  if (!Array.isArray(answer)) throw new Error('The response is not a list');
  return answer;
}

/** A request for one record. Any other response is a failure. */
export const queryRecord = <T extends object>(
  path: string,
  requestParam: RequestParam = {},
  { needs, lists, texts, ...options }: QueryOptions & Shape<NoInfer<T>> = {},
): RequestPair<T> =>
  mapAnswer(queryJSON<T>(path, requestParam, options), (answer) => {
    if (!isPlainRecord(answer)) throw new Error('The response is not a record');
    const missing = findMissing(answer, needs);
    if (missing) throw new Error(`The response has no "${missing}"`);
    return complete(answer, lists, texts);
  });

/** A request for a list of records. Entries that are no records are left out. */
export const queryList = <T extends object>(
  path: string,
  requestParam: RequestParam = {},
  { needs, lists, texts, ...options }: QueryOptions & Shape<NoInfer<T>> = {},
): RequestPair<T[]> =>
  mapAnswer(queryJSON(path, requestParam, options), (answer) =>
    (expectList(answer) as T[])
      .filter((entry) => isPlainRecord(entry) && !findMissing(entry, needs))
      .map((record) => complete(record, lists, texts)),
  );

/** Like `queryList`, for a resource that sends something else than a list when it has nothing. */
export const queryOptionalList = <T extends object>(path: string): RequestPair<T[]> =>
  mapAnswer(queryJSON<T[]>(path), (answer) => asList(answer).filter(isPlainRecord));

/** A request for a list of texts. Entries that are no texts are left out. */
export const queryTexts = (path: string): RequestPair<string[]> =>
  mapAnswer(queryJSON(path), (answer) =>
    expectList(answer).filter((entry) => typeof entry === 'string'),
  );
