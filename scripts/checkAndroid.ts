// npm run check:android: builds the Android bundle, reads what the app asks of the phone, and walks
// through the app.
import { globSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { root, run, runExpo } from './run.ts';

/** What the app uses. Anything else comes in with a library, and is blocked in `app.config.ts`. */
const permissions = [
  'ACCESS_COARSE_LOCATION', // clubs near the member
  'ACCESS_FINE_LOCATION',
  'ACCESS_NETWORK_STATE', // pictures load again once there is a network
  'CAMERA', // QR codes and photos
  'DETECT_SCREEN_CAPTURE', // needed by the library that keeps the access card out of screenshots
  'INTERNET',
  'POST_NOTIFICATIONS',
  'READ_CALENDAR', // a class goes into the member's calendar
  'READ_CONTACTS', // inviting a friend
  'RECEIVE_BOOT_COMPLETED', // notifications
  'VIBRATE',
  'WRITE_CALENDAR',
  'WRITE_EXTERNAL_STORAGE', // taking a photo on Android 7 to 9
];

const fail = (message: string): never => {
  console.error(message);
  process.exit(1);
};

const native = join(root, 'android');

const bundle = ['export', '--platform', 'android', '--output-dir', 'dist/android'];
if (!(await runExpo(bundle))) fail('The Android bundle was not built.');
console.log('Android bundle: built');

rmSync(native, { recursive: true, force: true });
const prebuild = ['prebuild', '--platform', 'android', '--no-install'];
if (!(await runExpo(prebuild))) fail('The Android project was not made.');
const read = (file: string) => readFileSync(join(native, file), 'utf8');
const manifest = read('app/src/main/AndroidManifest.xml');
const shrinkingRules = read('app/proguard-rules.pro');
const gradleSettings = read('gradle.properties');
rmSync(native, { recursive: true, force: true });

if (!manifest.includes('android:scheme="com.vireloft"')) fail('The app misses its link scheme.');
if (!manifest.includes('android:supportsRtl="false"')) fail('The app may be mirrored.');
if (!shrinkingRules.includes('-dontwarn com.stripe.android.pushProvisioning.**'))
  fail("A release build would stop at the payment library's optional classes.");
if (!gradleSettings.includes('-XX:MaxMetaspaceSize=1g'))
  fail('Gradle has too little room for the classes of a release build.');

const listPermissions = (text: string, isBlocked: boolean) =>
  [...text.matchAll(/<uses-permission [^>]*permission\.([A-Z_]+)"[^>]*>/g)]
    .filter(([tag]) => tag.includes('tools:node="remove"') === isBlocked)
    .map(([, name]) => name);
// The build merges the manifests of all libraries into the app's own.
const merged = globSync('node_modules/{*,@*/*}/android/src/main/AndroidManifest.xml', { cwd: root })
  .map((file) => readFileSync(join(root, file), 'utf8'))
  .flatMap((text) => listPermissions(text, false));
const blocked = listPermissions(manifest, true);
const asked = new Set([...listPermissions(manifest, false), ...merged]).difference(
  new Set(blocked),
);
const surplus = asked.difference(new Set(permissions));
if (surplus.size > 0) fail(`The app asks for more than it uses: ${[...surplus].join(', ')}`);
console.log(`Android manifest: link scheme and ${asked.size} permissions, all of them used`);

// Its own build, for no engine but the phone's reads the other one.
if (!(await run('node', ['scripts/phone.ts', '--check']))) process.exit(1);
