/*
 * Measures how the club selection copes with 2000 clubs and logs the figures: time until the first
 * row shows, frame times and blank spots while scrolling, time to filter, and time to sort by
 * distance. The steps build on each other within one session, so their order matters. Timings are
 * printed, not asserted; the test fails only if an expected text or element does not turn up.
 */
import { act, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { test, afterEach } from 'vitest';
import { cdp, page, userEvent } from 'vitest/browser';
import { useContextSession } from '@/app/session/session';
import { logInUser, logOutUser } from '@/stores/memberSession';
import { createClub } from '../../../demo/club';
import { renderInApp } from '../../../test/renderInApp';
import { ClubSelectionScreen } from './ClubSelectionScreen';
const wait = (ms: number) => new Promise((r) => setTimeout(r, ms));
/**
 * Resolves with the timestamp of the next animation frame, so the difference of two calls is a
 * frame time.
 */
const frame = () => new Promise<number>((r) => requestAnimationFrame(r));
const Entry = () => {
  const { userToken, mainClubId } = useContextSession();
  if (!userToken) return <Text>signed out</Text>;
  return mainClubId ? <Text>{`in ${mainClubId}`}</Text> : <ClubSelectionScreen />;
};
test('2000', async () => {
  const demo = createClub();
  // The padded numbers keep names in numeric order when sorted as text, and the city repeats every
  // three clubs: 0 is Lyon, 1 Évry, 2 Nantes, 3 Lyon again. In the data address, %25 stands for
  // the percent sign that hsl needs.
  const clubs = Array.from({ length: 2000 }, (_, i) => ({ id: `c${i}`, name: `Club ${String(i).padStart(4, '0')} ${['Lyon', 'Évry', 'Nantes'][i % 3]}`, themeColor: 'abcdef', coordinates: [44 + i / 1000, 4.8], appIcon: `data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 10 10"><rect width="10" height="10" fill="hsl(${i},60%25,50%25)"/></svg>` }));
  // Only paths that end in '/club' get the large list; the demo club answers all else, sign-in
  // included.
  const fetch = async (r: Request) => new URL(r.url).pathname.endsWith('/club') ? Response.json(clubs) : demo.fetch(r);
  renderInApp(<Entry />, { club: { fetch } });
  const t0 = performance.now();
  await act(() => logInUser('ines@club.test', 'democlub'));
  await screen.findByText('Club 0000 Lyon');
  console.log('shown after', performance.now() - t0);
  await wait(800);
  let list: Element = screen.getByText('Club 0000 Lyon');
  // Climbs from the row to the first ancestor whose content is at least 5000 pixels taller than
  // itself, which is the scroller.
  while (list.scrollHeight < list.clientHeight + 5000) list = list.parentElement!;
  for (const step of [40, 150, 330, 1500]) {
    // Each step size gets fresh counters and its own starting frame.
    const times: number[] = []; let blanks = 0; let last = await frame();
    for (let i = 0; i < 60; i++) { list.scrollTop += step; const now = await frame(); times.push(now - last); last = now;
      const { top, bottom } = list.getBoundingClientRect();
      // Probes a column 30 pixels from the left edge of the window, every 60 pixels down the list.
      // A point that lies in no button counts as blank, which is how rows not yet drawn show up.
      for (let y = top + 20; y < bottom; y += 60) if (!document.elementFromPoint(30, y)?.closest('[role=button]')) blanks++; }
    times.sort((a, b) => a - b);
    // Of 60 sorted times, index 30 serves as the median, 57 as the 95th percentile and 59 is the
    // largest.
    console.log('step', step, 'median', times[30]!.toFixed(1), 'p95', times[57]!.toFixed(1), 'max', times[59]!.toFixed(1), 'blanks', blanks);
  }
  console.log('scrollTop', list.scrollTop);
  const field = screen.getAllByRole('textbox')[0]!;
  await userEvent.type(field, 'evry');
  // The clock starts after the last key, so typing itself is not counted.
  const t1 = performance.now();
  // Indices 1, 4, 7 up to 1999 are Évry, which makes 667 clubs, and 'evry' has to match them
  // without the accent.
  await screen.findByText('667 results');
  console.log('filtered after', performance.now() - t1, 'top', list.scrollTop);
  await frame(); await frame(); console.log('top', list.scrollTop);
  await wait(300);
  await page.screenshot({ path: 'tmpShots/clubs-perf.png' });
  const c = cdp() as any;
  const info = await c.send('Target.getTargetInfo');
  console.log(JSON.stringify(info));
  // The permission is granted to the browser context that the test page runs in, hence the target
  // query before it.
  await c.send('Browser.grantPermissions', { permissions: ['geolocation'], browserContextId: info.targetInfo.browserContextId });
  // Latitude 45.76 equals the first coordinate of club 1760, which is 44 + 1.76.
  await c.send('Emulation.setGeolocationOverride', { latitude: 45.76, longitude: 4.85, accuracy: 10 });
  const t2 = performance.now();
  await userEvent.click(screen.getByText('Nearby'));
  await screen.findAllByText(/^At /);
  console.log('near after', performance.now() - t2);
  await wait(600);
  await page.screenshot({ path: 'tmpShots/clubs-perf-near.png' });
  await logOutUser();
}, 60000);
