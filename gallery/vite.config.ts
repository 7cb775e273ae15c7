import { getRequestListener } from '@hono/node-server';
import { defineConfig, mergeConfig, type Plugin } from 'vite';
import { createClub, isPathOfClub } from '../demo/club.ts';
import { nodeAssets } from '../demo/nodeAssets.ts';
import { reactNativeInBrowser } from '../vite.reactNative.ts';

const here = (path: string) => new URL(path, import.meta.url).pathname;

/** Serves the components' requests and draws their pictures. */
const demoClub: Plugin = {
  name: 'demo-club',
  configureServer({ middlewares }) {
    const answer = getRequestListener(createClub({ assets: nodeAssets }).fetch, {
      overrideGlobalObjects: false,
    });
    middlewares.use((request, response, next) => {
      const isForClub = isPathOfClub(request.url ?? '');
      return isForClub ? answer(request, response) : next();
    });
  },
};

/** The kit renders its texts through `phone.tsx`, which makes them as large as is chosen. */
const phoneTexts: Plugin = {
  name: 'phone-texts',
  enforce: 'pre',
  // Done in the text: what Vite has bundled before is resolved without asking any plugin.
  transform(code, id) {
    if (!id.startsWith(here('../src/'))) return;
    return code.replace("from 'react-native';", `from '${here('./phone.tsx')}';`);
  },
};

export default defineConfig(
  mergeConfig(reactNativeInBrowser, {
    root: here('.'),
    cacheDir: here('../node_modules/.vite/gallery'),
    plugins: [demoClub, phoneTexts],
    define: { 'process.env.NODE_ENV': '"development"' },
    server: { port: 4100, fs: { allow: [here('..')] } },
  }),
);
