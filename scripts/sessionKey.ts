import { randomBytes } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { root } from './run.ts';

const file = join(root, 'dist/demo-session.key');

/** Signs the demo club's sessions, so that a member stays signed in when the club restarts. */
export function getSessionKey(): string {
  if (existsSync(file)) return readFileSync(file, 'utf8');
  const key = randomBytes(32).toString('hex');
  mkdirSync(join(root, 'dist'), { recursive: true });
  writeFileSync(file, key, { mode: 0o600 });
  return key;
}
