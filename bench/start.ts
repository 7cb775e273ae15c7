// The first screen and the home, next to an empty screen of the same toolkit.
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { startServer } from '../demo/server.ts';
import { storeSession } from '../e2e/storeSession.ts';
import { exportWeb } from '../scripts/buildWeb.ts';
import { root } from '../scripts/run.ts';
import { type Figure, median, repeat } from './Figure.ts';
import { newPhone, type Stage, waitForRest } from './Stage.ts';

const firstScreenRounds = 21;
const homeRounds = 9;

/** The home's header, its widgets with what they have loaded, and the tabs behind it. */
const richestHome = [
  'Hello Léa!',
  'The sauna is back',
  'Towards your first pull-up',
  'Second Wind Running',
  'Start an empty session',
  'Book a slot',
  'Change Club',
];

type Shown = { time: number; scriptBytes: number };
type Watched = { shown: Promise<Shown> };

/** Runs in the page, ahead of its scripts: notes the first frame that is laid out with all texts. */
function watchFor(texts: string[]): void {
  (window as unknown as Watched).shown = new Promise((resolve) => {
    const observer = new MutationObserver(() => {
      const content = document.getElementById('root')?.textContent ?? '';
      if (!texts.every((text) => content.includes(text))) return;
      observer.disconnect();
      const scripts = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      const scriptBytes = scripts
        .filter(({ name }) => name.endsWith('.js'))
        .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
      requestAnimationFrame(() => {
        document.body.getBoundingClientRect();
        resolve({ time: performance.now(), scriptBytes });
      });
    });
    observer.observe(document, { childList: true, subtree: true, characterData: true });
  });
}

async function load(page: Page, address: string): Promise<Shown> {
  await page.goto(address, { waitUntil: 'commit' });
  await page.waitForFunction(() => (window as unknown as Watched).shown, null, { polling: 1000 });
  return page.evaluate(() => (window as unknown as Watched).shown);
}

function compare(name: string, limit: number, runs: { app: Shown; empty: Shown }[]): Figure {
  const app = median(runs.map((run) => run.app.time));
  const empty = median(runs.map((run) => run.empty.time));
  const detail = `${app.toFixed(0)} ms, the empty screen ${empty.toFixed(0)} ms`;
  return { name, value: app / empty, limit, unit: 'times', detail };
}

export async function measureStart({ browser, address, club }: Stage): Promise<Figure[]> {
  const webRoot = join(root, 'dist/empty');
  if (!(await exportWeb(join(root, 'bench/empty'), webRoot)))
    throw new Error('The empty screen was not built.');
  const emptyServer = await startServer({ port: 0, webRoot });

  const openFresh = async (pageAddress: string, text: string) => {
    const page = await newPhone(browser);
    await page.addInitScript(watchFor, [text]);
    const shown = await load(page, pageAddress);
    await page.close();
    return shown;
  };
  const openEmpty = () => openFresh(emptyServer.address, 'Ready');
  const firstScreens = await repeat(firstScreenRounds, async () => ({
    empty: await openEmpty(),
    app: await openFresh(address, 'Sign In'),
  }));

  const stored = await storeSession(club, 'lea@club.test', 'harbourLane');
  const homes = await repeat(homeRounds, async () => {
    const empty = await openEmpty();
    const page = await newPhone(browser, stored);
    await page.addInitScript(watchFor, richestHome);
    await load(page, address);
    await waitForRest(page);
    const app = await load(page, address);
    await page.close();
    return { empty, app };
  });
  await emptyServer.close();

  const scriptBytes = Math.max(...firstScreens.map(({ app }) => app.scriptBytes));
  return [
    compare('first screen, nothing cached', 1.4, firstScreens),
    { name: 'scripts before the first screen', value: scriptBytes / 1e6, limit: 1.6, unit: 'MB' },
    compare('richest home after a reload, widgets loaded', 3, homes),
  ];
}
