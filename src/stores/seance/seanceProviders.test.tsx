/*
 * Renders the hooks of two providers for a signed-in member, to see what they keep and what they
 * drop when the main club changes. A small component publishes the latest value of a hook on one
 * object, which the tests read after each step. Requests answered with `never` stay open, so no
 * answer for the second club can cover up what is left of the first.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { withResponses } from '@test/connectTo';
import { renderSignedIn } from '@test/renderSignedIn';
import { act } from '@testing-library/react';
import { useEffect } from 'react';
import { expect, test } from 'vitest';
import { setMainClubId } from '@/app/session';
import { useContextLiveStream } from './LiveStreamProvider';
import { useContextPlanningFilterSetting } from './PlanningFilterSettingProvider';

const { harbourLane, halleVapeur } = clubIdOf;
const never = () => new Promise<Response>(() => {});

async function renderValue<Value>(
  useValue: () => Value,
  responses: Parameters<typeof withResponses>[1],
) {
  // The object is returned once and filled again later, so callers have to read `current` anew
  // each time.
  const seen = {} as { current: Value };
  const report = (value: Value) => Object.assign(seen, { current: value });
  function Reader() {
    const value = useValue();
    // Without a list of dependencies the effect runs after every render that is committed, so no
    // value is missed.
    useEffect(() => void report(value));
    return null;
  }
  await renderSignedIn(<Reader />, { club: withResponses(createClub(), responses) });
  return seen;
}

test('other clubs clear the other filters, and another main club has none of the former’s', async () => {
  const filters = await renderValue(useContextPlanningFilterSetting, {
    [`GET coach?club=${halleVapeur}`]: never,
  });
  // Looks the setter up at each call, because it closes over the club and the lists of its own
  // render.
  const set: typeof filters.current.setPlanningFilterSettingValue = (...args) =>
    act(() => filters.current.setPlanningFilterSettingValue(...args));
  // Also makes sure that the filters have been read, since coaches are loaded only for clubs found
  // in them.
  await expect
    .poll(() => filters.current.dataLists.coach)
    .toContainEqual({ id: 'megan price', name: 'Megan Price' });

  // The change of clubs in the next step clears this one. The coach survives the last step, which
  // names the same clubs again.
  await set('pastClass', true);
  await set('club', [harbourLane, halleVapeur]);
  await set('coach', ['megan price']);
  await set('club', [harbourLane, halleVapeur]);
  const chosen = { club: [harbourLane, halleVapeur], coach: ['megan price'] };
  expect(filters.current.filterSetting).toEqual(chosen);

  await act(() => setMainClubId(halleVapeur));
  await expect.poll(() => filters.current.filterSetting).toEqual({ club: [halleVapeur] });
  expect(filters.current.dataLists.coach).toEqual([]);
  await act(() => setMainClubId(harbourLane));
  await expect.poll(() => filters.current.filterSetting).toEqual(chosen);
});

test('the live class and its stream go with the club that had them', async () => {
  // So wide a span that the class is under way whenever the test runs.
  const dates = { starts: '2000-01-01T00:00:00', ends: '2999-01-01T00:00:00' };
  const live = await renderValue(useContextLiveStream, {
    [`GET live?clubs=${harbourLane}`]: () => Response.json([{ id: 'yoga', ...dates, dates }]),
    [`GET live?clubs=${halleVapeur}`]: never,
    [`GET liveLink/${halleVapeur}`]: never,
  });
  act(() => live.current.setIsActive(true));
  await expect
    .poll(() => live.current)
    .toMatchObject({ liveOngoing: true, liveServerPlaylistUrl: expect.stringContaining('.m3u8') });
  // Checked at once and without polling: the reset happens while rendering and must not wait for
  // an answer.
  await act(() => setMainClubId(halleVapeur));
  expect(live.current).toMatchObject({
    liveOngoing: false,
    liveSeance: null,
    liveServerPlaylistUrl: null,
  });
});
