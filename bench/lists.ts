// The longest lists: those of the large club, and a day of ten clubs.
import type { Locator, Page } from '@playwright/test';
import { storeSession, storeTenClubPlanning } from '../e2e/storeSession.ts';
import { type Figure, median } from './Figure.ts';
import { newPhone, openHome, type Stage, waitForRest } from './Stage.ts';

const searchPauseInMs = 500;
const searches = ['squat', 'press', 'e', 'curl', 'ridge'];

/** Milliseconds from a letter to the next frame, and from the search's pause to the new result. */
async function search(page: Page, text: string) {
  const field = page.getByPlaceholder('Search');
  const watch = await field.evaluateHandle((input) => {
    const frame = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
    const readCount = () => /\d+ results?/.exec(document.body.textContent)?.[0];
    const before = readCount();
    const measure = async () => {
      const typed = await new Promise<number>((resolve) =>
        input.addEventListener('input', (event) => resolve(event.timeStamp), { once: true }),
      );
      await frame();
      const letter = performance.now() - typed;
      while (readCount() === before) await frame();
      return { letter, result: performance.now() - typed };
    };
    return { times: measure() };
  });
  await field.fill(text);
  const { letter, result } = await watch.evaluate(({ times }) => times);
  return { letter, result: result - searchPauseInMs };
}

/**
 * Scrolls for 300 frames at 3,000 points a second, and looks after each frame whether rows still
 * reach the foot of the list.
 */
function scroll(list: Element) {
  const { left, bottom } = list.getBoundingClientRect();
  const foot = Math.min(bottom, innerHeight);
  const isRowAt = (y: number) => document.elementFromPoint(left + 40, y)?.closest('button');
  const end = list.scrollTop + 15_000;
  if (end > list.scrollHeight - list.clientHeight) throw new Error('The list is too short.');
  return new Promise<{ worstFrame: number; blanks: number }>((resolve) => {
    let [worstFrame, blanks, last] = [0, 0, Number.POSITIVE_INFINITY];
    requestAnimationFrame(function step(now) {
      worstFrame = Math.max(worstFrame, now - last);
      last = now;
      if (!isRowAt(foot - 2) && !isRowAt(foot - 20)) blanks += 1;
      if (list.scrollTop >= end) return resolve({ worstFrame, blanks });
      list.scrollBy(0, 50);
      requestAnimationFrame(step);
    });
  });
}

async function measureScrolling(name: string, firstRow: Locator): Promise<Figure[]> {
  await firstRow.tap({ trial: true });
  await waitForRest(firstRow.page());
  const list = await firstRow.evaluateHandle((row) => {
    let parent: Element = row;
    while (getComputedStyle(parent).overflowY !== 'auto') parent = parent.parentElement as Element;
    return parent;
  });
  const { worstFrame, blanks } = await list.evaluate(scroll);
  return [
    { name: `${name}: worst frame in scrolling`, value: worstFrame, limit: 50, unit: 'ms' },
    { name: `${name}: frames with a blank area`, value: blanks, limit: 0 },
  ];
}

async function measureTraining({ browser, address, club }: Stage): Promise<Figure[]> {
  const page = await newPhone(browser, await storeSession(club, 'ben@club.test', 'summitWorks'));
  const button = (name: string | RegExp) => page.getByRole('button', { name }).first();
  await openHome(page, address);
  await page.getByRole('tab', { name: 'Training' }).tap();
  await button('Previous workouts').tap();
  const reports = await measureScrolling('1,000 reports', button(/ • /));
  await page.goBack();
  await button('See all exercises').tap();
  const exercises = await measureScrolling('2,000 exercises', button(/^Ab wheel/));
  const times = [];
  for (const text of searches) times.push(await search(page, text));
  await page.close();

  const letter = median(times.map((time) => time.letter));
  const result = median(times.map((time) => time.result));
  return [
    ...reports,
    ...exercises,
    { name: '2,000 exercises: a typed letter', value: letter, limit: 50, unit: 'ms' },
    { name: '2,000 exercises: the result after the pause', value: result, limit: 100, unit: 'ms' },
  ];
}

async function measurePlanning({ browser, address, club }: Stage): Promise<Figure[]> {
  const page = await newPhone(browser, await storeTenClubPlanning(club));
  await openHome(page, address);
  await page.getByRole('tab', { name: 'Planning' }).tap();
  const figures = await measureScrolling('300 classes', page.getByTestId('seance').first());
  await page.close();
  return figures;
}

export const measureLists = async (stage: Stage): Promise<Figure[]> => [
  ...(await measureTraining(stage)),
  ...(await measurePlanning(stage)),
];
