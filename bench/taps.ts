// How soon a tap shows what it asks for. A button that merely dims does not count.
import type { Locator, Page } from '@playwright/test';
import { storeSession } from '../e2e/storeSession.ts';
import { type Figure, median, repeat } from './Figure.ts';
import { newPhone, openHome, type Stage, waitForRest } from './Stage.ts';

const rounds = 3;

/** A CSS selector, or a text. The tap has its effect when there is one more of it. */
type Effect = { selector: string } | { text: string };
type Times = Record<string, number>;

/** Milliseconds from the finger's release to the end of the first frame with the tap's effect. */
async function tap(target: Locator, effect: Effect): Promise<number> {
  const page = target.page();
  await target.tap({ trial: true });
  await waitForRest(page);
  const watch = await page.evaluateHandle((effect) => {
    const count = () =>
      'text' in effect
        ? document.body.textContent.split(effect.text).length
        : document.querySelectorAll(effect.selector).length;
    const before = count();
    let released = Number.NaN;
    const noteRelease = (event: Event) => {
      released = event.timeStamp;
    };
    addEventListener('pointerup', noteRelease, { capture: true, once: true });
    const time = new Promise<number>((resolve) => {
      const observer = new MutationObserver(() => {
        if (count() <= before) return;
        observer.disconnect();
        const afterPaint = () => resolve(performance.now() - released);
        requestAnimationFrame(() => scheduler.postTask(afterPaint, { priority: 'user-blocking' }));
      });
      observer.observe(document.body, { childList: true, subtree: true, attributes: true });
    });
    return { time };
  }, effect);
  await target.tap();
  const time = await page.waitForFunction(({ time }) => time, watch, { polling: 1000 });
  return time.jsonValue();
}

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();

const goBack = (page: Page, screens: number) =>
  repeat(screens, async () => {
    await page.goBack();
    await waitForRest(page);
  });

async function tapTab(page: Page, name: string): Promise<number> {
  const selector = `[role="tab"][aria-label="${name}"][aria-selected="true"]`;
  return tap(page.getByRole('tab', { name, exact: true }), { selector });
}

/** Every tap is the first of its kind since the start, which is the slowest. */
async function walk({ browser, address, club }: Stage) {
  const page = await newPhone(browser, await storeSession(club, 'lea@club.test', 'harbourLane'));
  await openHome(page, address);
  const tabs: Times = {};
  const rows: Times = {};
  const ticks: Times = {};
  const newScreen = { selector: '[aria-label="Back"]' };

  for (const name of ['Menu', 'Member Area', 'Planning']) tabs[name] = await tapTab(page, name);
  await page.getByRole('checkbox', { name: 'Past' }).tap();
  rows.class = await tap(page.getByTestId('seance').getByRole('button').first(), newScreen);
  await goBack(page, 1);

  for (const name of ['Home', 'Training']) tabs[name] = await tapTab(page, name);
  await button(page, 'See all exercises').tap();
  rows.exercise = await tap(button(page, /^Ab wheel/), newScreen);
  await goBack(page, 2);
  await button(page, 'Previous workouts').tap();
  rows.report = await tap(button(page, / • /), newScreen);
  await goBack(page, 2);

  await button(page, /^Start an empty session/).tap();
  await button(page, 'Add an exercise').tap();
  for (const name of ['Back squat', 'Bench press'])
    await page.getByRole('checkbox', { name }).first().tap();
  await button(page, 'Add 2').tap();
  for (const name of ['Back squat 1', 'Bench press 1']) {
    const selector = `[aria-label="${name}"][aria-checked="true"]`;
    ticks[name] = await tap(page.getByRole('checkbox', { name, exact: true }), { selector });
  }
  await page.close();
  return { tabs, rows, ticks };
}

function slowest(name: string, runs: Times[]): Figure {
  const times = Object.keys(runs[0] ?? {}).map(
    (target) => [target, median(runs.map((run) => run[target]))] as const,
  );
  return {
    name,
    value: Math.max(...times.map(([, time]) => time)),
    limit: 100,
    unit: 'ms',
    detail: times.map(([target, time]) => `${target} ${time.toFixed(0)}`).join(', '),
  };
}

export async function measureTaps(stage: Stage): Promise<Figure[]> {
  const runs = await repeat(rounds, () => walk(stage));
  return [
    slowest(
      'tap on a tab',
      runs.map(({ tabs }) => tabs),
    ),
    slowest(
      'tap on a row',
      runs.map(({ rows }) => rows),
    ),
    slowest(
      'tick in a live workout',
      runs.map(({ ticks }) => ticks),
    ),
  ];
}
