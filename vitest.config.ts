import { existsSync } from 'node:fs';
import { createRequire } from 'node:module';
import { delimiter, join } from 'node:path';
import { playwright } from '@vitest/browser-playwright';
import { type Plugin, transformWithOxc } from 'vite';
import { defineConfig } from 'vitest/config';

const require = createRequire(import.meta.url);
const here = (path: string) => new URL(path, import.meta.url).pathname;

const chromium =
  process.env.CHROMIUM_PATH ??
  ['chromium', 'chromium-browser', 'google-chrome']
    .flatMap((name) =>
      (process.env.PATH ?? '').split(delimiter).map((dir: string) => join(dir, name)),
    )
    .find(existsSync);

const webFirst = [
  '.web.tsx',
  '.web.ts',
  '.web.jsx',
  '.web.js',
  '.tsx',
  '.ts',
  '.jsx',
  '.js',
  '.mjs',
  '.json',
];

/** Some React Native packages ship JSX in plain .js files. */
const jsxInPackages: Plugin = {
  name: 'jsx-in-packages',
  enforce: 'pre',
  async transform(code, id) {
    const file = id.split('?')[0] ?? id;
    if (!/node_modules\/(expo|@expo|react-native|@react-native).*\.js$/.test(file)) return;
    if (!/<\/?[A-Za-z>]/.test(code) || file.includes('/.vite/')) return;
    return transformWithOxc(code, file, { lang: 'jsx', jsx: { runtime: 'automatic' } });
  },
};

const alias = [
  { find: /^@\//, replacement: `${here('./src')}/` },
  { find: /^react-native$/, replacement: 'react-native-web' },
  {
    find: /^react-native-svg$/,
    replacement: join(require.resolve('react-native-svg/package.json'), '../lib/module/index.js'),
  },
  {
    find: /^@react-native\/assets-registry\/registry$/,
    replacement: here('./test/assetsRegistry.ts'),
  },
];

const define = {
  __DEV__: 'true',
  global: 'globalThis',
  'process.env.EXPO_OS': '"web"',
  'process.env.NODE_ENV': '"test"',
  'process.env': '{}',
};

export default defineConfig({
  cacheDir: process.env.VITEST_CACHE_DIR,
  test: {
    projects: [
      {
        resolve: {
          alias: [{ find: /^@\//, replacement: `${here('./src')}/` }],
          extensions: webFirst,
        },
        define: { __DEV__: 'true' },
        test: {
          name: 'rules',
          environment: 'node',
          setupFiles: ['./test/setupRules.ts'],
          include: ['{src,demo,test}/**/*.test.ts'],
        },
      },
      {
        plugins: [jsxInPackages],
        resolve: { alias, extensions: webFirst, mainFields: ['browser', 'module', 'main'] },
        define,
        optimizeDeps: {
          include: ['react', 'react-dom/client', 'react/jsx-dev-runtime', 'react-native-web'],
          rolldownOptions: {
            shimMissingExports: true,
            moduleTypes: { '.js': 'jsx' },
            resolve: { extensions: webFirst },
          },
        },
        test: {
          name: 'screens',
          include: ['{src,test}/**/*.test.tsx'],
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            provider: playwright({ launchOptions: { executablePath: chromium } }),
            instances: [{ browser: 'chromium', viewport: { width: 412, height: 860 } }],
          },
        },
      },
    ],
  },
});
