import { createHash } from 'node:crypto';
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { root, runExpo } from './run.ts';

export const webRoot = join(root, 'dist/web');

/** What the app is made of: as long as it stays the same, so does the build. */
async function getSourceStamp(): Promise<string> {
  const hash = createHash('sha256');
  for (const folder of ['src', 'assets', 'public']) {
    const entries = await readdir(join(root, folder), { recursive: true, withFileTypes: true });
    const files = entries
      .filter((entry) => entry.isFile() && !/\.test\.tsx?$/.test(entry.name))
      .map((entry) => join(entry.parentPath, entry.name))
      .sort();
    for (const file of files) hash.update(file).update(await readFile(file));
  }
  for (const file of ['app.config.ts', 'metro.config.cjs', 'package-lock.json'])
    hash.update(readFileSync(join(root, file)));
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  return hash.update(JSON.stringify(settings.sort())).digest('hex');
}

/** Makes a page of an app's sources. */
export const exportWeb = (app: string, output: string): Promise<boolean> =>
  runExpo(['export', '--platform', 'web', '--output-dir', output], app);

/** Runs `build`, unless `output` is there and was made of the present sources. */
export async function buildIfChanged(
  output: string,
  build: () => Promise<boolean>,
): Promise<boolean> {
  const stampFile = `${output}.stamp`;
  const stamp = await getSourceStamp();
  if (existsSync(stampFile) && readFileSync(stampFile, 'utf8') === stamp) return true;
  rmSync(stampFile, { force: true });
  const isBuilt = await build();
  if (isBuilt) writeFileSync(stampFile, stamp);
  return isBuilt;
}

/** Builds the browser version into `dist/web`, unless it is there and current. */
export const buildWeb = (): Promise<boolean> =>
  buildIfChanged(webRoot, () => {
    console.log('Building the browser version…');
    return exportWeb(root, webRoot);
  });
