/*
 * Feeds codes to the scanner screen through a mocked camera and checks which exercise lookups are
 * sent and which screen or message follows.
 */
import { createClub } from '@demo/club';
import { refusal, withResponses } from '@test/connectTo';
import { openSignedIn } from '@test/renderSignedIn';
import { act, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { navigationRef } from '@/app/navigation/openRoute';
import { getCurrentTranslations } from '@/localization/LocalizationProvider';

/**
 * `vi.mock` is lifted above the imports, so the object its factory uses must be hoisted too. Each
 * render of the scanner stores its current callback here.
 */
const camera = vi.hoisted(() => ({ read: (_code: string) => {} }));
vi.mock('@/platform/qrScanner', () => ({
  hasCameraPermission: async () => true,
  requestCameraPermission: async () => true,
  readQRFromFile: undefined,
  QRScanner: ({ onRead }: { onRead: (code: string) => void }) => {
    camera.read = onRead;
    return <div data-testid="camera" />;
  },
}));

/**
 * The codes of one call arrive in the same `act`, as when a camera reports several times before
 * the screen reacts.
 */
async function scan(...codes: string[]) {
  await screen.findByTestId('camera');
  await act(async () => {
    for (const code of codes) camera.read(code);
  });
}

/**
 * Requests that do not look up an exercise by number yield an empty list and drop out.
 */
const numbersIn = (sent: string[]) =>
  sent.flatMap((request) => /^GET exercise\?.*exerciseId=(\d+)/.exec(request)?.[1] ?? []);

// Code 0 is refused without a request. Of 1, 1 and 4 only the first is looked up, so the final 4
// comes from the scan after going back.
test('a code is looked up once, and the scanner reads again after a refusal and on return', async () => {
  const { sent } = await openSignedIn(['QrCodeScanScreen']);
  await scan('0');
  await screen.findByText('Invalid QRCode');
  await scan('999');
  await screen.findByText('No exercise found in your club for this QRCode');
  await scan('1', '1', '4');
  await screen.findByRole('heading', { name: 'Back squat' });

  await act(async () => navigationRef.goBack());
  await scan('4');
  await screen.findByRole('heading', { name: 'Leg press' });
  expect(numbersIn(sent)).toEqual(['999', '1', '4']);
});

test('a failed search is announced as a failure, and unlocks the scanner', async () => {
  const club = withResponses(createClub(), { 'GET exercise?': () => refusal(500) });
  const { sent } = await openSignedIn(['QrCodeScanScreen'], { club });
  await scan('1');
  await screen.findByText(getCurrentTranslations().BookingApi.errorMessage);
  // The scanner may unlock slightly after the message shows, so the code is read repeatedly until
  // its request goes out.
  await waitFor(() => {
    camera.read('4');
    expect(numbersIn(sent)).toContain('4');
  });
  expect(screen.queryByText(/No exercise found/)).toBeNull();
});
