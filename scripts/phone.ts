// npm run phone: takes the tour's rounds that are marked `onPhone` through the Android app, without
// a phone, and paints the screens as Android lays them out. Fails where a member would get stuck,
// and when all the rounds together miss a screen.
//
//   npm run phone -- account   one file of e2e/tour
//   --dark --narrow --text 2   other phones
//   --check                    without painting
import { readFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium } from '@playwright/test';
import { findRounds } from '../e2e/touring/findRounds.ts';
import { openClub, startTime, timeZone } from '../e2e/touring/openClub.ts';
import { type Picture, paintSheets } from '../e2e/touring/paintSheets.ts';
import { paint } from '../phone/paint.ts';
import { listComponents, listScreens } from '../phone/screens.ts';
import { startPhone } from '../phone/startPhone.ts';
import type { Device } from '../phone/View.ts';
import { walkRound } from '../phone/walkRound.ts';
import { buildIfChanged } from './buildWeb.ts';
import { chromiumArgs, ensureChromium } from './chromium.ts';
import { root, runExpo } from './run.ts';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    check: { type: 'boolean' },
    dark: { type: 'boolean', default: false },
    narrow: { type: 'boolean' },
    text: { type: 'string', default: '1' },
  },
});

/**
 * Only rounds with a truthy `onPhone` stay. `tour.ts` leaves out those whose mark is 'only', so
 * such a round is walked here and not there.
 */
const rounds = (await findRounds(join(root, 'e2e/tour'), positionals)).filter(
  ({ onPhone }) => onPhone,
);
// An empty list would walk nothing and, with names given, still end as 'fine'.
if (rounds.length === 0) throw new Error('None of these rounds is marked `onPhone`.');

const build = join(root, 'dist/phone/build');
const options = ['export', '--platform', 'android', '--no-bytecode', '--no-minify'];
if (!(await buildIfChanged(build, () => runExpo([...options, '--output-dir', build]))))
  process.exit(1);
/**
 * The export names the bundle itself, so its path inside the build folder is taken from the
 * metadata.
 */
const metadata = JSON.parse(readFileSync(join(build, 'metadata.json'), 'utf8'));
const bundle = readFileSync(join(build, metadata.fileMetadata.android.bundle), 'utf8');

// Set before a phone starts, so that local dates in this process are reckoned in the zone that the
// club uses.
process.env.TZ = timeZone;
const device: Device = {
  width: values.narrow ? 360 : 412,
  height: values.narrow ? 780 : 915,
  pixelRatio: 2.625,
  insets: { top: 24, right: 0, bottom: 48, left: 0 },
  textSize: Number(values.text),
  isDark: values.dark,
};
const browser = values.check
  ? undefined
  : await chromium.launch({ executablePath: ensureChromium(), args: chromiumArgs });

/**
 * Only a run of all the rounds can tell that a screen is missed. With names given the set starts
 * empty, and the check at the end passes.
 */
const unopened = new Set(positionals.length === 0 ? listScreens(root) : []);
for (const [subject, ofSubject] of Map.groupBy(rounds, (round) => round.subject)) {
  const pictures: Picture[] = [];
  for (const round of ofSubject) {
    // The club wants a clock before there is a phone, and the phone wants the club. So the club
    // gets a function that looks up `now` at each call: it tells the fixed start time at first,
    // and the phone's own time once `now` is replaced below.
    let now = () => startTime;
    const club = await openClub(round, () => now());
    const phone = startPhone(bundle, device, { ...club, edition: round.edition, startTime });
    now = phone.clock.date;
    const onStop = async (name: string) => {
      // Counts as opened whatever is rendered at a stop, not what was passed on the way there.
      // This happens with `--check` too.
      for (const shown of listComponents(phone.renderer.getViews())) unopened.delete(shown);
      if (browser) pictures.push({ name, png: await paint(browser, phone) });
    };
    try {
      await walkRound(round, phone, club, onStop);
    } catch (error) {
      // A stuck round is noted in the exit code and does not end the run, so the remaining rounds
      // are still walked. Its last state is painted as well: after three pictures of this subject
      // it is called "stuck-4".
      console.error(`${subject}/${error instanceof Error ? error.message : error}`);
      await onStop(`stuck-${pictures.length + 1}`);
      process.exitCode = 1;
    }
    phone.stop();
  }
  const sheets = browser
    ? await paintSheets(browser, join(root, 'dist/phone', subject), pictures)
    : [];
  for (const sheet of sheets) console.log(relative(root, sheet));
}
await browser?.close();
if (unopened.size > 0) {
  console.error(`No round marked \`onPhone\` stops at ${[...unopened].join(', ')}.`);
  process.exitCode = 1;
}
console.log(`Android walks: ${process.exitCode ? 'failed' : 'fine'}`);
