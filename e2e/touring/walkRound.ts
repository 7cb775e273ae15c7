/*
 * Walks one round in a fresh browser context against a fresh demo club. Club, clock, storage and
 * listeners are set up before the page opens; then each stop takes its steps, waits for what it
 * should show and is inspected in each theme. Page errors gather in a shared list that is emptied
 * into the visit of the current stop, while colours from the club's answers gather in a set that
 * decides which weak contrasts are excused. A stop that throws ends the round, but its visit is
 * still returned.
 */
import type { Browser } from '@playwright/test';
import type { startServer } from '../../demo/server.ts';
import { watchToasts } from '../../test/watchToasts.ts';
import { fillStorage } from '../storeSession.ts';
import type { SubjectRound } from './findRounds.ts';
import { shiftClock } from './inPage.ts';
import { inspect } from './inspect.ts';
import type { App } from './loadApp.ts';
import { openClub, startTime, timeZone } from './openClub.ts';
import { type ColorPair, isPalettePair } from './palettePairs.ts';
import type { Stop } from './Round.ts';
import type { Spell } from './translateNames.ts';
import { createVisitor } from './visitor.ts';

type Theme = 'light' | 'dark';

/** One way through all rounds. A stop changes between the themes on the spot. */
export type Pass = { locale: string; spell: Spell; width: number; themes: Theme[] };

type Surroundings = {
  app: App;
  browser: Browser;
  server: Awaited<ReturnType<typeof startServer>>;
  isPainting: boolean;
  timeoutInMs: number;
};

/**
 * `pictures` stays empty unless the tour is painting.
 */
export type Visit = { name: string; problems: string[]; pictures: Partial<Record<Theme, Buffer>> };

/** Visits the stops of a round, up to the first one that cannot be reached. */
export async function walkRound(
  round: SubjectRound,
  { locale, spell, width, themes }: Pass,
  { app, browser, server, isPainting, timeoutInMs }: Surroundings,
): Promise<Visit[]> {
  // Taken once and given to both the club and the page, so that their clocks agree and run on from
  // the same start.
  const offset = startTime - Date.now();
  const club = await openClub(round, () => Date.now() + offset);
  const clubColors = new Set<string>();
  // Replaces the handler of the shared server, so one server can serve only one round at a time.
  server.club.fetch = async (request) => {
    const response = await club.fetch(request);
    if (!request.url.includes('/api/')) return response;
    // A body can be read only once, so a clone is read and the browser gets the original.
    const text = await response.clone().text();
    // Finds `"#1a2b3c"` as well as `"mainColor":"1a2b3c"`; both are kept as `#1a2b3c`.
    for (const [, hex, bare] of text.matchAll(/"#([\da-f]{6})"|Color":"([\da-f]{6})"/gi))
      clubColors.add(`#${hex ?? bare}`);
    return response;
  };

  const context = await browser.newContext({
    viewport: { width, height: width < 400 ? 740 : 860 },
    hasTouch: true,
    isMobile: true,
    locale,
    timezoneId: timeZone,
    colorScheme: themes[0],
    reducedMotion: 'reduce',
  });
  context.setDefaultTimeout(Math.max(timeoutInMs, 30_000));
  // Init scripts run before the page's own, so the app finds the shifted clock and the filled
  // storage at its first line.
  await context.addInitScript(shiftClock, offset);
  await context.addInitScript(watchToasts);
  await context.addInitScript(fillStorage, club.stored);
  const page = await context.newPage();
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(`error: ${error.message}`));
  page.on('console', (message) => {
    // The browser logs every refusal, also those that the app handles.
    const isRefusal = message.text().startsWith('Failed to load resource');
    if (message.type() === 'error' && !isRefusal) errors.push(`console: ${message.text()}`);
  });
  // Names the missing file, which the console's message, left out above, would not have reported.
  page.on('response', (response) => {
    if (response.status() === 404 && !response.url().includes('/api/'))
      errors.push(`missing: ${response.url()}`);
  });
  const clubWords = locale.startsWith('fr') ? round.inFrench : undefined;
  // The club's own words are not in the catalog, so the round brings their French; a name without
  // an entry goes on as it is.
  const spellInRound: Spell = (name) => spell(clubWords?.[name] ?? name);
  const visitor = createVisitor(page, {
    club,
    spell: spellInRound,
    timeoutInMs,
    typingPauseInMs: app.searchPauseInMs,
  });

  async function findProblems({ except = {} }: Stop, theme: Theme): Promise<string[]> {
    const isExcepted = (colors: ColorPair) => isPalettePair(app, theme, clubColors, colors);
    let problems = await inspect(page, Object.keys(except), isExcepted);
    // A text that fades in or out reads as a weak contrast: only what stays is a finding.
    for (let attempt = 0; attempt < 2 && problems.length > 0; attempt += 1) {
      await visitor.settle();
      const again = await inspect(page, Object.keys(except), isExcepted);
      // Keeps what every inspection has found: if the first finds A and B and the second only A, B
      // is dropped for good.
      problems = problems.filter((problem) => again.includes(problem));
    }
    return problems;
  }

  // Has to match the `colorScheme` of the context, or the first change would be skipped or made in
  // vain.
  let shownTheme = themes[0];
  async function changeTheme(theme: Theme): Promise<void> {
    if (theme === shownTheme) return;
    shownTheme = theme;
    await page.emulateMedia({ colorScheme: theme });
    await visitor.settle();
    // The second kit follows the device 200 ms after the first, while the page seems at rest.
    await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 250)));
  }

  // Writes straight into the visit, so what was found before a step or name fails is kept.
  async function visitStop(stop: Stop, { problems, pictures }: Visit): Promise<void> {
    for (const step of stop.go ?? []) await visitor.take(step);
    for (const name of [stop.shows].flat()) await visitor.see(name);
    for (const theme of themes) {
      await changeTheme(theme);
      await visitor.settle();
      if (isPainting) pictures[theme] = await page.screenshot();
      problems.push(...(await findProblems(stop, theme)));
    }
    // The steps of the next stop, and its first picture, count on the first theme.
    await changeTheme(themes[0]);
  }

  const visits: Visit[] = [];
  await page.goto(`${server.address}/${round.edition ? `?edition=${round.edition}` : ''}`);
  await visitor.settle();
  for (const stop of round.stops) {
    const visit: Visit = { name: stop.name, problems: [], pictures: {} };
    // Added before the visit begins, so that a stop that fails is among the results.
    visits.push(visit);
    try {
      await visitStop(stop, visit);
    } catch (error) {
      visit.problems.push(error instanceof Error ? error.message : String(error));
      if (isPainting) visit.pictures[themes[0]] = await page.screenshot();
      // Later stops start from the screen this one should have reached.
      break;
    } finally {
      // Runs after a failure too. Emptying `errors` ties each error to the stop during which it
      // came up, with those of the first load going to the first stop; the set drops repeats, such
      // as one fault seen in both themes.
      visit.problems = [...new Set([...errors.splice(0), ...visit.problems])];
    }
  }
  await context.close();
  return visits;
}
