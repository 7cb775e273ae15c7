/*
 * Asks a freshly opened demo club for cards and checks the answer for each kind of door, then the
 * refusals for a member without a usable number and for a phone that somebody else registered.
 */
import { expect, test } from 'vitest';
import { clubIdOf } from '../../data/clubs.ts';
import { openClub } from '../../openClub.ts';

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
  // Max owns this installation, so lea is refused at the very club that gave her a card above.
  const { installationId } = (await ask('POST device', { token: max, body: device })).body;
  const elsewhere = await card(lea, clubIdOf.halleVapeur, `&installationId=${installationId}`);
  expect(elsewhere.body).toMatchObject({ resource: { type: 'InstallationId' } });
});
