import type { ExpoConfig } from 'expo/config';
import { editionList } from './src/app/config/editions.ts';

// One build serves one edition. Its application id chooses it: APPLICATION_ID=… npm run build:android
const applicationId = process.env.APPLICATION_ID ?? 'com.vireloft.demo';
const edition = editionList[applicationId];

const config: ExpoConfig = {
  name: 'Vireloft',
  slug: 'vireloft',
  version: '10.12.0',
  scheme: 'com.vireloft',
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'web'],
  icon: './assets/images/icon.png',
  android: {
    package: applicationId,
    adaptiveIcon: {
      foregroundImage: './assets/images/icon-foreground.png',
      backgroundColor: edition?.mainColor ?? '#529496',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/images/icon.png' },
  experiments: { reactCompiler: true },
  extra: { applicationId },
};

export default config;
