/*
 * Tests the address picker in a browser against the demo club's service. Requests pass through
 * `places`, which records their URLs in `asked` and lets `answer` reply; a test can replace
 * `answer` to simulate failures. These and the `addressSelected` mock are shared, hence the reset
 * before each test.
 */
import { createClub } from '@demo/club';
import { renderInApp } from '@test/renderInApp';
import { screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { PVLAddressPicker } from './PVLAddressPicker';

const club = createClub();
const asked: URL[] = [];
let answer = club.fetch;
const places = {
  // Reads `answer` at the time of the request, so a replacement takes effect without a new
  // `places`.
  fetch: (request: Request) => {
    asked.push(new URL(request.url));
    return answer(request);
  },
};
const addressSelected = vi.fn();

beforeEach(() => {
  // Emptied in place, because `places` keeps writing to this same array.
  asked.length = 0;
  answer = club.fetch;
  addressSelected.mockClear();
});

async function typeAddress(text: string) {
  renderInApp(<PVLAddressPicker placeholder="Address" addressSelected={addressSelected} />, {
    club: places,
  });
  await userEvent.type(await screen.findByLabelText('Address'), text);
}

test('a chosen address is handed over with its details, once', async () => {
  await typeAddress('12 rue des marr');
  await userEvent.click(await screen.findByText('12 Rue des Marronniers, 75012 Paris, France'));
  await expect.poll(() => addressSelected.mock.calls.length).toBe(1);

  const [{ address_components }] = addressSelected.mock.calls[0] ?? [];
  expect(address_components).toContainEqual(
    expect.objectContaining({ long_name: '75012', types: ['postal_code'] }),
  );
  expect(screen.queryByRole('button')).toBeNull();
  // Comparing sets proves that there were requests and that each one asked for French.
  expect(new Set(asked.map((url) => url.searchParams.get('language')))).toEqual(new Set(['fr']));
});

test('two letters ask for nothing, more of them bring suggestions', async () => {
  await typeAddress('ru');
  // Longer than the picker's typing pause of 250 ms, so a request would have shown up by now.
  await new Promise((resolve) => setTimeout(resolve, 400));
  expect(asked).toEqual([]);
  await userEvent.keyboard('e des');
  await screen.findAllByRole('button');
  await expect.poll(() => asked.at(-1)?.searchParams.get('input')).toBe('rue des');

  // Five deletions turn "rue des" back into "ru", below the minimum of three letters.
  await userEvent.keyboard('{Backspace>5/}');
  await expect.poll(() => screen.queryAllByRole('button')).toEqual([]);
});

test.each<[string, () => Promise<Response>, unknown[][]]>([
  ['a service that is down brings nothing', async () => new Response('', { status: 503 }), []],
  ['a place without details is told as such', async () => Response.json({ status: 'X' }), [[null]]],
])('%s', async (_, details, calls) => {
  // Only the details fail; suggestions still come from the demo club.
  answer = (request) => (request.url.includes('details') ? details() : club.fetch(request));
  await typeAddress('lilas');
  await userEvent.click(await screen.findByRole('button'));
  await expect.poll(() => asked.some((url) => url.pathname.includes('details'))).toBe(true);
  // An expected empty list would match at once, so a wrong call gets time to arrive first.
  await new Promise((resolve) => setTimeout(resolve, 50));
  await expect.poll(() => addressSelected.mock.calls).toEqual(calls);
});
