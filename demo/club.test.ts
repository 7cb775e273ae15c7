/*
 * Checks, through `fetch` on a fresh club and without a network, that a browser app of another
 * origin gets the CORS headers it needs, on refusals too.
 */
import { expect, test } from 'vitest';
import { openClub } from './openClub.ts';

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
  // Lookaheads, so the order of the methods doesn't matter.
  expect(preflight.headers.get('Access-Control-Allow-Methods')).toMatch(/(?=.*PATCH)(?=.*DELETE)/);
  // No token is sent, hence the 401. Without CORS headers on it, a browser would hide the refusal
  // from the app.
  const refusal = await club.fetch(new Request(address, { method: 'DELETE' }));
  expect(refusal.status).toBe(401);
  expect(refusal.headers.get('Access-Control-Allow-Origin')).toBe('*');
  expect(refusal.headers.get('Access-Control-Expose-Headers')).toMatch(
    /set-authorization.*X-Auth-Error/,
  );
});
