import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { startServer } from './server.ts';

const folder = mkdtempSync(join(tmpdir(), 'club-'));
const webRoot = join(folder, 'web');
const script = '/_expo/static/js/index-0123456789abcdef0123456789abcdef.js';
let server: Awaited<ReturnType<typeof startServer>>;

beforeAll(async () => {
  mkdirSync(join(webRoot, '_expo/static/js'), { recursive: true });
  writeFileSync(join(folder, 'secret.txt'), 'secret');
  writeFileSync(join(webRoot, 'index.html'), '<title>App</title>');
  writeFileSync(join(webRoot, script), 'start()');
  server = await startServer({ port: 0, webRoot });
});

afterAll(async () => {
  await server.close();
  rmSync(folder, { recursive: true });
});

/** Sends the path as it is: `fetch` would tidy it up first. */
const getRaw = (path: string) =>
  new Promise<string>((settle, fail) => {
    request(server.address, { path }, (answer) => {
      let text = '';
      answer.on('data', (piece) => (text += piece)).on('end', () => settle(text));
    })
      .on('error', fail)
      .end();
  });

test('the app and its club share one address', async () => {
  const page = await fetch(`${server.address}/planning/today`);
  expect([await page.text(), page.headers.get('Cache-Control')]).toEqual([
    '<title>App</title>',
    'no-cache',
  ]);
  const code = await fetch(server.address + script);
  expect(await code.text()).toBe('start()');
  expect(code.headers.get('Content-Encoding')).toBe('gzip');
  expect(code.headers.get('Cache-Control')).toMatch(/immutable/);
  expect((await fetch(`${server.address}/_expo/old.js`)).status).toBe(404);
  expect((await fetch(`${server.address}/api/mobile/clientAppVersionCheck`)).status).toBe(204);
});

test.each([
  '/../secret.txt',
  '/%2e%2e/secret.txt',
  '/..%2fsecret.txt',
  '/_expo/../../secret.txt',
  '/%zz.txt',
])('no path leads out of the app: %s', async (path) => {
  expect(await getRaw(path)).not.toContain('secret');
});

test('a new build is served without a restart', async () => {
  await vi.waitFor(async () => {
    writeFileSync(join(webRoot, 'index.html'), '<title>Next</title>');
    expect(await getRaw('/')).toBe('<title>Next</title>');
  });
});

test('a club that is offline gives no answer at all', async () => {
  server.club.faults.offline = true;
  await expect(fetch(`${server.address}/api/mobile/clientAppVersionCheck`)).rejects.toThrow(
    TypeError,
  );
  server.club.faults.offline = false;
});

test('a taken port is named, with a way out', async () => {
  const port = Number(new URL(server.address).port);
  await expect(startServer({ port })).rejects.toThrow(`PORT=${port + 1} npm start`);
});

test.each([
  ['/mentions', 'en-GB', 'Privacy policy'],
  ['/mentions/terms', 'fr-FR,fr', 'Conditions d’abonnement'],
])('%s is a page of the club, not the app once more', async (path, language, title) => {
  const page = await fetch(server.address + path, { headers: { 'Accept-Language': language } });
  expect(await page.text()).toContain(`<h1>${title}</h1>`);
});

test('a player can seek in the clip', async () => {
  const get = (headers = {}) => fetch(`${server.address}/clips/workout.mp4`, { headers });
  const whole = await (await get()).bytes();
  const size = whole.length;
  for (const [range, start, end] of [
    ['10-19', 10, 19],
    [`${size - 5}-`, size - 5, size - 1],
    ['-8', size - 8, size - 1],
    [`${size - 2}-${size + 9}`, size - 2, size - 1],
  ] as const) {
    const part = await get({ Range: `bytes=${range}` });
    expect([part.status, part.headers.get('Content-Range'), await part.bytes()]).toEqual([
      206,
      `bytes ${start}-${end}/${size}`,
      whole.slice(start, end + 1),
    ]);
  }
  expect((await get({ Range: `bytes=${size}-` })).status).toBe(416);
  expect((await fetch(`${server.address}/clips/..%2Fclub.ts`)).status).toBe(404);
});
