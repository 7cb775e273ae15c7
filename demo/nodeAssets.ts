/*
 * Reads pictures and clips from disk for a demo that runs on Node; an unknown name gives
 * undefined.
 */
import { readdir, readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import type { Assets } from './assets.ts';

const clipFolder = join(import.meta.dirname, 'clips');

/** The set is 25 MB, so it is read at the first request for a picture. */
let icons: Promise<Map<string, { body: string }>> | undefined;

async function readIconSet() {
  const path = createRequire(import.meta.url).resolve('@iconify-json/noto/icons.json');
  return new Map<string, { body: string }>(
    Object.entries(JSON.parse(await readFile(path, 'utf8')).icons),
  );
}

export const nodeAssets: Assets = {
  async readIcon(name) {
    // Keeps the promise rather than its result, so requests that arrive during the first read
    // share it.
    icons ??= readIconSet();
    return (await icons).get(name)?.body;
  },
  async readClip(fileName) {
    // Only a name that the folder lists is read, so a path into another folder finds nothing.
    const isClip = (await readdir(clipFolder)).includes(fileName);
    return isClip ? new Uint8Array(await readFile(join(clipFolder, fileName))) : undefined;
  },
};
