/*
 * Runs the club routes through a whole demo club: finding, joining and leaving clubs, and
 * silencing one phone. Each test opens its own club, and its steps build on each other, so their
 * order matters.
 */
import { expect, test } from 'vitest';
import { clubIdOf } from '../../data/clubs.ts';
import { openClub } from '../../openClub.ts';

test('clubs are found by their code, joined, joined as a network, and left', async () => {
  const { ask, signIn } = openClub();
  const token = await signIn('ines@club.test');
  const clubIds = async () =>
    (await ask('GET athlete/me', { token })).body.clubs.map(({ id }: { id: string }) => id);
  expect((await ask('GET club?joinCode=NOBODY', { token })).body).toEqual([]);
  const [found] = (await ask('GET club?joinCode=VAPEUR', { token })).body;
  expect(found.appIcon).toBe(`http://club.test/pictures/club-icon/${found.id}.svg`);

  // Hands back the body alone, so a refusal is recognised by the statusCode inside it.
  const join = async (clubId: string) =>
    (await ask('POST client', { token, body: { clubId } })).body;
  // No club has been joined yet, so there is no network to complete.
  expect((await ask('POST client/bundle', { token })).status).toBe(422);
  expect(await join(clubIdOf.canopee)).toMatchObject({ statusCode: 412 });
  const client = await join(found.id);
  expect(await join(found.id)).toEqual(client);
  expect((await ask(`GET client/me/${found.id}`, { token })).body).toEqual(client);
  // The bundle answers with just the clubs it added; run again, it finds none missing and still
  // succeeds.
  expect((await ask('POST client/bundle', { token })).body).toMatchObject([{ id: clubIdOf.preau }]);
  expect((await ask('POST client/bundle', { token })).body).toEqual([]);
  expect(await clubIds()).toEqual([clubIdOf.halleVapeur, clubIdOf.preau]);

  expect((await ask(`DELETE client?clubId=${found.id}`, { token })).status).toBe(204);
  expect(await clubIds()).toEqual([clubIdOf.preau]);
  expect((await ask(`GET client/me/${found.id}`, { token })).status).toBe(404);
});

test('push messages are switched off on one phone only, which nobody else can do', async () => {
  const { ask, signIn } = openClub();
  // A null installationId leaves the id to the server; passing an id registers that same
  // installation for whoever signs in.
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
  // The installation belongs to someone else, which the route answers as if it did not exist.
  expect((await silence(await signIn('max@club.test'))).status).toBe(404);
  expect((await silence(phone.token)).status).toBe(204);
  // Reads the first club in the list, so the silenced club has to come first there.
  const isSilent = async ({ token }: typeof phone) =>
    (await ask('GET athlete/me', { token })).body.clubs[0].notificationDisabled;
  expect([await isSilent(phone), await isSilent(tablet)]).toEqual([true, false]);

  // The phone changes hands under the same id, and the earlier silence must not carry over to its
  // new owner.
  const passedOn = await register('max@club.test', phone.id);
  expect([passedOn.id, await isSilent(passedOn)]).toEqual([phone.id, false]);
});
