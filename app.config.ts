import { readFile, writeFile } from 'node:fs/promises';
import { join, relative, resolve } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, withDangerousMod, withGradleProperties } from 'expo/config-plugins';
import { embeddedFonts } from './assets/fonts/embeddedFonts.ts';
import { listEditions } from './src/app/config/editions.ts';
import { appVersion as version } from './src/app/config/version.ts';

// One build serves one edition. Its application id chooses it:
// EXPO_PUBLIC_APPLICATION_ID=com.vireloft.harbour npm run build:android
const applicationId = process.env.EXPO_PUBLIC_APPLICATION_ID ?? 'com.vireloft.demo';
const mainColor = listEditions()[applicationId]?.mainColor ?? '#529496';
// The store takes only a number above the last one: 10.12.0 is 101200.
const versionCode = version.split('.').reduce((code, part) => code * 100 + Number(part), 0);

// With a project at the crash service, a release build uploads its source maps there.
const crashPlugins = process.env.SENTRY_PROJECT ? ['@sentry/react-native/expo'] : [];

// Updates over the air are signed. Without the certificate there are none.
const { UPDATES_URL, UPDATES_CERTIFICATE, FIREBASE_SETTINGS } = process.env;
const root = import.meta.dirname;
const updates: ExpoConfig['updates'] =
  UPDATES_URL && UPDATES_CERTIFICATE
    ? {
        url: `${UPDATES_URL}api/manifest?project=Vireloft&channel=staging`,
        checkAutomatically: 'ON_LOAD',
        // Expo would look for an absolute path inside of the project.
        codeSigningCertificate: relative(root, resolve(root, UPDATES_CERTIFICATE)),
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      }
    : { enabled: false };

const config: ExpoConfig = {
  name: 'Vireloft',
  slug: 'vireloft',
  version,
  runtimeVersion: version,
  scheme: 'com.vireloft',
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'web'],
  icon: './assets/images/icon.png',
  updates,
  android: {
    package: applicationId,
    versionCode,
    googleServicesFile: FIREBASE_SETTINGS,
    adaptiveIcon: {
      foregroundImage: './assets/images/icon-foreground.png',
      backgroundColor: mainColor,
    },
    // Libraries ask for these; the app needs none of them.
    blockedPermissions: [
      'android.permission.ACTIVITY_RECOGNITION',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_CONTACTS',
      'android.permission.WRITE_SETTINGS',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/images/icon.png' },
  plugins: [
    ['expo-font', { android: { fonts: embeddedFonts } }],
    ['expo-notifications', { icon: './assets/images/push-icon.png', color: mainColor }],
    [
      'expo-splash-screen',
      {
        image: './assets/images/splash.png',
        imageWidth: 192,
        backgroundColor: '#f5f5f5',
        dark: { image: './assets/images/splash-dark.png', backgroundColor: '#000000' },
      },
    ],
    ['expo-navigation-bar', { enforceContrast: false }],
    'expo-secure-store',
    'expo-system-ui',
    // The app has no right-to-left language, so it is never mirrored.
    ['expo-localization', { supportsRTL: false }],
    ['expo-camera', { recordAudioAndroid: false }],
    ['expo-image-picker', { microphonePermission: false }],
    ...crashPlugins,
  ],
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
};

// A release build is shrunk, which stops at classes that are missing. The payment library names some
// that only apps with cards of their own have.
const shrinkingRule = '-dontwarn com.stripe.android.pushProvisioning.**';
const withShrinkingRule = (app: ExpoConfig): ExpoConfig =>
  withDangerousMod(app, [
    'android',
    async (mod) => {
      const file = join(mod.modRequest.platformProjectRoot, 'app/proguard-rules.pro');
      const rules = await readFile(file, 'utf8');
      if (!rules.includes(shrinkingRule)) await writeFile(file, `${rules}\n${shrinkingRule}\n`);
      return mod;
    },
  ]);

// Gradle has too little room for the classes of so many libraries.
const withGradleMemory = (app: ExpoConfig): ExpoConfig =>
  withGradleProperties(app, (mod) => {
    const memory = '-Xmx2048m -XX:MaxMetaspaceSize=1g';
    const { updateAndroidBuildProperty } = AndroidConfig.BuildProperties;
    updateAndroidBuildProperty(mod.modResults, 'org.gradle.jvmargs', memory);
    return mod;
  });

export default withGradleMemory(withShrinkingRule(config));
