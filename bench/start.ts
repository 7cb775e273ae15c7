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
const homeRounds = 5;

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
  const shown = await page.waitForFunction(() => (window as unknown as Watched).shown);
  return shown.jsonValue();
}

const timeOf = (runs: Record<'app' | 'empty', Shown>[], page: 'app' | 'empty') =>
  Math.round(median(runs.map((run) => run[page].time)));

export async function measureStart({ browser, address, club }: Stage): Promise<Figure[]> {
  const webRoot = join(root, 'dist/empty');
  if (!(await exportWeb(join(root, 'bench/empty'), webRoot)))
    throw new Error('The empty screen was not built.');
  const emptyServer = await startServer({ port: 0, webRoot });

  const open = async (pageAddress: string, texts: string[], stored?: [string, string][]) => {
    const page = await newPhone(browser, stored);
    await page.addInitScript(watchFor, texts);
    return { page, first: await load(page, pageAddress) };
  };
  const openOnce: (...what: Parameters<typeof open>) => Promise<Shown> = async (...what) => {
    const { page, first } = await open(...what);
    await page.close();
    return first;
  };
  const reload: typeof openOnce = async (...what) => {
    const { page } = await open(...what);
    await waitForRest(page);
    const again = await load(page, what[0]);
    await page.close();
    return again;
  };

  const firstScreens = await repeat(firstScreenRounds, async () => ({
    empty: await openOnce(emptyServer.address, ['Ready']),
    app: await openOnce(address, ['Sign In']),
  }));
  const stored = await storeSession(club, 'lea@club.test', 'harbourLane');
  const reloads = await repeat(homeRounds, async () => ({
    empty: await reload(emptyServer.address, ['Ready']),
    app: await reload(address, richestHome, stored),
  }));
  await emptyServer.close();

  const scriptBytes = Math.max(...firstScreens.map(({ app }) => app.scriptBytes));
  const [signIn, empty] = [timeOf(firstScreens, 'app'), timeOf(firstScreens, 'empty')];
  const home = timeOf(reloads, 'app');
  return [
    {
      name: 'first screen, nothing cached',
      value: signIn / empty,
      limit: 1.4,
      unit: 'times',
      detail: `${signIn} ms, the empty screen ${empty} ms`,
    },
    { name: 'scripts before the first screen', value: scriptBytes / 1e6, limit: 1.6, unit: 'MB' },
    {
      name: 'richest home after a reload, widgets loaded',
      value: home / empty,
      limit: 3,
      unit: 'times',
      detail: `${home} ms, the empty screen ${empty} ms (reloaded: ${timeOf(reloads, 'empty')} ms)`,
    },
  ];
}
