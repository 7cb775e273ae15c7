// npm run bench [-- <group>…]: measures how fast the app is, and fails when a figure misses its
// limit. The times hold on a machine that has nothing else to do.
import { chromium } from '@playwright/test';
import { measureBundle } from '../bench/bundle.ts';
import { type Figure, report } from '../bench/Figure.ts';
import { measureLists } from '../bench/lists.ts';
import { measureRest } from '../bench/rest.ts';
import type { Stage } from '../bench/Stage.ts';
import { measureStart } from '../bench/start.ts';
import { measureTaps } from '../bench/taps.ts';
import { startServer } from '../demo/server.ts';
import { buildWeb, webRoot } from './buildWeb.ts';
import { chromiumArgs, ensureChromium } from './chromium.ts';

const groups: Record<string, (stage: Stage) => Promise<Figure[]>> = {
  start: measureStart,
  taps: measureTaps,
  lists: measureLists,
  rest: measureRest,
  bundle: measureBundle,
};

const names = process.argv.length > 2 ? process.argv.slice(2) : Object.keys(groups);
if (!names.every((name) => Object.hasOwn(groups, name))) {
  console.error(`The groups are: ${Object.keys(groups).join(', ')}.`);
  process.exit(1);
}
if (!(await buildWeb())) process.exit(1);

const browser = await chromium.launch({ executablePath: ensureChromium(), args: chromiumArgs });
for (const name of names) {
  const { address, club, close } = await startServer({ port: 0, webRoot });
  for (const figure of await groups[name]({ browser, address, club })) {
    if (!report(figure)) process.exitCode = 1;
  }
  await close();
}
await browser.close();
