import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { findChromium } from './scripts/chromium.ts';
import { reactNativeInBrowser, sourceAlias } from './vite.reactNative.ts';

export default defineConfig({
  cacheDir: process.env.VITEST_CACHE_DIR,
  test: {
    projects: [
      {
        resolve: { alias: [sourceAlias], extensions: reactNativeInBrowser.resolve?.extensions },
        define: { __DEV__: 'true' },
        test: {
          name: 'rules',
          testTimeout: 20_000,
          environment: 'node',
          setupFiles: ['./test/setupRules.ts'],
          include: ['{src,demo,test}/**/*.test.ts'],
        },
      },
      {
        ...reactNativeInBrowser,
        test: {
          name: 'screens',
          // A busy machine draws late, and that is no fault.
          expect: { poll: { timeout: 5000 } },
          testTimeout: 30_000,
          include: ['{src,test}/**/*.test.tsx'],
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            provider: playwright({ launchOptions: { executablePath: findChromium() } }),
            instances: [{ browser: 'chromium', viewport: { width: 412, height: 860 } }],
          },
        },
      },
    ],
  },
});
