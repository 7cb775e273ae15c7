// npm run bench: how long the app takes to its first screen, next to an empty screen of the same
// toolkit. Fails when the app takes more than 1.5 times as long, or a long list misses its limits.
// A member's home may take 3 times as long, after a reload.
import { join } from 'node:path';
import { type Browser, chromium } from '@playwright/test';
import { benchLibrary } from '../bench/library.ts';
import { startServer } from '../demo/server.ts';
import { fillStorage, storeSession } from '../e2e/storeSession.ts';
import { buildWeb, exportWeb, webRoot } from './buildWeb.ts';
import { ensureChromium } from './chromium.ts';
import { root } from './run.ts';

const rounds = 15;
const allowedRatio = 1.5;
const allowedHomeRatio = 3;

type Page = { address: string; firstText: string; stored?: [string, string][] };

/** Milliseconds until a page's first screen is rendered: with nothing cached, then reloaded. */
async function open(browser: Browser, { address, firstText, stored = [] }: Page) {
  const context = await browser.newContext({
    viewport: { width: 412, height: 860 },
    locale: 'en-GB',
  });
  const page = await context.newPage();
  await page.addInitScript(fillStorage, stored);
  const timeUntilDrawn = async () => {
    const drawn = await page.waitForFunction(
      (text) => document.body?.textContent.includes(text) && performance.now(),
      firstText,
      { polling: 'raf' },
    );
    return Number(await drawn.jsonValue());
  };
  await page.goto(address, { waitUntil: 'commit' });
  const first = await timeUntilDrawn();
  await page.waitForLoadState('networkidle');
  await page.reload({ waitUntil: 'commit' });
  const reloaded = await timeUntilDrawn();
  await context.close();
  return { first, reloaded };
}

const median = (times: number[]) => times.toSorted((a, b) => a - b)[times.length >> 1] ?? 0;

const emptyRoot = join(root, 'dist/empty');
const isBuilt = (await buildWeb()) && (await exportWeb(join(root, 'bench/empty'), emptyRoot));
if (!isBuilt) process.exit(1);

const [app, empty] = await Promise.all([
  startServer({ port: 0, webRoot }),
  startServer({ port: 0, webRoot: emptyRoot }),
]);
const browser = await chromium.launch({ executablePath: ensureChromium() });
const stored = await storeSession(app.club, 'lea@club.test', 'harbourLane');
const runs = [];
for (let round = 0; round < rounds; round++) {
  runs.push({
    empty: await open(browser, { address: empty.address, firstText: 'Ready' }),
    login: await open(browser, { address: app.address, firstText: 'Sign In' }),
    home: await open(browser, { address: app.address, firstText: 'Hello Léa!', stored }),
  });
}
if (!(await benchLibrary(browser, app))) process.exitCode = 1;
await browser.close();
await Promise.all([app.close(), empty.close()]);

function report(name: string, times: number[], emptyTimes: number[], allowed: number): void {
  const [time, emptyTime] = [median(times), median(emptyTimes)];
  const ratio = time / emptyTime;
  console.log(
    `${name.padEnd(15)}${time.toFixed(0)} ms, ${ratio.toFixed(2)} times the empty screen's ${emptyTime.toFixed(0)} ms`,
  );
  if (ratio > allowed) process.exitCode = 1;
}

const emptyTimes = runs.map((run) => run.empty.first);
report(
  'Sign-in',
  runs.map((run) => run.login.first),
  emptyTimes,
  allowedRatio,
);
report(
  'Home, reloaded',
  runs.map((run) => run.home.reloaded),
  emptyTimes,
  allowedHomeRatio,
);
