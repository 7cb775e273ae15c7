/*
 * Runs the menu's support mail and update check in a browser with the platform modules mocked. The
 * first test renders the whole menu and reads the mail handed to sendEmail, once for each answer
 * about the permission. The second renders the lower section alone and walks one button through
 * failure, no update and a confirmed update.
 */
import { clubIdOf } from '@demo/data/clubs';
import { expectToast } from '@test/expectToast';
import { renderSignedIn } from '@test/renderSignedIn';
import { screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { getSession } from '@/app/session';
import { installUpdate, isUpdateAvailable } from '@/platform/appUpdates';
import { sendEmail } from '@/platform/composers';
import { pushNotifications } from '@/platform/pushNotifications';
import { MenuAbout } from './MenuAbout';
import { MenuScreen } from './MenuScreen';

// Each factory replaces its whole module, so importers find no exports but the ones listed here.
vi.mock('@/platform/appUpdates', () => ({ isUpdateAvailable: vi.fn(), installUpdate: vi.fn() }));
vi.mock('@/platform/composers', () => ({
  sendEmail: vi.fn(),
  sendSMS: vi.fn(),
  callPhoneNumber: vi.fn(),
  openMaps: vi.fn(),
}));

test.each([
  [true, 'Autorisé'],
  [false, 'Non autorisé'],
])(
  'the support mail tells what the system allows (%s), also without a token',
  async (isPermitted, text) => {
    // The mock is shared by both rows of the table. Without the clearing, the second row could
    // read the mail of the first.
    vi.mocked(sendEmail).mockClear();
    vi.spyOn(pushNotifications, 'getToken').mockRejectedValue(new Error('No push service'));
    vi.spyOn(pushNotifications, 'isPermitted').mockResolvedValue(isPermitted);
    await renderSignedIn(<MenuScreen />);
    // The account id in the mail comes from the same athlete as this name, so the click waits
    // until it has loaded.
    await screen.findByText('Léa Marchand');
    await userEvent.click(screen.getByText('App improvement suggestions'));

    // The mail is written after several asynchronous reads; lastCall stays undefined until then,
    // and waitUntil returns the first truthy value.
    const [{ subject, body }] = await vi.waitUntil(() => vi.mocked(sendEmail).mock.lastCall);
    expect(subject).toMatch(/^App suggestion android /);
    expect(body).toMatch(/^\n\n\n---\nApplication : /);
    expect(body).toContain(
      `Identifiant du compte : ${getSession().athleteId}\nIdentifiant du club courant : ${clubIdOf.harbourLane}\nNotification token : pas de token apns\nAutorisation de notification : ${text}\n`,
    );
  },
);

test('an update is installed after a confirmation, and a failed check does not say that there is none', async () => {
  // The three searches below use these answers in order: a rejection, then false, then true from
  // there on.
  vi.mocked(isUpdateAvailable)
    .mockRejectedValueOnce(new Error('Offline'))
    .mockResolvedValueOnce(false)
    .mockResolvedValue(true);
  await renderSignedIn(<MenuAbout />);
  const search = () => userEvent.click(screen.getByText('Search for a fix'));
  await search();
  await expectToast('An error has occurred');
  await search();
  await expectToast('There is no update available');

  await search();
  await screen.findAllByText('Minor update');
  // Finding an update must not install it; only the confirmation may.
  expect(installUpdate).not.toHaveBeenCalled();
  await userEvent.click(screen.getByText('Confirm'));
  await vi.waitFor(() => expect(installUpdate).toHaveBeenCalled());
});
