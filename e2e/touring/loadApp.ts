/*
 * Runs the knowledge module through Vite inside Node, so that the tour reads the same texts and
 * palettes as the app.
 */
import { join } from 'node:path';
import { runnerImport } from 'vite';
import { projectAliases, reactNativeInBrowser } from '../../vite.reactNative.ts';

export type App = typeof import('./appKnowledge.ts');

/** The app's texts and palettes. */
export async function loadApp(): Promise<App> {
  // `__DEV__` is no global in Node, so Vite puts in its value.
  const { module } = await runnerImport<App>(join(import.meta.dirname, 'appKnowledge.ts'), {
    resolve: { alias: projectAliases, extensions: reactNativeInBrowser.resolve?.extensions },
    define: { __DEV__: 'false' },
  });
  return module;
}
