/*
 * Drives the club's page in a browser, from the signed-in app down to the addresses it hands to
 * the device. The two platform modules that open addresses are replaced by ones that write to a
 * shared list, which the tests then compare. Each test describes its club by the fields it needs,
 * and the partners come from the demo data.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { withResponses } from '@test/connectTo';
import { inFront, openSignedIn } from '@test/renderSignedIn';
import { screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import type { Club } from '@/stores/club/clubApi';

/** Every address that the app has handed to the device. */
const opened = vi.hoisted((): string[] => []);
// Vitest moves these mocks above the imports, so the list they use has to be hoisted as well.
vi.mock('@/platform/links', () => ({
  takeLaunchLink: async () => null,
  followLinks: () => ({ remove() {} }),
  // push returns the new length, which is at least 1, so this reports success each time.
  openLink: async (url: string) => opened.push(url) > 0,
}));
vi.mock('@/platform/inAppBrowser', () => ({
  openInAppBrowser: async (url: string) => void opened.push(url),
}));

const press = async (name: string | RegExp, role = 'button') =>
  userEvent.click(await screen.findByRole(role, { name }));

async function openClubPage(fields: Partial<Club>) {
  // Emptied in place, because the mocks hold on to this same array.
  opened.length = 0;
  const demo = createClub();
  // The club has no more than an id, a name and the given fields, so whatever a test omits is
  // missing on the page.
  const club = withResponses(demo, {
    'GET club/': demo.fetch,
    'GET club': () => Response.json([{ id: clubIdOf.harbourLane, name: 'Harbour', ...fields }]),
  });
  await openSignedIn(['ClubDetailScreen'], { club });
  // This title appears only once the club has loaded, as the page shows just the load state before
  // that.
  await screen.findByText('Opening Hours');
}

test('each button reaches the club in its own way', async () => {
  await openClubPage({
    phone: '0117 496 0106',
    contactEmail: 'crew@club.example',
    address: '6 Rope & Sail Lane',
    instagramPage: 'harbour.lane',
    externalLinks: [
      { id: '1', title: 'Swims', link: 'https://club.example/§athleteLastname§' },
      { id: '2', title: '', link: 'https://club.example/' },
    ],
  });
  await press('Instagram', 'link');
  for (const name of ['Call', 'Message', 'Route', 'Swims', 'Link']) await press(name);
  // The order is that of the presses. The & in the address must be encoded or it would end the
  // query value, the placeholder becomes the member's last name, and the link without a title is
  // found as 'Link'.
  expect(opened).toEqual([
    'https://www.instagram.com/harbour.lane',
    'tel:01174960106',
    'mailto:crew@club.example',
    expect.stringMatching(/=6%20Rope%20%26%20Sail%20Lane$/),
    'https://club.example/Marchand',
    'https://club.example/',
  ]);
});

test('what a club has not filled in is left out, or said to be missing', async () => {
  // The hours start on Monday, so positions 1 and 3 are Tuesday and Thursday, and the blank days
  // get no row.
  await openClubPage({ openingHours: ['', '9 - 21', '', '9 - 17'] });
  const days = screen
    .getAllByText(/^[A-Z][a-z]+day$/, inFront)
    .map((day) => day.parentElement?.textContent);
  expect(days).toEqual(['Tuesday9 - 21', 'Thursday9 - 17']);
  await userEvent.click(screen.getByText('Coaches'));
  // The club has no coach hours at all, which gives the message instead of an empty tab.
  await screen.findByText('Missing information');
  expect(screen.queryByText(/^(Call|Message|Website|USEFUL LINKS)$/, inFront)).toBeNull();
});

test('the page shows three partners, and leads to all and to their contacts', async () => {
  await openClubPage({});
  await screen.findByRole('button', { name: /^Aplomb Physiotherapy/ });
  // Missing here and found after the next press, this partner shows that the page cuts the list
  // short.
  expect(screen.queryByText('Freewheel Cycles')).toBeNull();
  await press('See all partners');
  await screen.findByText('Freewheel Cycles');
  await press(/^Aplomb Physiotherapy/);
  await press('Phone');
  await waitFor(() => expect(opened).toEqual(['tel:0117 496 0202']));
  expect(screen.queryByRole('button', { name: 'Website' })).toBeNull();
});
