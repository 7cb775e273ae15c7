/*
 * Tests how `keepAccessible` treats granted, refused and unanswered access checks, using a stubbed
 * connection.
 */
import { connectTo, refusal } from '@test/connectTo';
import { expect, test } from 'vitest';
import { isTemporaryFailure } from '@/app/http/QueryManager';
import { builtInLibraries, keepAccessible } from './videoLibraryApi';

const offline = () => Promise.reject(new TypeError('Failed to fetch'));
const refused = async () => refusal(403);

async function check(granted: string[], respondToOthers: () => Promise<Response>) {
  connectTo({
    fetch: async ({ url }) =>
      granted.some((name) => url.endsWith(name)) ? Response.json({}) : respondToOthers(),
  });
  // The first element of the pair is the promise; the second controls the request.
  const rows = await keepAccessible('club', builtInLibraries)[0];
  return rows.map(({ name }) => name);
}

test('a library whose check fails is left out, and the others keep their order', async () => {
  // Granted in reverse, yet returned in the table's order.
  expect(await check(['waf', 'vimeo'], refused)).toEqual(['vimeo', 'waf']);
  // One granted library is enough for the temporary failures of the others not to reject.
  expect(await check(['live'], offline)).toEqual(['live']);
  expect(await check([], refused)).toEqual([]);
});

test.each([offline, async () => refusal(500)])(
  'a failure that passes is not taken for a club without videos: %s',
  async (respond) => {
    // With nothing granted, the temporary error itself must come through.
    await expect(check([], respond)).rejects.toSatisfy(isTemporaryFailure);
  },
);
