// What the richest home does while nobody touches it. It may turn its carousels, follow the clock's
// minutes and ask once a minute for a live class; its other polls come every five minutes.
import { storeSession } from '../e2e/storeSession.ts';
import type { Figure } from './Figure.ts';
import { newPhone, openHome, type Stage } from './Stage.ts';

const minuteInMs = 60_000;
/** How long after its cause a redraw may come. */
const aftermathInMs = 300;

/** Times by `Date.now()`. */
type Log = {
  /** React's commits and requested animation frames. */
  renders: number[];
  /** Changes of the page outside of its carousels. */
  changes: number[];
  /** The scroll events of carousels. */
  turns: number[];
};
type Watched = { log: Log };

/** Runs in the page, ahead of its scripts. */
function keepLog(): void {
  const log: Log = { renders: [], changes: [], turns: [] };
  const noteRender = () => log.renders.push(Date.now());
  const requestFrame = requestAnimationFrame;
  Object.assign(window, {
    log,
    // React tells its developer tools of each commit, in a release too.
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot: noteRender,
    },
    requestAnimationFrame(callback: FrameRequestCallback) {
      noteRender();
      return requestFrame(callback);
    },
  });
  const isInCarousel = (node: unknown) =>
    node instanceof Element && node.closest('[data-testid="carousel"]') !== null;
  addEventListener(
    'scroll',
    ({ target }) => isInCarousel(target) && log.turns.push(Date.now()),
    true,
  );
  new MutationObserver((records) => {
    if (!records.every(({ target }) => isInCarousel(target))) log.changes.push(Date.now());
  }).observe(document, { childList: true, subtree: true, attributes: true, characterData: true });
}

const follows = (causes: number[], time: number) =>
  causes.some((cause) => time >= cause && time <= cause + aftermathInMs);

export async function measureRest({ browser, address, club }: Stage): Promise<Figure[]> {
  const page = await newPhone(browser, await storeSession(club, 'lea@club.test', 'harbourLane'));
  await page.addInitScript(keepLog);
  await openHome(page, address);

  const begin = Date.now();
  const polls: number[] = [];
  const otherRequests: string[] = [];
  page.on('request', (request) => {
    const { pathname } = new URL(request.url());
    if (pathname === '/api/mobile/live') polls.push(Date.now());
    else otherRequests.push(pathname);
  });
  await page.waitForTimeout(minuteInMs);
  const log = await page.evaluate(() => (window as unknown as Watched).log);
  const animations = await page.evaluate(() => document.getAnimations().length);
  await page.close();
  if (log.renders.length === 0) throw new Error('No render was seen, not even the first.');

  const fullMinute = Math.ceil(begin / minuteInMs) * minuteInMs;
  const causes = [fullMinute - minuteInMs, fullMinute, fullMinute + minuteInMs, ...polls];
  const uncaused = (times: number[]) => times.filter((t) => t >= begin && !follows(causes, t));
  const renders = uncaused(log.renders).filter((time) => !follows(log.turns, time)).length;
  const changes = uncaused(log.changes).length;
  return [
    { name: 'home at rest for a minute: polls for a live class', value: polls.length, limit: 1 },
    {
      name: 'home at rest for a minute: other requests',
      value: otherRequests.length,
      limit: 0,
      detail: otherRequests.join(', '),
    },
    {
      name: 'home at rest for a minute: needless redraws',
      value: renders + changes + animations,
      limit: 0,
      detail: `${renders} renders, ${changes} changes of the page, ${animations} running animations`,
    },
  ];
}
