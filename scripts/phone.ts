// npm run phone: walks through the Android app without a phone, and paints its screens as Android
// lays them out. With --check it paints nothing, and fails where a member would get stuck.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { createClub } from '../demo/club.ts';
import { walk } from '../phone/journey.ts';
import { openPainter } from '../phone/paint.ts';
import { createPerson } from '../phone/person.ts';
import { startPhone } from '../phone/startPhone.ts';
import type { Device } from '../phone/View.ts';
import { root, runExpo } from './run.ts';

const { values } = parseArgs({
  options: {
    check: { type: 'boolean' },
    dark: { type: 'boolean', default: false },
    narrow: { type: 'boolean' },
    text: { type: 'string', default: '1' },
  },
});

const build = join(root, 'dist/phone');
const screens = join(build, 'screens');
const options = ['export', '--platform', 'android', '--no-bytecode', '--no-minify'];
if (!(await runExpo([...options, '--output-dir', build]))) process.exit(1);
const metadata = JSON.parse(readFileSync(join(build, 'metadata.json'), 'utf8'));

const device: Device = {
  width: values.narrow ? 360 : 412,
  height: values.narrow ? 780 : 915,
  pixelRatio: 2.625,
  insets: { top: 24, right: 0, bottom: 48, left: 0 },
  textSize: Number(values.text),
  isDark: values.dark,
};
const bundle = readFileSync(join(build, metadata.fileMetadata.android.bundle), 'utf8');
const phone = startPhone(bundle, device, createClub({}).fetch);
const painter = values.check ? undefined : await openPainter(phone, screens);
try {
  await walk(createPerson(phone), async (name) => painter?.paint(name));
  console.log(painter ? `The screens are painted: ${screens}` : 'Android journey: fine');
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  await painter?.paint('stuck');
  process.exitCode = 1;
}
await painter?.close();
