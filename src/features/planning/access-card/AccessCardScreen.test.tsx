/*
 * Opens the access card screen in a signed-in app against a demo club, with the scanner and the
 * app settings mocked. The mocked scanner leaves its callback on a shared camera object, through
 * which a test plays a read. Toasts, the requests sent and the current route are then checked.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { doorCodeOf } from '@demo/subjects/access-card/accessCardSubject';
import { refusal, withResponses } from '@test/connectTo';
import { openSignedIn } from '@test/renderSignedIn';
import { act, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { navigationRef } from '@/app/navigation/openRoute';
import { openAppSettings } from '@/platform/appSettings';

/**
 * vi.mock is lifted above the imports. vi.hoisted lifts this object along with it, so that it
 * exists whenever the mock reads it.
 */
const camera = vi.hoisted(() => ({ isAllowed: true, read: (_text: string) => {} }));
vi.mock('@/platform/qrScanner', async () => {
  const { Text } = await import('react-native');
  return {
    requestCameraPermission: async () => camera.isAllowed,
    hasCameraPermission: async () => camera.isAllowed,
    readQRFromFile: undefined,
    QRScanner({ onRead }: { onRead: (text: string) => void }) {
      // Each render stores the newest handler, so a test calls the one the screen uses now.
      camera.read = onRead;
      return <Text>camera</Text>;
    },
  };
});
vi.mock('@/platform/appSettings', () => ({
  canOpenAppSettings: true,
  openAppSettings: vi.fn(async () => {}),
}));

const mainClubId = clubIdOf.quaiNeuf;
const entrance = doorCodeOf(mainClubId, 'entrance');

beforeEach(() => {
  camera.isAllowed = true;
});

test('a burst of reads is one check, and a code that stays in view is checked again', async () => {
  const club = createClub();
  const { sent } = await openSignedIn(['AccessCardScreen'], { club, mainClubId });
  await screen.findByText('camera');
  // Both reads share one act, so no render comes between them and the second meets the same
  // handler as the first.
  act(() => {
    camera.read(entrance);
    camera.read(entrance);
  });
  await screen.findByText('Access granted');
  expect(sent.filter((line) => line === 'POST accessCheck')).toHaveLength(1);

  // A failed check must leave the reader able to ask again: the next text is sent and gets its own
  // answer.
  club.faults.offline = true;
  act(() => camera.read(entrance));
  await screen.findByText('No internet connection');
  club.faults.offline = false;
  act(() => camera.read('a poster'));
  await screen.findByText('Access denied');
});

test('a refused camera leads to the settings, once', async () => {
  camera.isAllowed = false;
  await openSignedIn(['AccessCardScreen'], { mainClubId });
  const button = await screen.findByRole('button', { name: 'Open settings' });
  act(() => button.click());
  act(() => button.click());
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('HomeScreen'));
  expect(openAppSettings).toHaveBeenCalledOnce();
});

test('while the club cannot be read, the member’s own code shows', async () => {
  const demo = createClub();
  // The club list answers 500, so the screen has an error in place of clubs, finds no provider and
  // falls back to the member's card.
  const club = withResponses(demo, { 'GET club/': demo.fetch, 'GET club': () => refusal(500) });
  await openSignedIn(['AccessCardScreen'], { club, mainClubId });
  await screen.findByRole('button', { name: 'Access card' });
});
