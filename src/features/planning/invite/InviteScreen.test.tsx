/*
 * Runs the invitation from the button press to the text message, against a demo club with some
 * answers replaced. Contacts and the message composer are mocked, while the requests pass through
 * the demo, so the tests can check both what the club receives and what the phone is asked to
 * send.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { refusal, withResponses } from '@test/connectTo';
import { expectToast } from '@test/expectToast';
import { press } from '@test/press';
import { renderSignedIn } from '@test/renderSignedIn';
import { screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { sendSMS } from '@/platform/composers';
import { pickContact, requestContactsPermission } from '@/platform/contacts';
import { InviteScreen } from './InviteScreen';

vi.mock('@/platform/contacts', () => ({
  requestContactsPermission: vi.fn(),
  pickContact: vi.fn(),
}));
// Only sendSMS is replaced; the module's other exports stay real.
vi.mock('@/platform/composers', async (original) => ({
  ...(await original<object>()),
  sendSMS: vi.fn(),
}));

const robin = { givenName: 'Robin', familyName: null, emails: [] };

// The reset also removes prepared answers, so the granted permission has to be set after it.
beforeEach(() => {
  vi.resetAllMocks();
  vi.mocked(requestContactsPermission).mockResolvedValue(true);
});

test('the chosen number gets the invitation, with each phone’s own store', async () => {
  // Two numbers force a choice, which the press on 222 below makes.
  vi.mocked(pickContact).mockResolvedValue({
    ...robin,
    phones: [{ number: '111' }, { number: '222' }],
  });
  const demo = createClub();
  const invitations: unknown[] = [];
  const stores = { app: 'https://apple.example/?id=1&l=en', play: 'https://play.example/?id=2' };
  const club = withResponses(demo, {
    [`GET club/${clubIdOf.harbourLane}`]: () =>
      Response.json([{ name: 'Harbour', sponsorInviteMessage: ' ', stores }]),
    'POST invitation': async (request) => {
      // A request body can be read once. Reading a clone leaves the original for the demo, which
      // still has to answer.
      invitations.push(await request.clone().json());
      return demo.fetch(request);
    },
  });
  await renderSignedIn(<InviteScreen />, { club, navigation: true });
  await screen.findByText('When they join, your next month is on us');
  await press('Invite');
  await press('222');

  // Each store address has to follow its own platform, with a blank line between the two.
  const links = `Android: ${stores.play}\n\niPhone: ${stores.app}`;
  await waitFor(() => expect(sendSMS).toHaveBeenCalledWith('222', expect.stringContaining(links)));
  // The comparison covers the whole list, so it also proves that a single invitation was sent.
  // Details the contact lacks arrive as null.
  expect(invitations).toEqual([
    {
      club: { id: clubIdOf.harbourLane },
      user: {
        phone: '222',
        firstname: 'Robin',
        lastname: null,
        email: null,
        gender: null,
        birthdate: null,
      },
    },
  ]);
});

test('no message is written for a refused invitation, or without the contacts', async () => {
  vi.mocked(pickContact).mockResolvedValue({ ...robin, phones: [{ number: '111' }] });
  // The first press is allowed and fails at the club; the second is refused the contacts.
  vi.mocked(requestContactsPermission).mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  const club = withResponses(createClub(), { 'POST invitation': () => refusal(500) });
  const { sent } = await renderSignedIn(<InviteScreen />, { club, navigation: true });
  await press('Invite');
  await expectToast('An error has occurred');
  expect(sent).toContain('POST invitation');
  await press('Invite');
  await screen.findByText(/^Unable to access contacts/);
  // One call for two presses shows that the second stopped before the contact picker opened.
  expect(pickContact).toHaveBeenCalledOnce();
  expect(sendSMS).not.toHaveBeenCalled();
});
