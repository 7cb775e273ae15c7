// node scripts/ready.mjs start   installs what is missing, then runs scripts/start.ts
// Plain JavaScript for any Node: the project's own one comes with the installation.
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

process.chdir(fileURLToPath(new URL('..', import.meta.url)));

const stampFile = 'node_modules/.installed';
const lock = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
const installed = existsSync(stampFile) && readFileSync(stampFile, 'utf8') === lock;

if (!installed) {
  console.log('Installing packages…');
  const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm';
  const { status } = spawnSync(npm, ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    stdio: ['ignore', 'inherit', 'inherit'],
    shell: process.platform === 'win32',
    env: { ...process.env, SENTRYCLI_SKIP_DOWNLOAD: '1' },
  });
  if (status !== 0) {
    console.error('The packages could not be installed. Is the package registry reachable?');
    process.exit(1);
  }
  writeFileSync(stampFile, lock);
}

const [script, ...args] = process.argv.slice(2);
const node = fileURLToPath(new URL('../node_modules/node/bin/node', import.meta.url));
const run = spawn(existsSync(node) ? node : process.execPath, [`scripts/${script}.ts`, ...args], {
  stdio: 'inherit',
});
// Ctrl-C reaches the whole group; this process only waits until the other one has tidied up.
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => run.kill(signal));
run.on('exit', (code, signal) => process.exit(code ?? (signal ? 130 : 1)));
