// What a phone has to load at each start.
import { globSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { root, runExpo } from '../scripts/run.ts';
import type { Figure } from './Figure.ts';

export async function measureBundle(): Promise<Figure[]> {
  const output = join(root, 'dist/android');
  // As in a release: the export optimises, and with a source map leaves out the debug information.
  const options = ['--platform', 'android', '--source-maps', '--output-dir', output];
  if (!(await runExpo(['export', ...options])))
    throw new Error('The Android bundle was not built.');
  const [bundle] = globSync('_expo/static/js/android/*.hbc', { cwd: output });
  const value = statSync(join(output, bundle)).size / 1e6;
  return [{ name: 'Hermes bundle of a release', value, limit: 9.2, unit: 'MB' }];
}
