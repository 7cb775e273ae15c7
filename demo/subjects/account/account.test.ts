/*
 * Plays account stories from sign-up to leaving against a demo club that each test opens for
 * itself, so no test sees the members, codes or sessions that another one changed. Moving
 * `clock.now` forward takes the place of waiting, and `lastCode` takes the place of reading the
 * mail. Refusals are told apart by their status together with `restCode`, `reason` or the
 * `X-Auth-Error` header.
 */
import { expect, test } from 'vitest';
import { demoPassword } from '../../data/members.ts';
import { dayInMs, minuteInMs } from '../../kit/calendar.ts';
import { openClub } from '../../openClub.ts';

/**
 * A six-digit code that is certain to be wrong: `483920` gets `000000`, and `000000` itself gets
 * `111111`.
 */
const otherThan = (code: string) => (code === '000000' ? '111111' : '000000');

test('a session lasts until it is signed out of, and only where it began', async () => {
  const { ask, signIn, clock } = openClub();
  // The blanks and capitals have to be tidied away before the account is looked up.
  const token = await signIn(' Lea@CLUB.test ');
  const other = await signIn('lea@club.test');
  const me = await ask('GET athlete/me', { token });
  const [head, claims = '', signature] = token?.split('.') ?? [];
  const { athleteId, ...rest } = JSON.parse(atob(claims));
  expect(athleteId).toBe(me.body.id);

  expect((await ask('DELETE session/mine', { token })).status).toBe(204);
  // Another athlete id goes into the claims while the old signature stays, so the two no longer
  // belong together. The padding is dropped below, as the parts of such a token carry none.
  const stranger = btoa(JSON.stringify({ ...rest, athleteId: '65a1b2c3d4e5f60000000004' }));
  const refused = {
    ended: token,
    forged: [head, stranger.replaceAll('=', ''), signature].join('.'),
    foreign: await openClub().signIn('lea@club.test'),
    missing: null,
  };
  // The name is compared along with the answer, so a failure tells which of the tokens was let in.
  for (const [name, refusedToken] of Object.entries(refused)) {
    const { status, body, headers } = await ask('GET athlete/me', { token: refusedToken });
    expect([name, status, body.statusCode, headers.get('X-Auth-Error')]).toEqual([
      name,
      401,
      401,
      null,
    ]);
  }

  // Signing out ended the first session alone. This one, of the same member, still answers until
  // 31 days have passed.
  expect((await ask('GET athlete/me', { token: other })).status).toBe(200);
  clock.now += 31 * dayInMs;
  expect((await ask('GET athlete/me', { token: other })).status).toBe(401);
});

// The first two rows expect the same answer, so it does not tell whether an address has an
// account. The last row fails on the form of the body, before any password is compared.
test.each([
  ['a wrong password', { email: 'lea@club.test', password: 'nope' }, 401, 'authFailed'],
  ['an unknown address', { email: 'who@club.test', password: demoPassword }, 401, 'authFailed'],
  ['no password yet', { email: 'noa@club.test', password: 'x' }, 401, 'passwordToBeCreated'],
  ['something else than texts', { email: ['lea@club.test'], password: {} }, 422, 'fieldInvalid'],
])('nobody signs in with %s', async (_, body, status, restCode) => {
  const answer = await openClub().ask('POST session', { body });
  expect(answer.body).toMatchObject({ statusCode: status, restCode });
  expect(answer.headers.get('set-authorization')).toBeNull();
});

test('until the address is confirmed, a member can only confirm it or leave', async () => {
  const { ask, signIn, lastCode, clock } = openClub();
  const token = await signIn('hugo@club.test');
  const refused = await ask('GET club?', { token });
  expect([refused.status, refused.headers.get('X-Auth-Error')]).toEqual([
    401,
    'authEmailUnverified',
  ]);
  expect((await ask('GET athlete/me', { token })).body.email).toBe('hugo@club.test');

  expect((await ask('POST emailValidation', { token, body: {} })).status).toBe(204);
  // No time has passed since the first mail, so a second one is turned down. One minute later it
  // goes out.
  expect((await ask('POST emailValidation', { token, body: {} })).body.reason).toBe(
    'ALREADY_CREATED',
  );
  clock.now += minuteInMs;
  expect((await ask('POST emailValidation', { token, body: {} })).status).toBe(204);
  expect(lastCode()).toMatch(/^\d{6}$/);
  const body = { code: lastCode() };
  // The first try uses up the code. The second succeeds because a confirmed address is answered
  // before the code is looked at.
  for (const _ of ['first answer, lost on the way', 'second answer'])
    expect((await ask('PATCH emailValidation', { token, body })).status).toBe(204);
  expect((await ask('GET club?', { token })).status).toBe(200);
  expect((await ask('POST emailValidation', { token, body: {} })).body).toMatchObject({
    statusCode: 422,
    reason: 'ALREADY_VALIDATED',
  });
});

test('a mailed code sets a new password once, and ends the sessions of the old one', async () => {
  const { ask, signIn, lastCode } = openClub();
  const before = await signIn('lea@club.test');
  const unknown = { athlete: { email: 'who@club.test' } };
  expect((await ask('POST passwordRecovery', { body: unknown })).status).toBe(422);
  await ask('POST passwordRecovery', { body: { athlete: { email: 'lea@club.test' } } });
  // The default is worked out at each call, so this takes the code mailed last. It goes into both
  // the path and the body, which have to agree.
  const change = (email: string, code = lastCode()) => {
    const body = { code, athlete: { email, password: 'changed' } };
    return ask(`PATCH passwordRecovery/${code}`, { body });
  };
  // Lea's code does nothing for tom, and his failed try leaves it usable for her in the next line.
  expect((await change('tom@club.test')).status).toBe(422);
  expect((await change('lea@club.test')).status).toBe(204);
  expect((await change('lea@club.test')).status).toBe(409);

  expect((await ask('GET athlete/me', { token: before })).status).toBe(401);
  // The default password is the old one, which no longer counts; `signIn` then gives null.
  expect(await signIn('lea@club.test')).toBeNull();
  const after = await signIn('lea@club.test', 'changed');
  expect((await ask('GET athlete/me', { token: after })).status).toBe(200);
});

test('a code is gone after five wrong tries or an hour', async () => {
  const { ask, signIn, lastCode, clock } = openClub();
  const token = await signIn('hugo@club.test');
  const confirm = async (code: string) =>
    (await ask('PATCH emailValidation', { token, body: { code } })).status;
  // This test has asked for no code yet, and the answer is the one for a wrong code, not the one
  // for a code that is gone.
  expect(await confirm('123456')).toBe(422);

  await ask('POST emailValidation', { token, body: {} });
  // Five wrong tries each get 422. After them even the right code gets 409.
  for (let tries = 0; tries < 5; tries++) expect(await confirm(otherThan(lastCode()))).toBe(422);
  expect(await confirm(lastCode())).toBe(409);

  // The minute lets a new mail go out. Its code is then tried after exactly 60 minutes, which is
  // already too late.
  clock.now += minuteInMs;
  await ask('POST emailValidation', { token, body: {} });
  clock.now += 60 * minuteInMs;
  expect(await confirm(lastCode())).toBe(409);
});

const ana = {
  email: 'Ana.Sol@club.test ',
  firstname: 'Ana',
  lastname: 'Sol',
  phone: '06 39 98 00 01',
  gender: null,
  birthdate: null,
  password: 'secret',
};

test('a new account signs in, and its address is taken from then on', async () => {
  const { ask, signIn } = openClub();
  expect((await ask('POST athlete', { body: { user: ana } })).status).toBe(201);
  const token = await signIn('ana.sol@club.test', 'secret');
  expect((await ask('GET athlete/me', { token })).body).toMatchObject({
    firstname: 'Ana',
    clubs: [],
  });
  const again = { user: { ...ana, email: 'ANA.SOL@club.test' } };
  expect((await ask('POST athlete', { body: again })).status).toBe(409);
});

// Each row spoils one field of `ana`. `toString` is a name that plain objects inherit, so a lookup
// in one would take it for a gender. 31 February has the right form but is no day, and 1899-12-31
// lies one day before the earliest date.
test.each([
  ['email', 'ana@club.test and more', 'emailInvalid'],
  ['password', 'short', 'fieldInvalid'],
  ['firstname', 12, 'fieldInvalid'],
  ['gender', 'toString', 'fieldInvalid'],
  ['birthdate', '2030-05-08T10:00:00.000Z', 'fieldInvalid'],
  ['birthdate', '1990-02-31', 'fieldInvalid'],
  ['birthdate', '1899-12-31', 'fieldInvalid'],
])('no account is made with the %s %j', async (field, value, restCode) => {
  const body = { user: { ...ana, [field]: value } };
  expect((await openClub().ask('POST athlete', { body })).body).toMatchObject({
    statusCode: 422,
    restCode,
  });
});

test('a member changes the own profile and nothing else, and leaves for good', async () => {
  const { ask, signIn } = openClub();
  const token = await signIn('tom@club.test');
  // `id` and `email` are dropped without an error, so the address stays tom's. An empty first name
  // is accepted here, though not at sign-up.
  const change = {
    firstname: '',
    birthdate: '1990-02-03',
    id: 'x',
    email: 'lea@club.test',
    spreadEdition: true,
  };
  const changed = (await ask('PATCH athlete/me', { token, body: change })).body;
  expect(changed).toMatchObject({ firstname: '', lastname: 'Okafor', email: 'tom@club.test' });
  const script = { avatarURL: 'javascript:alert(1)' };
  expect((await ask('PATCH athlete/me', { token, body: script })).status).toBe(422);

  // Leaving takes the member's own address, typed again; a different one changes nothing.
  const leave = (email: string) => ask('DELETE athlete/me', { token, body: { email } });
  expect((await leave('lea@club.test')).status).toBe(422);
  expect((await leave('tom@club.test')).status).toBe(204);
  expect((await ask('GET athlete/me', { token })).status).toBe(401);
  expect(await signIn('tom@club.test')).toBeNull();
});

test('an app that is too old is told so, whatever it asks for', async () => {
  const { ask, club } = openClub({ faults: { acceptedVersion: '10.9.0' } });
  const check = async (version: string) =>
    (await ask('GET clientAppVersionCheck', { headers: { 'App-Version': version } })).status;
  // Compared as plain text, `9.99.0` would count as newer than `10.9.0` and `10.12.0` as older.
  // The parts have to be compared as numbers.
  expect([await check('10.8.9'), await check('9.99.0'), await check('10.12.0')]).toEqual([
    426, 426, 204,
  ]);
  // The accepted version is read at each request, so the change counts at once. The empty body
  // would earn a 422, so the 426 shows that the version is checked first.
  club.faults.acceptedVersion = '11.0.0';
  const headers = { 'App-Version': '10.12.0' };
  expect((await ask('POST session', { headers, body: {} })).body).toMatchObject({
    statusCode: 426,
  });
});
