// npm run check:android: builds the Android bundle and reads what the app asks of the phone.
import { readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { root, run } from './run.ts';

/** What the app uses. Anything else in the manifest came in with a library. */
const permissions = [
  'ACCESS_COARSE_LOCATION', // clubs near the member
  'ACCESS_FINE_LOCATION',
  'INTERNET',
  'POST_NOTIFICATIONS',
  'VIBRATE', // notifications
  'RECEIVE_BOOT_COMPLETED',
];

const fail = (message: string): never => {
  console.error(message);
  process.exit(1);
};

const env = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
const native = join(root, 'android');

const bundle = ['export', '--platform', 'android', '--output-dir', 'dist/android'];
if (!(await run('expo', bundle, { env, quiet: true }))) fail('The Android bundle was not built.');
console.log('Android bundle: built');

rmSync(native, { recursive: true, force: true });
const prebuild = ['prebuild', '--platform', 'android', '--no-install'];
if (!(await run('expo', prebuild, { env, quiet: true }))) fail('The Android project was not made.');
const manifest = readFileSync(join(native, 'app/src/main/AndroidManifest.xml'), 'utf8');
rmSync(native, { recursive: true, force: true });

if (!manifest.includes('android:scheme="com.vireloft"')) fail('The app misses its link scheme.');
const asked = [...manifest.matchAll(/<uses-permission [^>]*>/g)]
  .map(([tag]) => tag)
  .filter((tag) => !tag.includes('tools:node="remove"'))
  .map((tag) => tag.match(/permission\.([A-Z_]+)"/)?.[1] ?? tag);
const surplus = asked.filter((name) => !permissions.includes(name));
if (surplus.length > 0) fail(`The app asks for more than it uses: ${surplus.join(', ')}`);
console.log(`Android manifest: link scheme and ${asked.length} permissions, all of them used`);
