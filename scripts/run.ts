import { type ChildProcess, spawn } from 'node:child_process';
import { delimiter, dirname, join, resolve } from 'node:path';

export const root = resolve(import.meta.dirname, '..');

type RunOptions = { cwd?: string; env?: Record<string, string>; quiet?: boolean };

/** Starts a tool of the project on the project's own Node. */
export function start(
  command: string,
  args: string[],
  { cwd = root, env, quiet }: RunOptions = {},
): ChildProcess {
  const path = [join(root, 'node_modules/.bin'), dirname(process.execPath), process.env.PATH];
  return spawn(command, args, {
    cwd,
    stdio: quiet ? ['ignore', 'pipe', 'pipe'] : ['ignore', 'inherit', 'inherit'],
    shell: process.platform === 'win32',
    env: { ...process.env, PATH: path.join(delimiter), ...env },
  });
}

/** Runs a tool to its end. With `quiet` its output shows only when it fails. */
export function run(command: string, args: string[], options: RunOptions = {}): Promise<boolean> {
  const child = start(command, args, options);
  const output: Buffer[] = [];
  child.stdout?.on('data', (piece) => output.push(piece));
  child.stderr?.on('data', (piece) => output.push(piece));
  return new Promise((settle) => {
    child.on('error', (error) => {
      console.error(`${command} could not be started: ${error.message}`);
      settle(false);
    });
    child.on('close', (code) => {
      if (code !== 0) process.stdout.write(Buffer.concat(output));
      settle(code === 0);
    });
  });
}

/** Builds something of the app in `cwd`, without network and without questions. */
export const runExpo = (args: string[], cwd = root): Promise<boolean> =>
  run('expo', args, {
    cwd,
    env: { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    quiet: true,
  });
