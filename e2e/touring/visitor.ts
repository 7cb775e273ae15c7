import type { Page, Request } from '@playwright/test';
import { afterEffects } from '../../test/afterEffects.ts';
import { forgetToasts, takeToast } from '../../test/watchToasts.ts';
import { findPoint, readScreen, type Search, scrollList, waitForRest } from './inPage.ts';
import type { RoundClub } from './openClub.ts';
import type { Name, Step } from './Round.ts';
import type { Spell } from './translateNames.ts';

type VisitorOptions = {
  club: RoundClub;
  spell: Spell;
  timeoutInMs: number;
  /** How long to pause after typing, for what follows the typing. */
  typingPauseInMs: number;
};

/** Takes the steps of a round in a page. */
export function createVisitor(page: Page, options: VisitorOptions) {
  const { club, spell, timeoutInMs, typingPauseInMs } = options;
  const requests = new Set<Request>();
  page.on('request', (request) => request.resourceType() !== 'media' && requests.add(request));
  page.on('requestfinished', (request) => requests.delete(request));
  page.on('requestfailed', (request) => requests.delete(request));

  async function settle(): Promise<void> {
    const end = Date.now() + timeoutInMs;
    do await page.evaluate(waitForRest);
    while (
      // With a slow club the stop is the screen that waits for it.
      requests.size > 0 &&
      club.faults.latencyInMs === 0 &&
      Date.now() < end
    );
  }

  async function find(name: Name, purpose: Search['purpose']) {
    const search = { patterns: spell(name), purpose };
    const end = Date.now() + timeoutInMs;
    let last: Awaited<ReturnType<typeof findPoint>> = null;
    // It counts once it has stopped moving, which a late find still gets some frames for.
    for (let attempt = 0; attempt < (last ? 30 : 3) || Date.now() < end; attempt += 1) {
      const point = await page.evaluate(findPoint, search);
      if (point && (purpose === 'see' || (point.x === last?.x && point.y === last.y))) return point;
      last = point;
      await (point ? page.evaluate(() => new Promise(requestAnimationFrame)) : settle());
    }
    const shown = new Set(await page.evaluate(readScreen));
    throw new Error(`found no "${name}" to ${purpose}. On the screen: ${[...shown].join(' | ')}`);
  }

  /** A toast of the last step counts, even if it has gone by now. */
  async function see(name: Name): Promise<void> {
    const isToast = await page.evaluate(takeToast, new RegExp(spell(name).join('|')));
    if (!isToast) await find(name, 'see');
  }

  async function act(step: Step): Promise<unknown> {
    if (typeof step === 'function') return step(page);
    if (typeof step === 'string') {
      const { x, y } = await find(step, 'press');
      return page.touchscreen.tap(x, y);
    }
    if ('back' in step) return page.keyboard.press('Escape');
    if ('waitInMs' in step) return;
    if ('answers' in step) return Object.assign(club.answers, step.answers);
    if ('faults' in step) return Object.assign(club.faults, step.faults);
    if ('link' in step)
      return page.evaluate((link) => {
        location.hash = `link=com.vireloft://${link}`;
      }, step.link);
    if ('scroll' in step) return page.evaluate(scrollList, step.scroll);
    const { x, y } = await find(step.into, 'type');
    await page.touchscreen.tap(x, y);
    await page.keyboard.press('ControlOrMeta+A');
    for (const character of step.type) {
      await page.keyboard.type(character);
      // Keys without any gap starve React's own tasks, which it then takes for an endless loop.
      await page.evaluate(afterEffects);
    }
    // A list follows the typing after a pause. Timers fire in order, however late.
    await page.evaluate((delay) => new Promise((end) => setTimeout(end, delay)), typingPauseInMs);
  }

  return {
    settle,
    see,
    async take(step: Step): Promise<void> {
      await page.evaluate(forgetToasts);
      await act(step);
      await settle();
    },
  };
}
