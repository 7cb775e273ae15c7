/*
 * Follows the access identifier from its download through storage to the code shown at the door.
 * Requests end in a stubbed `fetch` that notes in `asked` what was requested, while records can
 * also be written straight to storage to test reading alone. The clock stands still, which makes
 * signed codes predictable.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { initStorageManager } from '@/app/StorageManager';
import { crashTrail } from '@/platform/crashTrail';
import {
  forgetResamaniaIdentificator,
  getResamaniaIdentificator,
  getResamaniaQRCode,
  setupResamaniaIdentificator,
} from './accessIdentifier';

const storage = initStorageManager();
const asked: string[] = [];

function answerWith(answer: () => Response | Promise<Response>): void {
  vi.stubGlobal('fetch', async (address: string) => {
    // The greedy pattern cuts everything up to the last slash, leaving for example
    // `accessCardTokenGet?clubId=halle`.
    asked.push(address.replace(/.*\//, ''));
    return answer();
  });
}

/**
 * Split at its slashes, the path yields an empty first part, so the id `65f0` is the fourth.
 */
const member = { '@id': '/doors/members/65f0', number: 10001, barcodeRecommendedSize: 0.6 };

beforeEach(() => {
  asked.length = 0;
  crashTrail.clear();
  // One millisecond short of the next second: the code must round down to 1704067200, not up.
  vi.useFakeTimers({ now: new Date('2024-01-01T00:00:00.999Z') });
});
afterEach(() => vi.useRealTimers());

// The first `sg` is the start of an HMAC over `QR1+1704067200+65f0`, keyed with `10001`; without a
// number it stays empty. The last record also has a path that could be signed, which shows that
// the provider decides first. `toEqual` ignores properties that are undefined, such as a missing
// size.
test.each([
  [
    'signed',
    member,
    {
      qrcodeValue: '{"id":"65f0","sg":"5120b8","t":1704067200,"v":"QR1"}',
      barcodeRecommendedSize: 0.6,
    },
  ],
  [
    'signed without a number',
    { '@id': '/doors/members/65f0' },
    { qrcodeValue: '{"id":"65f0","sg":"","t":1704067200,"v":"QR1"}' },
  ],
  [
    'deciplus',
    { provider: 'deciplus', qrcodeValue: '10001-7', noCache: true, TTL: 60_000, value: 'x' },
    { qrcodeValue: '10001-7', noCache: true, TTL: 60_000 },
  ],
  ['sportigo', { provider: 'sportigo', value: 'SP10001', ...member }, { qrcodeValue: 'SP10001' }],
])('the door reads the code of a member: %s', async (_, record, expected) => {
  await storage.setResamaniaIdentificator(JSON.stringify(record));
  expect(await getResamaniaQRCode()).toEqual(expected);
});

test('without a usable identifier there is no code, and only a broken one is reported', async () => {
  expect(await getResamaniaQRCode()).toBeNull();
  await storage.setResamaniaIdentificator('{"@id":');
  expect(await getResamaniaQRCode()).toBeNull();
  // Text that is not JSON already counts as no identifier when it is read, so nothing reaches the
  // reporter. The record below parses, but signing throws because it has no path.
  expect(crashTrail.errors).toEqual([]);
  vi.spyOn(console, 'warn').mockReturnValue();
  await storage.setResamaniaIdentificator('{"number":10001}');
  expect(await getResamaniaQRCode()).toBeNull();
  expect(crashTrail.errors).toEqual([expect.objectContaining({ origin: 'getResamaniaQRCode' })]);
});

test('a refusal keeps the stored identifier, an empty answer deletes it', async () => {
  answerWith(() => Response.json(member));
  expect(await setupResamaniaIdentificator('halle', null)).toEqual(member);
  // The rejection leaves the function before it writes to storage, hence the card from the first
  // answer survives.
  answerWith(() => Response.json({ resource: { type: 'BadIdentificator' } }, { status: 404 }));
  await expect(setupResamaniaIdentificator('halle', 'phone-1')).rejects.toMatchObject({
    resource: { type: 'BadIdentificator' },
  });
  expect(await getResamaniaIdentificator()).toEqual(member);
  answerWith(() => new Response(null, { status: 204 }));
  expect(await setupResamaniaIdentificator('halle', 'phone-1')).toBeNull();
  expect(await getResamaniaIdentificator()).toBeNull();
  expect(asked).toEqual([
    'accessCardTokenGet?clubId=halle',
    'accessCardTokenGet?clubId=halle&installationId=phone-1',
    'accessCardTokenGet?clubId=halle&installationId=phone-1',
  ]);
});

test('an identifier that arrives after the sign-out is not kept', async () => {
  // Holds the resolver of the open request, so the test decides when the response arrives.
  let answer = (_: Response) => {};
  answerWith(() => new Promise<Response>((resolve) => (answer = resolve)));
  const fetching = setupResamaniaIdentificator('halle');
  // Must come before the answer: the sign-out raises the counter that the waiting call compares
  // once its response is in.
  await forgetResamaniaIdentificator();
  answer(Response.json(member));
  await fetching;
  expect(await getResamaniaIdentificator()).toBeNull();
});

// In turn: no code at all, a number instead of text, a null that the default for undefined does
// not replace, and a path that is not text.
test.each([
  { provider: 'deciplus', noCache: true },
  { provider: 'sportigo', value: 10001 },
  { provider: 'sportigo', value: null },
  { '@id': 7 },
])('%j gives no code and does not replace the stored card', async (record) => {
  await storage.setResamaniaIdentificator(JSON.stringify(member));
  answerWith(() => Response.json(record));
  expect(await setupResamaniaIdentificator('halle')).toBeNull();
  expect(await getResamaniaIdentificator()).toEqual(member);

  // Written directly, the record bypasses the check made on download, so the reader has to turn it
  // down by itself.
  vi.spyOn(console, 'warn').mockReturnValue();
  await storage.setResamaniaIdentificator(JSON.stringify(record));
  expect(await getResamaniaQRCode()).toBeNull();
});
