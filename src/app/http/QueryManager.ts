import { BreadcrumbType, CrashReporter } from '@/app/CrashReporter';
import { config } from '@/app/config/config';
import { setForceUpdate, setUsrValidated } from '@/app/session';
import { getApplicationId, getLocaleTagList } from '@/platform/device';
import { type DownloadedFile, downloadFile } from '@/platform/fileDownload';
import { leavesItsFolder } from './apiPath';
import { maskBody, maskRecoveryCode } from './maskSecrets';

export const HttpStatusCode = {
  done: 200,
  created: 201,
  noContent: 204,
  unauthorized: 401,
  accessForbidden: 403,
  notFound: 404,
  notAcceptable: 406,
  conflict: 409,
  gone: 410,
  unprocessableEntity: 422,
  upgradeRequired: 426,
  tooManyRequests: 429,
} as const;

/** A pending response and the handle that cancels its request. */
export type RequestPair<T> = [
  answer: Promise<T>,
  request: Pick<AbortController, 'abort' | 'signal'>,
];

export type RequestParam = Omit<RequestInit, 'body' | 'headers' | 'signal'> & { body?: unknown };

export type QueryOptions = {
  /** The caller handles every refusal: nobody is signed out, no screen changes. */
  handleError?: boolean;
  avoidBodyStringify?: boolean;
  avoidCache?: boolean;
  /** How long to wait for the response, and again for its body. A minute unless given. */
  timeoutInMs?: number;
};

/** A refusal of the server: the fields of its response, and what the whole app does about it. */
export type ServerError = {
  handleAction?: 'ForceUpdateApp' | 'VerifyEmail' | 'Logout';
  statusCode?: number;
  reason?: string;
  restCode?: string;
  userMsg?: string;
  detail?: { from?: string; until?: string; coursCategory?: string; timeRestriction?: number };
  resource?: { type?: string };
  error?: string;
  message?: string;
  /** The refusal of the club's management service, passed on. */
  gateway?: { json?: { gateway?: { resaCode?: string } } };
};

export const isServerError = (error: unknown): error is ServerError =>
  typeof error === 'object' && error !== null && !(error instanceof Error);

export const isAbortError = (error: unknown): boolean =>
  error instanceof Error && error.name === 'AbortError';

const networkFailure = 'Network request failed';
const defaultTimeoutInMs = 60_000;

/** No response at all, as opposed to a refusal. */
export const isNetworkError = (error: unknown): boolean =>
  error instanceof Error && error.name === 'TypeError' && error.message === networkFailure;

const baseAddress = `${config.baseURL}api/mobile/`;

const headers: Record<string, string> = {
  'Content-Type': 'application/json',
  Accept: 'application/json',
  'App-Version': config.appVersion,
  Platform: 'android',
  BundleId: getApplicationId(),
  Locale: getLocaleTagList()[0] ?? 'fr-FR',
};

let bearer: string | null = null;
let logOutUser: () => Promise<void> = async () => {};
let signingOut: { bearer: string; run: Promise<void> } | null = null;

/**
 * Ends the session that the server no longer accepts. Ten requests refused together end it once,
 * and a late refusal of an earlier session leaves the present one alone.
 */
async function endSession(refusedBearer: string): Promise<void> {
  if (signingOut?.bearer === refusedBearer) return signingOut.run;
  if (refusedBearer !== bearer) return;
  const run = logOutUser().finally(() => {
    signingOut = null;
  });
  signingOut = { bearer: refusedBearer, run };
  return run;
}

const getHandleAction = (answer: Response): ServerError['handleAction'] => {
  if (answer.status === HttpStatusCode.upgradeRequired) return 'ForceUpdateApp';
  if (answer.status !== HttpStatusCode.unauthorized) return undefined;
  return answer.headers.get('X-Auth-Error') === 'authEmailUnverified' ? 'VerifyEmail' : 'Logout';
};

async function handleGlobally(error: unknown, sentBearer: string | null): Promise<void> {
  if (!isServerError(error)) return;
  if (error.handleAction === 'ForceUpdateApp') setForceUpdate(true);
  if (sentBearer === null) return; // Nobody's session has been refused.
  if (error.handleAction === 'VerifyEmail' && sentBearer === bearer) setUsrValidated(false);
  if (error.handleAction === 'Logout') await endSession(sentBearer);
}

const encodeBody = (body: unknown): string | undefined =>
  typeof body === 'object' && body !== null ? JSON.stringify(body) : undefined;

/** The caller's handle, and the connection, which a timeout closes as well. */
type Exchange = { request: AbortController; connection: AbortController; timeoutInMs: number };

function openExchange({ timeoutInMs = defaultTimeoutInMs }: QueryOptions): Exchange {
  const [request, connection] = [new AbortController(), new AbortController()];
  request.signal.addEventListener('abort', () => connection.abort());
  return { request, connection, timeoutInMs };
}

/**
 * Waits for a response or its body. Every browser words a failed transport in its own way, and a
 * phone may wait for ever; the app knows one failure for all of it.
 */
async function receive<T>(
  step: Promise<T>,
  { request, connection, timeoutInMs }: Exchange,
): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(new Error('The request timed out'));
      connection.abort();
    }, timeoutInMs);
  });
  try {
    return await Promise.race([step, timeout]);
  } catch (error) {
    if (request.signal.aborted) throw makeAbortError('The request was cancelled');
    throw new TypeError(networkFailure, { cause: error });
  } finally {
    clearTimeout(timer);
  }
}

/** A hotel's portal responds to everything with its own page: the server was never reached. */
function refusePortalPage(response: Response): Response {
  const isPage = response.headers.get('Content-Type')?.includes('text/html');
  if (response.status === HttpStatusCode.done && isPage) throw new Error('The response is a page');
  return response;
}

/** A refusal without JSON may be a proxy's: it has a status, but nobody is signed out for it. */
function toServerError(response: Response, text: string): ServerError {
  const statusCode = response.status;
  try {
    const handleAction = getHandleAction(response);
    return { ...(handleAction ? { handleAction } : {}), statusCode, ...JSON.parse(text) };
  } catch {
    return { statusCode };
  }
}

function makeAbortError(message: string): Error {
  const error = new Error(message);
  error.name = 'AbortError';
  return error;
}

/** What the caller of a late request shows or sends next would reach whoever has signed in since. */
function failIfSignedOut(sentBearer: string | null): void {
  if (sentBearer !== null && sentBearer !== bearer) throw makeAbortError('The session has ended');
}

function checkPath(path: string): void {
  if (leavesItsFolder(path)) throw new Error(`Not a path of the API: ${maskRecoveryCode(path)}`);
}

function send(
  path: string,
  requestParam: RequestParam,
  options: QueryOptions,
  exchange: Exchange,
): Promise<Response> {
  const sentBearer = bearer;
  const { body, ...param } = requestParam;
  const init: RequestInit = {
    ...param,
    body: options.avoidBodyStringify ? (body as BodyInit | undefined) : encodeBody(body),
    headers: options.avoidCache ? { ...headers, 'Cache-Control': 'no-cache' } : { ...headers },
    signal: exchange.connection.signal,
  };

  const run = async (): Promise<Response> => {
    try {
      checkPath(path);
      const answer = await receive(
        fetch(baseAddress + path, init).then(refusePortalPage),
        exchange,
      ).finally(() => options.handleError || failIfSignedOut(sentBearer));
      if (answer.ok) return answer;
      throw toServerError(answer, await receive(answer.text(), exchange));
    } catch (error) {
      const trace = { ...param, body: encodeBody(maskBody(body)) };
      CrashReporter.leaveBreadcrumb(
        '[QueryManager-E01]',
        { path: maskRecoveryCode(path), requestParam: trace, error },
        BreadcrumbType.REQUEST,
      );
      if (!options.handleError) await handleGlobally(error, sentBearer);
      throw error;
    }
  };
  return run();
}

function query(
  path = '',
  requestParam: RequestParam = {},
  options: QueryOptions = {},
): RequestPair<Response> {
  const exchange = openExchange(options);
  return [send(path, requestParam, options, exchange), exchange.request];
}

function queryJSON<T>(
  path = '',
  requestParam: RequestParam = {},
  options: QueryOptions = {},
): RequestPair<T> {
  const exchange = openExchange(options);
  const { request } = exchange;
  const answer = send(path, requestParam, options, exchange);
  const failIfAborted = () => {
    if (!request.signal.aborted) return;
    const trace = {
      path: maskRecoveryCode(path),
      requestParam: { ...requestParam, body: maskBody(requestParam.body) },
      queryOptions: options,
    };
    throw makeAbortError(`Query params are "${JSON.stringify(trace)}"`);
  };

  const run = async (): Promise<T> => {
    try {
      const response = await answer;
      const isEmpty = response.status === HttpStatusCode.noContent;
      const value = isEmpty ? undefined : await receive(response.json(), exchange);
      failIfAborted();
      return value as T;
    } catch (error) {
      failIfAborted();
      throw error;
    }
  };
  return [run(), request];
}

async function queryFile(
  path: string,
  options: { fileExtension: string },
): Promise<DownloadedFile> {
  checkPath(path);
  const sentBearer = bearer;
  const download = downloadFile(baseAddress + path, { headers: { ...headers }, ...options });
  return download.finally(() => failIfSignedOut(sentBearer));
}

const queryManager = {
  query,
  queryJSON,
  queryFile,
  isAbortError,
  /** What a refused session runs. The member is told, so it comes with a toast. */
  setLogOutUser(run: () => Promise<void>): void {
    logOutUser = run;
  },
  setJWTToken(token: string | null): void {
    bearer = token;
    if (token === null) delete headers.Authorization;
    else headers.Authorization = `Bearer ${token}`;
  },
  setHeaderLocale(tag: string): void {
    headers.Locale = tag;
  },
};

export type QueryManager = typeof queryManager;
export const initQueryManager = (): QueryManager => queryManager;

export const retryDelayInMs = 4000;

export const isServerFailure = (error: unknown): boolean =>
  isServerError(error) && (error.statusCode ?? 0) >= 500;

/** The server no longer has what was asked for. */
export const isGone = (error: unknown): boolean =>
  isServerError(error) &&
  (error.statusCode === HttpStatusCode.notFound || error.statusCode === HttpStatusCode.gone);

/** The club has said no. Without a connection, a working server or a session it was not asked. */
export const isRefusal = (error: unknown): boolean =>
  isServerError(error) && !error.handleAction && !isServerFailure(error);

/** No network, or a server in trouble: the same request may work a moment later. */
export const isTemporaryFailure = (error: unknown): boolean =>
  isNetworkError(error) || isServerFailure(error);
