// The exercise library of the large club, with its 2,000 exercises.
import type { Browser, Page } from '@playwright/test';
import type { DemoClub } from '../demo/club.ts';
import { fillStorage, storeSession } from '../e2e/storeSession.ts';

const searchPauseInMs = 500;
const searches = ['squat', 'press', 'e', 'curl', 'ridge'];

const median = (times: number[]) => times.toSorted((a, b) => a - b)[times.length >> 1] ?? 0;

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

/** Scrolls at 3,000 points a second, and looks after each frame whether rows fill the list. */
const scroll = (page: Page) =>
  page
    .getByRole('button', { name: /^Ab wheel/ })
    .first()
    .evaluate(async (row) => {
      let list: Element = row;
      while (list.scrollHeight < list.clientHeight * 10) list = list.parentElement as Element;
      const { left, bottom } = list.getBoundingClientRect();
      const isRowAt = (y: number) => document.elementFromPoint(left + 40, y)?.closest('button');
      const frames: number[] = [];
      let blanks = 0;
      let last = await new Promise<number>(requestAnimationFrame);
      while (frames.length < 300) {
        list.scrollBy(0, 50);
        const now = await new Promise<number>(requestAnimationFrame);
        frames.push(now - last);
        last = now;
        if (!isRowAt(bottom - 2) && !isRowAt(bottom - 20)) blanks += 1;
      }
      return { longestFrame: Math.max(...frames), blanks };
    });

/** Prints the figures. Returns whether all are within their limits. */
export async function benchLibrary(
  browser: Browser,
  { address, club }: { address: string; club: DemoClub },
): Promise<boolean> {
  const page = await browser.newPage({ viewport: { width: 412, height: 860 }, locale: 'en-GB' });
  await page.addInitScript(fillStorage, await storeSession(club, 'ben@club.test', 'summitWorks'));
  await page.goto(address);
  await page.getByRole('tab', { name: 'Training' }).click();
  await page.getByRole('button', { name: 'See all exercises' }).last().click();
  await page
    .getByRole('button', { name: /^Ab wheel/ })
    .first()
    .click({ trial: true });

  const { longestFrame, blanks } = await scroll(page);
  const times = [];
  for (const text of searches) times.push(await search(page, text));
  await page.close();

  const figures = [
    ['a typed letter, ms', median(times.map(({ letter }) => letter)), 50],
    ['the result after the pause, ms', median(times.map(({ result }) => result)), 100],
    ['longest frame in scrolling, ms', longestFrame, 50],
    ['frames with a blank area', blanks, 0],
  ] as const;
  for (const [name, value, limit] of figures) {
    console.log(`2,000 exercises: ${name}: ${value.toFixed(0)} (at most ${limit})`);
  }
  return figures.every(([, value, limit]) => Math.round(value) <= limit);
}
