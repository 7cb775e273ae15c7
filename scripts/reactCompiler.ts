import { hash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import type { BabelFileResult } from '@babel/core';
import type { LoggerEvent } from 'babel-plugin-react-compiler';
import { root } from './run.ts';

type Compiled = {
  code: string;
  map: BabelFileResult['map'];
  /** Components and hooks that the compiler has left as they are, and why. */
  skipped: { line: number; reason: string }[];
};

const cache = process.env.COMPILER_CACHE_DIR ?? join(root, 'node_modules/.cache/react-compiler');
const { version } = createRequire(import.meta.url)('babel-plugin-react-compiler/package.json');
const settings = version + readFileSync(import.meta.filename, 'utf8');

/** The build compiles all of `src/`, but only JSX or a hook gives the compiler anything to do. */
export const isForCompiler = (file: string, code: string): boolean =>
  /^src\/.*\.tsx?$/.test(file) &&
  !/\.(test|d)\.tsx?$/.test(file) &&
  (file.endsWith('.tsx') || /\buse[A-Z(]/.test(code));

/** Runs the React Compiler on a file, named from the project's root. The result is cached. */
export async function compile(file: string, code: string): Promise<Compiled> {
  const cached = join(cache, hash('sha1', settings + file + code));
  if (existsSync(cached)) return JSON.parse(readFileSync(cached, 'utf8'));

  const skipped: Compiled['skipped'] = [];
  const logEvent = (_file: string, event: LoggerEvent) => {
    if (event.kind !== 'CompileError' && event.kind !== 'PipelineError') return;
    const { start, end } = event.fnLoc ?? {};
    if (start && code.slice(start.index, end?.index).includes("'use no memo'")) return;
    const reason = event.kind === 'CompileError' ? event.detail.reason : event.data;
    const place = event.kind === 'CompileError' ? event.detail.primaryLocation?.() : null;
    const line = (typeof place === 'object' && place?.start.line) || start?.line || 1;
    skipped.push({ line, reason });
  };
  const { transformAsync } = await import('@babel/core');
  const result = await transformAsync(code, {
    filename: join(root, file),
    babelrc: false,
    configFile: false,
    sourceMaps: true,
    parserOpts: { plugins: file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: [['babel-plugin-react-compiler', { target: '19', logger: { logEvent } }]],
  });
  const compiled = { code: result?.code ?? code, map: result?.map, skipped };
  mkdirSync(cache, { recursive: true });
  // Another run must not read half of it.
  const draft = `${cached}.${crypto.randomUUID()}`;
  writeFileSync(draft, JSON.stringify(compiled));
  renameSync(draft, cached);
  return compiled;
}
