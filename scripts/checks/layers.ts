import { posix } from 'node:path';

/** From the ground up. An import goes down this list, never up. */
const layers = [
  'platform',
  'app',
  'localization',
  'ui/theme',
  'ui/shared',
  'ui/pvl',
  'ui/nvl',
  'ui/navigation',
  'stores',
  'features',
  'shell',
  'index.ts',
];
const commonFeatures = ['template', 'shared'];

const deviceLibrary =
  /^(expo($|-)|@(sentry|stripe|react-native-async-storage)\/|react-native-(webview|view-shot)$|(hls\.js|modern-screenshot|react-easy-crop)$)/;
/** They only render, the same on every platform. */
const viewLibraries = ['expo-image', 'expo-linear-gradient'];

const getLayer = (path: string) =>
  layers.findIndex((layer) => `${path}/`.startsWith(`src/${layer}/`));
const getFeature = (path: string) => /^src\/features\/([^/]+)/.exec(path)?.[1];

/** The file that an import names, from the project's root. Nothing for a package. */
function resolve(file: string, source: string): string | undefined {
  if (source.startsWith('.')) return posix.join(posix.dirname(file), source);
  if (source.startsWith('@/')) return posix.join('src', source.slice(2));
  return /^@(demo|test)\//.test(source) ? posix.normalize(source.slice(1)) : undefined;
}

/** Why `file` may not import `source`, if so. `packages` are the app's declared dependencies. */
export function checkImport(file: string, source: string, packages: string[]): string | undefined {
  const isTest = /\.test\.tsx?$/.test(file);
  const from = getLayer(file);
  if (from < 0) return 'the file lies in no layer';
  const target = resolve(file, source);

  if (!target) {
    if (isTest) return undefined;
    const name = /^(@[^/]+\/)?[^/]+/.exec(source)?.[0] ?? source;
    if (!packages.includes(name)) return `${name} is not among the dependencies`;
    const isDevice = deviceLibrary.test(name) && !viewLibraries.includes(name);
    const mayUseDevice = ['platform', 'index.ts'].includes(layers[from]);
    return isDevice && !mayUseDevice ? 'only platform/ imports device libraries' : undefined;
  }
  if (!target.startsWith('src/'))
    return isTest || target.startsWith('assets/')
      ? undefined
      : 'the app imports only src/ and assets/';

  const to = getLayer(target);
  if (to > from) return `${layers[to]} lies above ${layers[from]}`;
  const [feature, other] = [getFeature(file), getFeature(target)];
  if (!feature || !other || feature === 'home' || [feature, ...commonFeatures].includes(other))
    return undefined;
  return 'features reach each other through openRoute, the stores and features/shared';
}
