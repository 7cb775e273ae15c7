import { globSync, readFileSync } from 'node:fs';
import { playwright } from '@vitest/browser-playwright';
import { defineConfig, type TestProjectInlineConfiguration } from 'vitest/config';
import { chromiumArgs, findChromium } from './scripts/chromium.ts';
import { projectAliases, reactNativeInBrowser } from './vite.reactNative.ts';

const screenTests = ['{src,test}/**/*.test.tsx'];
/** Files share a page and load the libraries once, unless they replace a module or watch a start. */
const needOwnPage = globSync(screenTests).filter((file) =>
  /vi\.mock\(|@ownPage/.test(readFileSync(file, 'utf8')),
);

type Files = { include: string[]; exclude?: string[]; isolate: boolean };
const inBrowser = (name: string, files: Files): TestProjectInlineConfiguration => ({
  ...reactNativeInBrowser,
  define: { ...reactNativeInBrowser.define }, // Vitest empties the one that it is given.
  test: {
    name,
    ...files,
    setupFiles: ['./test/setupScreens.ts'],
    // A busy machine renders late, and that is no fault.
    expect: { poll: { timeout: 50_000 } },
    testTimeout: 180_000,
    hookTimeout: 180_000,
    browser: {
      enabled: true,
      headless: true,
      screenshotFailures: false,
      provider: playwright({
        launchOptions: { executablePath: findChromium(), args: chromiumArgs },
        actionTimeout: 120_000,
      }),
      instances: [{ browser: 'chromium', viewport: { width: 412, height: 860 } }],
    },
  },
});

export default defineConfig({
  cacheDir: process.env.VITEST_CACHE_DIR,
  test: {
    projects: [
      {
        resolve: { alias: projectAliases, extensions: reactNativeInBrowser.resolve?.extensions },
        define: { __DEV__: 'true' },
        test: {
          name: 'rules',
          pool: 'threads',
          experimental: { fsModuleCache: true },
          testTimeout: 60_000,
          hookTimeout: 60_000,
          environment: 'node',
          setupFiles: ['./test/setupRules.ts'],
          include: ['{src,demo,test,scripts}/**/*.test.ts'],
        },
      },
      inBrowser('screens', { include: screenTests, exclude: needOwnPage, isolate: false }),
      inBrowser('screens alone', { include: needOwnPage, isolate: true }),
    ],
  },
});
