/*
 * Runs inviteFriend against a fake server and mocked contact and message modules, and checks two
 * effects: what is posted to the server and what text goes to sendSMS. The helper invite answers
 * GET requests with the club given by the test and collects the body of the other requests. The
 * cases cover which text wins, the ways in which no number is obtained, and a club that cannot be
 * read. Defaults are set again before each test, so a test changes only what it is about.
 */
import { connectTo, refusal } from '@test/connectTo';
import { beforeEach, expect, test, vi } from 'vitest';
import { setCurrentLocale } from '@/localization/LocalizationProvider';
import { sendSMS } from '@/platform/composers';
import { pickContact, requestContactsPermission } from '@/platform/contacts';
import type { Seance } from '@/stores/seance/seanceApi';
import { inviteFriend } from './inviteFriend';

vi.mock('@/platform/contacts', () => ({
  requestContactsPermission: vi.fn(),
  pickContact: vi.fn(),
}));
vi.mock('@/platform/composers', () => ({ sendSMS: vi.fn() }));

/**
 * Has two addresses and one number: the first address must be the one posted, and the single
 * number is taken without calling choosePhone.
 */
const robin = {
  givenName: 'Robin',
  familyName: 'Hale',
  emails: [{ address: 'robin@home.test' }, { address: 'robin@work.test' }],
  phones: [{ number: '07700 900123' }],
};
const yoga: Seance = {
  id: 7,
  name: 'Yoga',
  starts: '2030-05-16T18:30:00',
  ends: '2030-05-16T19:30:00',
};
const stores = { app: 'iphone-link', play: 'android-link' };

beforeEach(async () => {
  // The expected text holds a day-first date and a 24-hour time, so the locale must be fixed.
  await setCurrentLocale('en-GB');
  // The reset also drops mocked results, so the two defaults below must come after it.
  vi.resetAllMocks();
  vi.mocked(requestContactsPermission).mockResolvedValue(true);
  vi.mocked(pickContact).mockResolvedValue(robin);
});

/** Invites to `seance` at a club whose record comes from `readClub`. Returns what was posted. */
async function invite(seance: Seance, readClub: () => Response) {
  const posted: unknown[] = [];
  connectTo({
    async fetch(request) {
      if (request.method === 'GET') return readClub();
      posted.push(await request.json());
      return new Response(null, { status: 204 });
    },
  });
  // Rejects as when nobody chooses. It matters only for a contact with several numbers, since one
  // number skips the question.
  const choosePhone = () => Promise.reject();
  await inviteFriend({ club: { id: 'harbour' }, seance, displayConfirm: vi.fn(), choosePhone });
  return posted;
}

// The class's text comes first, then the club's. Text of only spaces and line breaks counts as
// absent, and with neither the built text is used, with Android before iPhone.
test.each([
  ['Come to yoga', 'Come to the club', /^Come to yoga$/],
  [' \n', 'Come to the club', /^Come to the club$/],
  [
    null,
    '',
    /^Harbour is .* the Yoga class on 16\/0?5\/2030 at 18:30\..*Android: android-link\s+iPhone: iphone-link$/s,
  ],
])(
  'a class with the text %j, in a club with %j',
  async (inviteMessage, sponsorInviteMessage, text) => {
    const posted = await invite({ ...yoga, inviteMessage }, () =>
      Response.json([{ name: 'Harbour', sponsorInviteMessage, stores }]),
    );
    expect(sendSMS).toHaveBeenCalledExactlyOnceWith('07700 900123', expect.stringMatching(text));
    // Only the listed fields are compared, but the array must hold exactly one invitation.
    expect(posted).toMatchObject([
      { club: { id: 'harbour' }, seance: { id: 7 }, user: { email: 'robin@home.test' } },
    ]);
  },
);

test.each([
  ['a cancelled picker', null],
  ['a contact without a number', { ...robin, phones: [] }],
  ['none chosen among two numbers', { ...robin, phones: [{ number: '1' }, { number: '2' }] }],
])('%s sends nothing', async (_, contact) => {
  vi.mocked(pickContact).mockResolvedValue(contact);
  // An empty list shows that inviteFriend stopped before posting, not just before the message.
  expect(await invite(yoga, () => Response.json([{ name: 'Harbour' }]))).toEqual([]);
  expect(sendSMS).not.toHaveBeenCalled();
});

test('no message is written when the club cannot be read', async () => {
  // One post is still expected, because the invitation is recorded before the club is read.
  expect(await invite(yoga, () => refusal(500))).toHaveLength(1);
  expect(sendSMS).not.toHaveBeenCalled();
});
