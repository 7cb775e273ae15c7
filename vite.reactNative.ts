import { createRequire } from 'node:module';
import { join } from 'node:path';
import { type Plugin, transformWithOxc, type UserConfig } from 'vite';
import { compile, isForCompiler } from './scripts/reactCompiler.ts';

const require = createRequire(import.meta.url);
const here = (path: string) => new URL(path, import.meta.url).pathname;

const extensions = ['.web.tsx', '.web.ts', '.web.jsx', '.web.js'].concat([
  '.tsx',
  '.ts',
  '.jsx',
  '.js',
  '.mjs',
  '.json',
]);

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

/** The maps of packages and catalogs are twice as large as their code, and each page loads them. */
const noMapsOfPackages: Plugin = {
  name: 'no-maps-of-packages',
  enforce: 'post',
  transform(code, id) {
    if (!/node_modules|\/catalogs\//.test(id)) return;
    return { code: code.replace(/\n\/\/# sourceMappingURL=.*\s*$/, ''), map: { mappings: '' } };
  },
};

/** The app's components go through the compiler that the app's build uses: it changes when they run. */
const reactCompiler: Plugin = {
  name: 'react-compiler',
  enforce: 'pre',
  async transform(code, id) {
    const file = id.split('?')[0].replace(here('./'), '');
    if (!isForCompiler(file, code)) return;
    const compiled = await compile(file, code);
    return { code: compiled.code, map: compiled.map };
  },
};

export const projectAliases = [
  { find: /^@\//, replacement: `${here('./src')}/` },
  { find: /^@(demo|test)\//, replacement: `${here('.')}$1/` },
];

/** How Vite runs the app's React Native code in a browser: for component tests and the gallery. */
export const reactNativeInBrowser: UserConfig = {
  plugins: [jsxInPackages, reactCompiler, noMapsOfPackages],
  json: { namedExports: false, stringify: true },
  resolve: {
    extensions,
    mainFields: ['browser', 'module', 'main'],
    alias: [
      ...projectAliases,
      { find: /^react-native$/, replacement: 'react-native-web' },
      {
        find: /^react-native-svg$/,
        replacement: join(
          require.resolve('react-native-svg/package.json'),
          '../lib/module/index.js',
        ),
      },
      {
        find: /^@react-native\/assets-registry\/registry$/,
        replacement: here('./test/assetsRegistry.ts'),
      },
    ],
  },
  define: {
    __DEV__: 'true',
    global: 'globalThis',
    'process.env.EXPO_OS': '"web"',
    'process.env.NODE_ENV': '"test"',
    'process.env': '{}',
  },
  optimizeDeps: {
    include: [
      '@react-navigation/bottom-tabs',
      '@react-navigation/material-top-tabs',
      '@react-navigation/native',
      '@react-navigation/native-stack',
      '@react-navigation/stack',
      '@shopify/flash-list',
      '@testing-library/react',
      'd3-shape',
      'deepmerge',
      'expo-blur',
      'expo-image',
      'expo-linear-gradient',
      'geolib',
      'hls.js/light',
      'hono',
      'hono/body-limit',
      'hono/cors',
      'hono/jwt',
      'htmlparser2',
      'jwt-decode',
      'libphonenumber-js',
      'marked',
      'modern-screenshot',
      'qr',
      'qr/decode.js',
      'react',
      'react-dom',
      'react-dom/client',
      'react-easy-crop',
      'react-native-body-highlighter/dist/assets/bodyBack',
      'react-native-body-highlighter/dist/assets/bodyFront',
      'react-native-gesture-handler',
      'react-native-reanimated',
      'react-native-safe-area-context',
      'react-native-web',
      'react-native-webview',
      'react-native-worklets',
      'react-native-zoom-toolkit',
      'react/compiler-runtime',
      'react/jsx-dev-runtime',
      'zod',
      'zod',
    ],
    rolldownOptions: {
      shimMissingExports: true,
      moduleTypes: { '.js': 'jsx' },
      resolve: { extensions },
    },
  },
};
