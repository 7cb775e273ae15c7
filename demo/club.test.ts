import { expect, test } from 'vitest';
import { type ClubOptions, createClub, type DemoClub } from './club.ts';
import { clubIdOf } from './data/clubs.ts';
import { demoPassword } from './data/members.ts';

const minute = 60_000;
const day = 24 * 60 * minute;

type Ask = { body?: unknown; token?: string | null; headers?: Record<string, string> };

/** A club with a clock of its own, and a phone that asks it. */
function openClub(options: ClubOptions = {}) {
  const clock = { now: Date.UTC(2030, 4, 6, 10) };
  const club = createClub({ now: () => clock.now, ...options });
  const ask = (line: string, { body, token, headers }: Ask = {}) =>
    askClub(club, line, { body, token, headers });
  const signIn = async (email: string, password = demoPassword) =>
    (await ask('POST session', { body: { email, password } })).headers.get('set-authorization');
  const lastCode = () => club.mails.at(-1)?.code ?? '';
  return { club, clock, ask, signIn, lastCode };
}

async function askClub(club: DemoClub, line: string, { body, token, headers = {} }: Ask) {
  const [method, path] = line.split(' ');
  const answer = await club.fetch(
    new Request(`http://club.test/api/mobile/${path}`, {
      method,
      headers: token ? { Authorization: `Bearer ${token}`, ...headers } : headers,
      body: body === undefined ? undefined : JSON.stringify(body),
    }),
  );
  const text = await answer.text();
  return {
    status: answer.status,
    headers: answer.headers,
    body: text ? JSON.parse(text) : undefined,
  };
}

const otherThan = (code: string) => (code === '000000' ? '111111' : '000000');

test('a session lasts until it is signed out of, and only where it began', async () => {
  const { ask, signIn, clock } = openClub();
  const token = await signIn(' Lea@CLUB.test ');
  const other = await signIn('lea@club.test');
  const me = await ask('GET athlete/me', { token });
  const [head, claims = '', signature] = token?.split('.') ?? [];
  const { athleteId, ...rest } = JSON.parse(atob(claims));
  expect(athleteId).toBe(me.body.id);

  expect((await ask('DELETE session/mine', { token })).status).toBe(204);
  const stranger = btoa(JSON.stringify({ ...rest, athleteId: '65a1b2c3d4e5f60000000004' }));
  const refused = {
    ended: token,
    forged: [head, stranger.replaceAll('=', ''), signature].join('.'),
    foreign: await openClub().signIn('lea@club.test'),
    missing: null,
  };
  for (const [name, refusedToken] of Object.entries(refused)) {
    const { status, body, headers } = await ask('GET athlete/me', { token: refusedToken });
    expect([name, status, body.statusCode, headers.get('X-Auth-Error')]).toEqual([
      name,
      401,
      401,
      null,
    ]);
  }

  expect((await ask('GET athlete/me', { token: other })).status).toBe(200);
  clock.now += 31 * day;
  expect((await ask('GET athlete/me', { token: other })).status).toBe(401);
});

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
  expect((await ask('POST emailValidation', { token, body: {} })).body.reason).toBe(
    'ALREADY_CREATED',
  );
  clock.now += minute;
  expect((await ask('POST emailValidation', { token, body: {} })).status).toBe(204);
  expect(lastCode()).toMatch(/^\d{6}$/);
  const body = { code: lastCode() };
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
  const change = (email: string, code = lastCode()) => {
    const body = { code, athlete: { email, password: 'changed' } };
    return ask(`PATCH passwordRecovery/${code}`, { body });
  };
  expect((await change('tom@club.test')).status).toBe(422);
  expect((await change('lea@club.test')).status).toBe(204);
  expect((await change('lea@club.test')).status).toBe(409);

  expect((await ask('GET athlete/me', { token: before })).status).toBe(401);
  expect(await signIn('lea@club.test')).toBeNull();
  const after = await signIn('lea@club.test', 'changed');
  expect((await ask('GET athlete/me', { token: after })).status).toBe(200);
});

test('a code is gone after five wrong tries or an hour', async () => {
  const { ask, signIn, lastCode, clock } = openClub();
  const token = await signIn('hugo@club.test');
  const confirm = async (code: string) =>
    (await ask('PATCH emailValidation', { token, body: { code } })).status;
  expect(await confirm('123456')).toBe(422);

  await ask('POST emailValidation', { token, body: {} });
  for (let tries = 0; tries < 5; tries++) expect(await confirm(otherThan(lastCode()))).toBe(422);
  expect(await confirm(lastCode())).toBe(409);

  clock.now += minute;
  await ask('POST emailValidation', { token, body: {} });
  clock.now += 60 * minute;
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

  const leave = (email: string) => ask('DELETE athlete/me', { token, body: { email } });
  expect((await leave('lea@club.test')).status).toBe(422);
  expect((await leave('tom@club.test')).status).toBe(204);
  expect((await ask('GET athlete/me', { token })).status).toBe(401);
  expect(await signIn('tom@club.test')).toBeNull();
});

test('clubs are found by their code, joined, joined as a network, and left', async () => {
  const { ask, signIn } = openClub();
  const token = await signIn('ines@club.test');
  const clubIds = async () =>
    (await ask('GET athlete/me', { token })).body.clubs.map(({ id }: { id: string }) => id);
  expect((await ask('GET club?joinCode=NOBODY', { token })).body).toEqual([]);
  const [found] = (await ask('GET club?joinCode=VAPEUR', { token })).body;
  expect(found.appIcon).toBe(`http://club.test/pictures/club-icon/${found.id}.svg`);

  const join = async (clubId: string) =>
    (await ask('POST client', { token, body: { clubId } })).body;
  expect((await ask('POST client/bundle', { token })).status).toBe(422);
  expect(await join(clubIdOf.canopee)).toMatchObject({ statusCode: 412 });
  const client = await join(found.id);
  expect(await join(found.id)).toEqual(client);
  expect((await ask(`GET client/me/${found.id}`, { token })).body).toEqual(client);
  expect((await ask('POST client/bundle', { token })).body).toMatchObject([{ id: clubIdOf.preau }]);
  expect((await ask('POST client/bundle', { token })).body).toEqual([]);
  expect(await clubIds()).toEqual([clubIdOf.halleVapeur, clubIdOf.preau]);

  expect((await ask(`DELETE client?clubId=${found.id}`, { token })).status).toBe(204);
  expect(await clubIds()).toEqual([clubIdOf.preau]);
  expect((await ask(`GET client/me/${found.id}`, { token })).status).toBe(404);
});

test('push messages are switched off on one phone only, which nobody else can do', async () => {
  const { ask, signIn } = openClub();
  const register = async (email: string, installationId: string | null = null) => {
    const token = await signIn(email);
    const body = {
      installationId,
      clubObjectId: clubIdOf.quaiNeuf,
      deviceToken: null,
      deviceType: 'android',
    };
    return { token, id: (await ask('POST device', { token, body })).body.installationId };
  };
  const [phone, tablet] = [await register('lea@club.test'), await register('lea@club.test')];
  const silence = (token: string | null) => {
    const body = { installationId: phone.id, notificationDisabled: true };
    return ask(`PATCH client?clubId=${clubIdOf.halleVapeur}`, { token, body });
  };
  expect((await silence(await signIn('max@club.test'))).status).toBe(404);
  expect((await silence(phone.token)).status).toBe(204);
  const isSilent = async ({ token }: typeof phone) =>
    (await ask('GET athlete/me', { token })).body.clubs[0].notificationDisabled;
  expect([await isSilent(phone), await isSilent(tablet)]).toEqual([true, false]);

  const passedOn = await register('max@club.test', phone.id);
  expect([passedOn.id, await isSilent(passedOn)]).toEqual([phone.id, false]);
});

test('each club answers with what its doors read, or says why there is no card', async () => {
  const { ask, signIn } = openClub();
  const lea = await signIn('lea@club.test');
  const card = (token: string | null, clubId: string, more = '') =>
    ask(`GET accessCardTokenGet?clubId=${clubId}${more}`, { token });
  expect((await card(lea, clubIdOf.halleVapeur)).body['@id'].split('/')[3]).toMatch(
    /^[0-9a-f]{24}$/,
  );
  expect((await card(lea, clubIdOf.salaNorte)).body).toMatchObject({
    provider: 'deciplus',
    noCache: true,
  });
  expect((await card(lea, clubIdOf.quaiNeuf)).body).toMatchObject({ provider: 'sportigo' });
  expect((await card(lea, clubIdOf.atelierGaronne)).status).toBe(204);

  const none = { resource: { type: 'BadIdentificator' } };
  expect((await card(lea, clubIdOf.canopee)).body).toMatchObject(none);
  const max = await signIn('max@club.test');
  expect((await card(max, clubIdOf.halleVapeur)).body).toMatchObject(none);
  const device = { deviceType: 'android' };
  const { installationId } = (await ask('POST device', { token: max, body: device })).body;
  const elsewhere = await card(lea, clubIdOf.halleVapeur, `&installationId=${installationId}`);
  expect(elsewhere.body).toMatchObject({ resource: { type: 'InstallationId' } });
});

test('an app that is too old is told so, whatever it asks for', async () => {
  const { ask, club } = openClub({ faults: { acceptedVersion: '10.9.0' } });
  const check = async (version: string) =>
    (await ask('GET clientAppVersionCheck', { headers: { 'App-Version': version } })).status;
  expect([await check('10.8.9'), await check('9.99.0'), await check('10.12.0')]).toEqual([
    426, 426, 204,
  ]);
  club.faults.acceptedVersion = '11.0.0';
  const headers = { 'App-Version': '10.12.0' };
  expect((await ask('POST session', { headers, body: {} })).body).toMatchObject({
    statusCode: 426,
  });
});

test('an app from another origin may ask, and read the headers that it needs', async () => {
  const { club } = openClub();
  const address = 'http://club.test/api/mobile/session/mine';
  const wanted = 'authorization,app-version,bundleid,cache-control,content-type,locale,platform';
  const preflight = await club.fetch(
    new Request(address, {
      method: 'OPTIONS',
      headers: {
        'Access-Control-Request-Method': 'DELETE',
        'Access-Control-Request-Headers': wanted,
      },
    }),
  );
  expect(preflight.ok).toBe(true);
  expect(preflight.headers.get('Access-Control-Allow-Headers')).toBe(wanted);
  expect(preflight.headers.get('Access-Control-Allow-Methods')).toMatch(/(?=.*PATCH)(?=.*DELETE)/);
  const refusal = await club.fetch(new Request(address, { method: 'DELETE' }));
  expect(refusal.status).toBe(401);
  expect(refusal.headers.get('Access-Control-Allow-Origin')).toBe('*');
  expect(refusal.headers.get('Access-Control-Expose-Headers')).toMatch(
    /set-authorization.*X-Auth-Error/,
  );
});

test('only a club opened for tests lets itself be controlled', async () => {
  const control = (club: DemoClub, path: string, body: unknown) =>
    club.fetch(
      new Request(`http://club.test/demo/${path}`, { method: 'POST', body: JSON.stringify(body) }),
    );
  const closed = openClub();
  expect((await control(closed.club, 'faults', { offline: true })).status).toBe(404);
  expect(closed.club.faults.offline).toBe(false);

  const { club, ask, signIn } = openClub({ hasControls: true });
  const state = { clubIds: [clubIdOf.canopee], restrictedClubIds: [clubIdOf.canopee] };
  const { email, password } = await (await control(club, 'members', state)).json();
  const token = await signIn(email, password);
  const isRestricted = async () =>
    (await ask(`GET client/me/${clubIdOf.canopee}`, { token })).body.isRestrictedAccess;
  expect(await isRestricted()).toBe(true);
  await control(club, 'registration', {
    email,
    clubId: clubIdOf.canopee,
    isRestrictedAccess: false,
  });
  expect(await isRestricted()).toBe(false);

  await control(club, 'faults', { offline: true });
  await expect(ask('GET athlete/me', { token })).rejects.toThrow(TypeError);
  await control(club, 'faults', { offline: false });
  expect((await ask('GET athlete/me', { token })).status).toBe(200);
});

test.each([
  ['https://club.example', 403],
  ['http://localhost.club.example:4000', 403],
  ['null', 403],
  ['http://localhost:8081', 200],
])('a page of %s that asks for a member’s mail gets %i', async (origin, status) => {
  const { club, ask } = openClub({ hasControls: true });
  const email = 'max@club.test';
  await ask('POST passwordRecovery', { body: { athlete: { email } } });
  const answer = await club.fetch(
    new Request('http://club.test/demo/lastMail', {
      method: 'POST',
      headers: { Origin: origin },
      body: JSON.stringify({ email }),
    }),
  );
  expect(answer.status).toBe(status);
});

test('an address is completed from its first letters and comes back in its parts', async () => {
  const { club } = openClub();
  const ask = async (path: string) =>
    (await club.fetch(new Request(`http://club.test/places/${path}`))).json();
  const { predictions } = await ask(
    `autocomplete/json?input=${encodeURIComponent('12 place des éco')}`,
  );
  expect(predictions).toHaveLength(1);
  const { result } = await ask(`details/json?place_id=${predictions[0].place_id}`);
  const parts = result.address_components.map(
    ({ types, long_name }: { types: string[]; long_name: string }) => [types[0], long_name],
  );
  expect(Object.fromEntries(parts)).toEqual({
    street_number: '12',
    route: 'Place des Écoliers',
    postal_code: '69100',
    locality: 'Villeurbanne',
    country: 'France',
  });
  expect((await ask('details/json?place_id=street-999-1')).status).toBe('NOT_FOUND');
});
