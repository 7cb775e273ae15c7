/*
 * Checks the demo controls: they answer only in a club opened for them, they change what the
 * ordinary API then returns, and foreign web pages are kept away from the mail.
 */
import { expect, test } from 'vitest';
import type { DemoClub } from '../../club.ts';
import { clubIdOf } from '../../data/clubs.ts';
import { openClub } from '../../openClub.ts';

test('only a club opened for tests lets itself be controlled', async () => {
  const control = (club: DemoClub, path: string, body: unknown) =>
    club.fetch(
      new Request(`http://club.test/demo/${path}`, { method: 'POST', body: JSON.stringify(body) }),
    );
  const closed = openClub();
  expect((await control(closed.club, 'faults', { offline: true })).status).toBe(404);
  // The refused request must not have touched the faults either.
  expect(closed.club.faults.offline).toBe(false);

  const { club, ask, signIn } = openClub({ hasControls: true });
  const state = { clubIds: [clubIdOf.canopee], restrictedClubIds: [clubIdOf.canopee] };
  // The state names no email, so the server makes one up and returns it with the password.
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
  // ask fails the way fetch does without a network, with a TypeError instead of an answer.
  await expect(ask('GET athlete/me', { token })).rejects.toThrow(TypeError);
  // Controls have to stay reachable while the club is offline, or this request could not bring it
  // back.
  await control(club, 'faults', { offline: false });
  expect((await ask('GET athlete/me', { token })).status).toBe(200);
});

// The second origin merely begins with localhost, which catches a pattern without an end; the
// third is the text null that browsers send for pages without an origin of their own.
test.each([
  ['https://club.example', 403],
  ['http://localhost.club.example:4000', 403],
  ['null', 403],
  ['http://localhost:8081', 200],
])('a page of %s that asks for a member’s mail gets %i', async (origin, status) => {
  const { club, ask } = openClub({ hasControls: true });
  const email = 'max@club.test';
  // Makes sure there is a mail to read; without one, the allowed page would get 404 instead of
  // 200.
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
