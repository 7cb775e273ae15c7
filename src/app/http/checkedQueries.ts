import { isRecord } from '@/app/validation/isRecord';
import { mapAnswer } from './mapAnswer';
import {
  initQueryManager,
  type QueryOptions,
  type RequestPair,
  type RequestParam,
} from './QueryManager';

type Shape<T> = {
  /** The fields that the type promises as lists. Anything else there becomes an empty list. */
  lists?: readonly (keyof T & string)[];
};

const { queryJSON } = initQueryManager();

const isPlainRecord = (value: unknown) => isRecord(value) && !Array.isArray(value);

/** The value without its empty entries if it is a list, else an empty list. */
export const asList = <T>(value: readonly T[] | null | undefined): T[] =>
  Array.isArray(value) ? value.filter((entry) => entry !== null && entry !== undefined) : [];

function withLists<T>(record: T, lists: Shape<T>['lists'] = []): T {
  for (const field of lists) record[field] = asList(record[field] as []) as T[typeof field];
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
  { lists, ...options }: QueryOptions & Shape<NoInfer<T>> = {},
): RequestPair<T> =>
  mapAnswer(queryJSON<T>(path, requestParam, options), (answer) => {
    if (!isPlainRecord(answer)) throw new Error('The response is not a record');
    return withLists(answer, lists);
  });

/** A request for a list of records. Entries that are no records are left out. */
export const queryList = <T extends object>(
  path: string,
  requestParam: RequestParam = {},
  { lists, ...options }: QueryOptions & Shape<NoInfer<T>> = {},
): RequestPair<T[]> =>
  mapAnswer(queryJSON(path, requestParam, options), (answer) =>
    expectList(answer)
      .filter(isPlainRecord)
      .map((record) => withLists(record as T, lists)),
  );

/** Like `queryList`, for a resource that sends something else than a list when it has nothing. */
export const queryOptionalList = <T extends object>(path: string): RequestPair<T[]> =>
  mapAnswer(queryJSON<T[]>(path), (answer) => asList(answer).filter(isPlainRecord));

/** A request for a list of texts. Entries that are no texts are left out. */
export const queryTexts = (path: string): RequestPair<string[]> =>
  mapAnswer(queryJSON(path), (answer) =>
    expectList(answer).filter((entry) => typeof entry === 'string'),
  );
