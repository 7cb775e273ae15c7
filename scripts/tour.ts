// npm run tour: opens every screen of the built app against the demo club, and paints contact
// sheets. Fails on an error in the console, a text that is broken, cut or lies over another one, or a
// finding of axe-core.
//
//   npm run tour -- account                 one file of e2e/tour
//   npm run tour -- account/login --quick   as far as the stops named so, light and English only
//   --light --dark --en --fr --width 360    some variants only
//   --es --pt                               in Spanish, in Portuguese: only when asked for
//   --check                                 light and English, without painting
import { availableParallelism } from 'node:os';
import { join, relative } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium } from '@playwright/test';
import { startServer } from '../demo/server.ts';
import { findRounds } from '../e2e/touring/findRounds.ts';
import { loadApp } from '../e2e/touring/loadApp.ts';
import { paintSheets } from '../e2e/touring/paintSheets.ts';
import { spellInEnglish, spellTranslated } from '../e2e/touring/translateNames.ts';
import { type Pass, type Visit, walkRound } from '../e2e/touring/walkRound.ts';
import { buildWeb, webRoot } from './buildWeb.ts';
import { chromiumArgs, ensureChromium } from './chromium.ts';
import { root } from './run.ts';

const flag = { type: 'boolean' } as const;
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    check: flag,
    quick: flag,
    light: flag,
    dark: flag,
    en: flag,
    fr: flag,
    es: flag,
    pt: flag,
    width: { type: 'string' },
  },
});

/** The variants that the flags name. Without a flag the usual ones, or in a hurry the first. */
function choose<Variant extends keyof typeof values>(
  usual: Variant[],
  others: Variant[] = [],
): Variant[] {
  const named = [...usual, ...others].filter((variant) => values[variant]);
  if (named.length > 0) return named;
  return values.check || values.quick ? usual.slice(0, 1) : usual;
}

const rounds = (await findRounds(join(root, 'e2e/tour'), positionals)).filter(
  ({ onPhone }) => onPhone !== 'only',
);
const [isBuilt, app] = await Promise.all([buildWeb(), loadApp()]);
if (!isBuilt) process.exit(1);

// The longer texts go on the narrower screen.
const languages = {
  en: { locale: 'en-GB', width: 412, spell: spellInEnglish },
  fr: { locale: 'fr-FR', width: 360, spell: spellTranslated(app.english, app.french) },
  es: { locale: 'es-ES', width: 360, spell: spellTranslated(app.english, app.spanish) },
  pt: { locale: 'pt-PT', width: 360, spell: spellTranslated(app.english, app.portuguese) },
};
const passes: Pass[] = choose(['en', 'fr'], ['es', 'pt']).map((language) => ({
  ...languages[language],
  width: Number(values.width ?? languages[language].width),
  themes: choose(['light', 'dark']),
}));

const browser = await chromium.launch({
  executablePath: ensureChromium(),
  // Nothing outside of this machine is waited for.
  args: [
    ...chromiumArgs,
    '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost, EXCLUDE 127.0.0.1',
  ],
});
const walks = passes.flatMap((pass) =>
  rounds.map((round) => ({ pass, round, visits: [] as Visit[] })),
);
const waiting = walks.toSorted((one, other) => other.round.stops.length - one.round.stops.length);

async function work(): Promise<void> {
  const server = await startServer({ port: 0, webRoot });
  const isPainting = !values.check;
  const surroundings = {
    app,
    browser,
    server,
    isPainting,
    timeoutInMs: 30_000,
  };
  for (let walk = waiting.shift(); walk; walk = waiting.shift()) {
    const { round, pass } = walk;
    walk.visits = await walkRound(round, pass, surroundings);
    for (const { name, problems } of walk.visits)
      for (const problem of problems)
        console.error(`${round.subject}/${name} (${pass.locale}): ${problem}`);
  }
  await server.close();
}
const workers = Number(process.env.TOUR_WORKERS ?? Math.ceil(availableParallelism() / 2));
await Promise.all(Array.from({ length: Math.min(workers, walks.length) }, work));

for (const pass of values.check ? [] : passes) {
  const ofPass = walks.filter((walk) => walk.pass === pass);
  for (const [subject, ofSubject] of Map.groupBy(ofPass, ({ round }) => round.subject))
    for (const theme of pass.themes) {
      const pictures = ofSubject
        .flatMap(({ visits }) => visits)
        .flatMap(({ name, pictures: { [theme]: png } }) => (png ? { name, png } : []));
      const variant = `${pass.locale.slice(0, 2)}-${pass.width}-${theme}`;
      const sheets = await paintSheets(
        browser,
        join(root, 'dist/tour', subject, variant),
        pictures,
      );
      for (const sheet of sheets) console.log(relative(root, sheet));
    }
}
await browser.close();

const isFine = walks.every(({ visits }) => visits.every(({ problems }) => problems.length === 0));
if (!isFine) process.exitCode = 1;
console.log(isFine ? 'The tour found nothing wrong.' : 'The tour found what stands above.');
