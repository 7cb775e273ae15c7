/*
 * Drives the one shared query manager against a stubbed `fetch` and checks how responses, refusals
 * and broken transports reach the caller and the session. A test queues its answers first, then
 * sends; the stub takes one answer per request and records the request for later inspection. The
 * bearer token, the session flags and the crash trail outlive a test, so they are reset before
 * each one. The sign-out handler is not reset, so a test that counts sign-outs installs its own.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getSession, setForceUpdate, setUsrValidated } from '@/app/session';
import { crashTrail } from '@/platform/crashTrail';
import { apiPath } from './apiPath';
import { initQueryManager, isAbortError, isNetworkError } from './QueryManager';

const api = initQueryManager();
/**
 * Taken from the front, one per request. With none left, the stub throws as a failed transport
 * does, so a test that queues nothing gets a network failure.
 */
const answers: ((request: Request) => Response | Promise<Response>)[] = [];
const requests: Request[] = [];

/**
 * The JSON body matters: a refusal whose body cannot be parsed loses its `handleAction`, and the
 * app would not react to it.
 */
const refuse = (status: number, headers: Record<string, string> = {}) =>
  Response.json({ statusCode: status, reason: 'NO' }, { status, headers });

afterEach(() => vi.useRealTimers());

beforeEach(() => {
  answers.length = 0;
  requests.length = 0;
  crashTrail.clear();
  setForceUpdate(false);
  setUsrValidated(true);
  api.setJWTToken('first');
  // Building a real `Request` from the arguments lets tests read the headers, body and abort
  // signal as they were sent.
  vi.stubGlobal('fetch', async (address: string, init: RequestInit) => {
    const request = new Request(address, init);
    requests.push(request);
    const answer = answers.shift();
    if (!answer) throw new TypeError('fetch failed');
    return answer(request);
  });
});

test('a refusal reaches the caller with its fields, and the app acts on 426 and unconfirmed mail', async () => {
  answers.push(() => refuse(426));
  await expect(api.queryJSON('club?')[0]).rejects.toEqual({
    handleAction: 'ForceUpdateApp',
    statusCode: 426,
    reason: 'NO',
  });
  expect(getSession().forceUpdate).toBe(true);

  answers.push(() => refuse(401, { 'X-Auth-Error': 'authEmailUnverified' }));
  await expect(api.query('club?')[0]).rejects.toMatchObject({ handleAction: 'VerifyEmail' });
  expect(getSession().usrValidated).toBe(false);
});

test('requests refused together end the session once, and each fails after it has ended', async () => {
  let finish = () => {};
  // Stays pending until `finish` runs, which holds the sign-out open while the other refusals come
  // in and join it.
  const signOut = vi.fn(
    () =>
      new Promise<void>((resolve) => {
        finish = () => {
          api.setJWTToken(null);
          resolve();
        };
      }),
  );
  api.setLogOutUser(signOut);
  answers.push(...Array.from({ length: 10 }, () => () => refuse(401)));
  // Catching turns each rejection into a plain value, so the race and the loop below can look at
  // the errors.
  const failures = Array.from({ length: 10 }, () => api.query('club?')[0].catch((error) => error));
  await vi.waitFor(() => expect(signOut).toHaveBeenCalled());
  // The race prefers whichever entry has settled first in list order, so 'none yet' wins only
  // while all ten requests still wait for the sign-out.
  await expect(Promise.race([...failures, 'none yet'])).resolves.toBe('none yet');
  finish();
  for (const failure of await Promise.all(failures)) {
    expect(failure).toMatchObject({ handleAction: 'Logout' });
  }
  expect(signOut).toHaveBeenCalledTimes(1);
});

// The two rows stop at different points: with 'first' replaced by 'second', the late response
// becomes an abort error; with null, the refusal stays a server error, but no session belongs to
// it.
test.each([
  ['an earlier session', 'first', 'second'],
  ['no session', null, null],
])('a refusal of %s ends none', async (_, sent, present) => {
  const signOut = vi.fn(async () => {});
  api.setLogOutUser(signOut);
  api.setJWTToken(sent);
  const late = [Promise.withResolvers<Response>(), Promise.withResolvers<Response>()] as const;
  answers.push(
    ...late.map(
      ({ promise }) =>
        () =>
          promise,
    ),
  );
  // Both requests note the token as they are sent, so they must start before the token changes and
  // be answered after it.
  const refused = [api.query('athlete/me')[0], api.query('club?')[0]] as const;
  api.setJWTToken(present);
  late[0].resolve(refuse(401));
  late[1].resolve(refuse(401, { 'X-Auth-Error': 'authEmailUnverified' }));
  await Promise.all(refused.map((request) => expect(request).rejects.toBeDefined()));
  expect(signOut).not.toHaveBeenCalled();
  expect(getSession().usrValidated).toBe(true);
});

test.each([
  ['a response', () => Promise.resolve(Response.json({ firstname: 'Léa' })), 'second'],
  ['a refusal', () => Promise.resolve(refuse(500)), null],
  ['a cut connection', () => Promise.reject(new TypeError('Failed to fetch')), 'second'],
])('%s that comes after its session has ended counts as cancelled', async (_, respond, next) => {
  api.setJWTToken('first');
  answers.push(respond, respond);
  // The two calls check the session separately, `queryJSON` through `send` and `queryFile` after
  // its download, so both are tried with each outcome.
  const late = [api.queryJSON('athlete/me')[0], api.queryFile('invoice', { fileExtension: 'pdf' })];
  api.setJWTToken(next);
  await Promise.all(late.map((request) => expect(request).rejects.toSatisfy(isAbortError)));
});

test('a caller that handles its own errors keeps the member signed in', async () => {
  const signOut = vi.fn(async () => {});
  api.setLogOutUser(signOut);
  answers.push(() => refuse(401));
  await expect(api.query('session', {}, { handleError: true })[0]).rejects.toMatchObject({
    reason: 'NO',
  });
  // A 401 without JSON may come from a proxy. Only its status is kept, so no `handleAction` is
  // left to sign the member out.
  answers.push(() => new Response('<html>', { status: 401 }));
  await expect(api.query('club?')[0]).rejects.toEqual({ statusCode: 401 });
  expect(signOut).not.toHaveBeenCalled();
});

test('transport failures have one form, cancelled requests another', async () => {
  const readFailure = () => api.queryJSON('club?')[0].catch((error) => error);
  expect(isNetworkError(await readFailure())).toBe(true);

  // Fails the body after the headers have arrived with status 200, so the error arises while
  // reading the JSON and not in `fetch`.
  const breakOff = (body: ReadableStreamDefaultController) => body.error(new Error('reset'));
  answers.push(() => new Response(new ReadableStream({ start: breakOff })));
  expect(isNetworkError(await readFailure())).toBe(true);

  // Has to come before the request, whose timeout would otherwise be set on the real clock.
  vi.useFakeTimers();
  answers.push(() => new Promise(() => {}));
  const unanswered = readFailure();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(isNetworkError(await unanswered)).toBe(true);
  // The timeout closes the connection but leaves the caller's own handle untouched, which is why
  // the failure counts as a network error and not as a cancellation.
  expect(requests.at(-1)?.signal.aborted).toBe(true);

  answers.push(() => new Response('<html>', { headers: { 'Content-Type': 'text/html' } }));
  // `query` does not read the body of a successful response, so the content type is what gives the
  // page away.
  const behindPortal = await api.query('emailValidation', { method: 'POST' })[0].catch((e) => e);
  expect(isNetworkError(behindPortal)).toBe(true);

  answers.push(() => Response.json([]));
  const [answer, request] = api.queryJSON('club?', { body: { password: 'pa"ss' } });
  // The stub answers in spite of the abort, so the rejection comes from the check that `queryJSON`
  // makes after reading the body.
  request.abort();
  const cancelled = await answer.catch((error: Error) => error);
  expect(isAbortError(cancelled)).toBe(true);
  // The message holds the request as JSON, where an unmasked password would end in `ss"`.
  expect((cancelled as Error).message).not.toContain('ss"');
});

test('the trace of a failed request names its fields, and nothing that the member has entered', async () => {
  const body = {
    email: 'ana@club.test',
    password: 'my "secret"',
    answers: [{ questionId: 'secret', value: ['secret'] }],
    weight: 123456,
  };
  // No answer is queued, so the request fails and leaves exactly one breadcrumb. Field names and
  // the email stay readable, while numbers and nested answers are masked too.
  await api.queryJSON('passwordRecovery/123456', { method: 'PATCH', body })[0].catch(() => {});
  expect(crashTrail.breadcrumbs).toEqual([
    expect.objectContaining({
      metadata: expect.objectContaining({
        path: 'passwordRecovery/********',
        requestParam: {
          method: 'PATCH',
          body: JSON.stringify({
            email: 'ana@club.test',
            password: '********',
            answers: [{ questionId: '********', value: ['********'] }],
            weight: '********',
          }),
        },
      }),
    }),
  ]);
});

test('each request takes its own headers and a record as its body', async () => {
  answers.push(
    () => new Response(null, { status: 204 }),
    () => Response.json([1]),
  );
  // A 204 gives `undefined` without any parsing. The string body is dropped, since only objects
  // are encoded unless `avoidBodyStringify` is set; the empty text below shows it.
  expect(await api.queryJSON('a', { method: 'POST', body: 'text' }, { avoidCache: true })[0]).toBe(
    undefined,
  );
  expect(await api.queryJSON('b', { method: 'POST', body: { name: 'x' } })[0]).toEqual([1]);
  // The second null proves that 'no-cache' went into a copy of the shared headers.
  expect(requests.map((request) => request.headers.get('Cache-Control'))).toEqual([
    'no-cache',
    null,
  ]);
  expect(await Promise.all(requests.map((request) => request.text()))).toEqual([
    '',
    '{"name":"x"}',
  ]);
  expect(requests[1]?.headers.get('Authorization')).toBe('Bearer first');
});

test('an id from outside asks for nothing but what its path names', async () => {
  expect(apiPath('club', '../athlete/me')).toBe('club/..%2Fathlete%2Fme');
  expect(apiPath('class', { club: '12,34', name: 'a&b', none: undefined })).toBe(
    'class?club=12,34&name=a%26b',
  );
  expect(apiPath('club', {})).toBe('club?');
  // Encoding leaves a bare '..' as it is, so the manager itself refuses the path, before `fetch`
  // is called.
  await expect(api.query(apiPath('client', 'me', '..'))[0]).rejects.toThrow('Not a path');
  await expect(api.queryFile('file/..', { fileExtension: 'pdf' })).rejects.toThrow('Not a path');
  expect(requests).toHaveLength(0);
});
