// npm run bench: how long the app takes to its first screen, next to an empty screen of the same
// toolkit. Fails when the app takes more than 1.5 times as long, or a long list misses its limits.
import { join } from 'node:path';
import { type Browser, chromium } from '@playwright/test';
import { benchLibrary } from '../bench/library.ts';
import { startServer } from '../demo/server.ts';
import { buildWeb, exportWeb, webRoot } from './buildWeb.ts';
import { ensureChromium } from './chromium.ts';
import { root } from './run.ts';

const rounds = 15;
const allowedRatio = 1.5;

type Page = { address: string; firstText: string };

/** Milliseconds from the call of the page until its first screen is drawn, with nothing cached. */
async function open(browser: Browser, { address, firstText }: Page): Promise<number> {
  const context = await browser.newContext({
    viewport: { width: 412, height: 860 },
    locale: 'en-GB',
  });
  const page = await context.newPage();
  await page.goto(address, { waitUntil: 'commit' });
  const drawn = await page.waitForFunction(
    (text) => document.body?.textContent.includes(text) && performance.now(),
    firstText,
    { polling: 'raf' },
  );
  const time = Number(await drawn.jsonValue());
  await context.close();
  return time;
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
const times = { app: [] as number[], empty: [] as number[] };
for (let round = 0; round < rounds; round++) {
  times.empty.push(await open(browser, { address: empty.address, firstText: 'Ready' }));
  times.app.push(await open(browser, { address: app.address, firstText: 'Sign In' }));
}
const isLibraryFast = await benchLibrary(browser, app);
await browser.close();
await Promise.all([app.close(), empty.close()]);

const ratio = median(times.app) / median(times.empty);
console.log(`Empty screen  ${median(times.empty).toFixed(0)} ms`);
console.log(`The app       ${median(times.app).toFixed(0)} ms, ${ratio.toFixed(2)} times as long`);
if (ratio > allowedRatio || !isLibraryFast) process.exitCode = 1;
