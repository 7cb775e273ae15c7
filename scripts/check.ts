// npm run check: what neither the types nor the lint see in src/. An import that crosses the
// layers, anything that Hermes lacks, and a component or hook that the React Compiler skips.
import { globSync, readFileSync } from 'node:fs';
import { join, sep } from 'node:path';
import { checkFile } from './checks/checkFile.ts';
import { root } from './run.ts';

const read = (file: string) => readFileSync(join(root, file), 'utf8');
const packages = Object.keys(JSON.parse(read('package.json')).dependencies);

for (const file of globSync('src/**/*.{ts,tsx}', { cwd: root }))
  for (const finding of await checkFile(file.replaceAll(sep, '/'), read(file), packages)) {
    console.error(finding);
    process.exitCode = 1;
  }
