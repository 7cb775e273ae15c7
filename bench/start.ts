// The first screen and the home, next to an empty screen of the same toolkit.
import { join } from 'node:path';
import type { Browser } from '@playwright/test';
import { startServer } from '../demo/server.ts';
import { storeSession } from '../e2e/storeSession.ts';
import { exportWeb } from '../scripts/buildWeb.ts';
import { root } from '../scripts/run.ts';
import { type Figure, median, repeat } from './Figure.ts';
import { newPhone, type Stage, waitForRest } from './Stage.ts';

const firstScreenRounds = 21;
const homeRounds = 5;

/** Texts that appear together. `isUncovered` waits until the start's splash has gone from them. */
type Sight = { texts: string[]; isUncovered?: boolean };

/** The richest home's header and tiles, its widgets, and the tabs behind it but for the member area. */
const tiles = ['Hello Léa!', 'Access the schedule'];
const widgets = ['The sauna is back', 'Towards your first pull-up', 'Second Wind Running'];
const tabs = ['Start an empty session', 'Book a slot', 'Change Club'];
const home: Sight[] = [
  { texts: tiles },
  { texts: tiles, isUncovered: true },
  { texts: [...tiles, ...widgets], isUncovered: true },
  { texts: [...tiles, ...tabs], isUncovered: true },
];

/** An address, what the device holds, and what is timed there. */
type Visit = { address: string; stored?: [string, string][]; awaited: Sight[] };
type Shown = { time: number; scriptBytes: number };
type Watched = { shown: Promise<Shown[]> };

/** Runs in the page, ahead of its scripts: notes the first frame that is laid out with each sight. */
function watchFor(awaited: Sight[]): void {
  const watch = ({ texts, isUncovered }: Sight) =>
    new Promise<Shown>((resolve) => {
      const observer = new MutationObserver(() => {
        const content = document.getElementById('root')?.textContent ?? '';
        if (isUncovered && document.querySelector('[data-testid="splash"]')) return;
        if (!texts.every((text) => content.includes(text))) return;
        observer.disconnect();
        const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
        const scriptBytes = files
          .filter(({ name }) => name.endsWith('.js'))
          .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
        requestAnimationFrame(() => {
          document.body.getBoundingClientRect();
          resolve({ time: performance.now(), scriptBytes });
        });
      });
      observer.observe(document, { childList: true, subtree: true, characterData: true });
    });
  (window as unknown as Watched).shown = Promise.all(awaited.map(watch));
}

async function open(browser: Browser, visit: Visit, isReloaded = false): Promise<Shown[]> {
  const page = await newPhone(browser, visit.stored);
  await page.addInitScript(watchFor, visit.awaited);
  const load = async () => {
    await page.goto(visit.address, { waitUntil: 'commit' });
    const shown = await page.waitForFunction(() => (window as unknown as Watched).shown);
    return shown.jsonValue();
  };
  const first = await load();
  const shown = isReloaded ? await waitForRest(page).then(load) : first;
  await page.close();
  return shown;
}

const timeOf = (runs: Shown[]) => Math.round(median(runs.map(({ time }) => time)));

export async function measureStart({ browser, address, club }: Stage): Promise<Figure[]> {
  const webRoot = join(root, 'dist/empty');
  if (!(await exportWeb(join(root, 'bench/empty'), webRoot)))
    throw new Error('The empty screen was not built.');
  const emptyServer = await startServer({ port: 0, webRoot });
  const emptyScreen = { address: emptyServer.address, awaited: [{ texts: ['Ready'] }] };
  const stored = await storeSession(club, 'lea@club.test', 'harbourLane');

  const firstScreens = await repeat(firstScreenRounds, async () => ({
    empty: await open(browser, emptyScreen),
    app: await open(browser, { address, awaited: [{ texts: ['Sign In'] }] }),
  }));
  const reloads = await repeat(homeRounds, async () => ({
    empty: await open(browser, emptyScreen, true),
    app: await open(browser, { address, stored, awaited: home }, true),
  }));
  await emptyServer.close();

  const empty = timeOf(firstScreens.map((run) => run.empty[0]));
  const signIn = timeOf(firstScreens.map((run) => run.app[0]));
  const scriptBytes = Math.max(...firstScreens.map((run) => run.app[0].scriptBytes));
  const emptyReloaded = timeOf(reloads.map((run) => run.empty[0]));
  const [standing, uncovered, filled, mounted] = home.map((_, sight) =>
    timeOf(reloads.map((run) => run.app[sight])),
  );
  return [
    {
      name: 'first screen, nothing cached',
      value: signIn / empty,
      limit: 1.4,
      unit: 'times',
      detail: `${signIn} ms; the empty screen ${empty} ms`,
    },
    { name: 'scripts before the first screen', value: scriptBytes / 1e6, limit: 1.6, unit: 'MB' },
    {
      name: 'richest home after a reload: greeting and tiles',
      value: standing / empty,
      limit: 2.2,
      unit: 'times',
      detail: `${standing} ms, without the splash at ${uncovered} ms; the empty screen ${empty} ms, reloaded ${emptyReloaded} ms`,
    },
    {
      name: 'richest home after a reload: all of its widgets',
      value: filled / empty,
      limit: 3,
      unit: 'times',
      detail: `${filled} ms, all five tabs mounted at ${mounted} ms`,
    },
  ];
}
