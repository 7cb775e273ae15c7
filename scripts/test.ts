// npm test: everything that the project checks, in the order in which it fails fastest.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildWeb } from './buildWeb.ts';
import { ensureChromium } from './chromium.ts';
import { root, run } from './run.ts';

const results = join(root, 'test-results');
// Made before any check runs, because the reports and the summary are put into it.
mkdirSync(results, { recursive: true });

/**
 * Takes a check that is already running, so several can run side by side. The first one to fail
 * ends the whole process, without waiting for the others.
 */
async function check(name: string, passed: Promise<boolean>): Promise<void> {
  const begin = Date.now();
  if (!(await passed)) {
    console.error(`\n${name}: failed`);
    process.exit(1);
  }
  console.log(`${name}: fine (${((Date.now() - begin) / 1000).toFixed(1)} s)`);
}

const readReport = (file: string) => JSON.parse(readFileSync(join(results, file), 'utf8'));

const env = { CHROMIUM_PATH: ensureChromium() };
await Promise.all([
  check('Format and lint', run('biome', ['ci', '.'], { quiet: true })),
  check('Layers, Hermes and the compiler', run('node', ['scripts/check.ts'], { quiet: true })),
  check('Types', run('tsc', ['--noEmit'], { quiet: true })),
  check(
    'Types in the browser',
    run('tsc', ['--noEmit', '-p', 'tsconfig.web.json'], { quiet: true }),
  ),
]);

const unitReport = '--outputFile.json=test-results/unit.json';
/**
 * A failed unit test does not stop the run here. The result is kept until the last line, so that
 * the journeys and the tour still have their say.
 */
const unit = await run('vitest', ['run', '--reporter=default', '--reporter=json', unitReport], {
  env,
});
const built = await buildWeb();
/**
 * Both need the built app. Without it they are not started and count as failed.
 */
const journeys = built && (await run('playwright', ['test'], { env }));
const tour = built && (await run('node', ['scripts/tour.ts', '--check'], { env }));

const unitCounts = readReport('unit.json');
const journeyCounts = built ? readReport('journeys.json').stats : { expected: 0, unexpected: 0 };
const passed = unitCounts.numPassedTests + journeyCounts.expected + journeyCounts.flaky;
const failed = unitCounts.numFailedTests + journeyCounts.unexpected;
const summary = `${passed} passed, ${failed} failed${tour ? '' : ', and the tour failed'}`;
writeFileSync(join(results, 'summary.txt'), `${summary}\n`);
console.log(`\n${summary}`);
// Goes by how the tools ended and not by the counts: a tool can fail without a single failed test.
if (!unit || !journeys || !tour) process.exit(1);
