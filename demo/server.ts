import { existsSync, readdirSync, statSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import type { AddressInfo } from 'node:net';
import { join, relative, resolve, sep } from 'node:path';
import { parseArgs, promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { createAdaptorServer } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { getMimeType } from 'hono/utils/mime';
import type { Mail } from './accounts/mailedCodes.ts';
import { type ClubOptions, createClub, isPathOfClub } from './club.ts';
import { describeMembers } from './data/members.ts';
import { nodeAssets } from './nodeAssets.ts';

type ServerOptions = ClubOptions & {
  port: number;
  /** Only this machine can reach the server, unless another address of it is given. */
  host?: string;
  /** The built browser version. */
  webRoot?: string;
  /** The app itself comes from somewhere else. */
  apiOnly?: boolean;
};

const namedAfterContent = /[.-][0-9a-f]{16,}\.\w+$/;
const compressible = /^text\/|json|javascript|svg|ttf/;

type WebFile = { bytes: Buffer; gzipped?: Buffer; headers: Record<string, string> };

async function loadFile(path: string): Promise<WebFile> {
  const type = getMimeType(path) ?? 'application/octet-stream';
  const bytes = await readFile(path);
  return {
    bytes,
    gzipped: compressible.test(type) ? await promisify(gzip)(bytes) : undefined,
    headers: {
      'Content-Type': type,
      'X-Content-Type-Options': 'nosniff',
      'Cache-Control': namedAfterContent.test(path)
        ? 'public, max-age=31536000, immutable'
        : 'no-cache',
    },
  };
}

const listFiles = (root: string): Map<string, string> => {
  const entries = existsSync(root)
    ? readdirSync(root, { recursive: true, withFileTypes: true })
    : [];
  const paths = entries.filter((entry) => entry.isFile()).map((e) => join(e.parentPath, e.name));
  return new Map(paths.map((path) => [`/${relative(root, path).replaceAll(sep, '/')}`, path]));
};

/**
 * Serves the built app. A request only picks from the list of the folder's files, so no path can
 * lead out of it. The list follows a new build.
 */
function openWebApp(root: string) {
  let files = new Map<string, string>();
  const loaded = new Map<string, { writtenAt: number; file: Promise<WebFile> }>();

  const find = (name: string): string | undefined => {
    const path = files.get(name);
    if (path && existsSync(path)) return path;
    files = listFiles(root);
    return files.get(name);
  };

  const load = (path: string): Promise<WebFile> => {
    const writtenAt = statSync(path).mtimeMs;
    const known = loaded.get(path);
    if (known?.writtenAt === writtenAt) return known.file;
    const file = loadFile(path);
    loaded.set(path, { writtenAt, file });
    return file;
  };

  return async (request: Request): Promise<Response> => {
    const { pathname } = new URL(request.url);
    // The app's own addresses have no ending: it finds its way from the first page.
    const isFile = /\.\w+$/.test(pathname);
    const path = find(isFile ? pathname : '/index.html');
    if (!path) {
      const hint = isFile ? 'Not found' : 'The app is not built yet: npm start builds it.';
      return new Response(hint, { status: 404 });
    }
    const { bytes, gzipped, headers } = await load(path);
    const isPacked = gzipped && /\bgzip\b/.test(request.headers.get('Accept-Encoding') ?? '');
    return new Response(new Uint8Array(isPacked ? gzipped : bytes), {
      headers: {
        ...headers,
        ...(gzipped ? { Vary: 'Accept-Encoding' } : {}),
        ...(isPacked ? { 'Content-Encoding': 'gzip' } : {}),
      },
    });
  };
}

const purposes = {
  emailConfirmation: 'confirm the address',
  passwordRecovery: 'set a password',
  mandateSignature: 'sign the mandate',
};
const printMail = ({ to, purpose, code }: Mail) => {
  const medium = purpose === 'mandateSignature' ? 'SMS' : 'Mail';
  console.log(`${medium} to ${to}: ${code} to ${purposes[purpose]}, valid for an hour`);
};

/** Starts the demo club, with the app beside it unless `apiOnly`. */
export async function startServer({ port, host = '127.0.0.1', ...options }: ServerOptions) {
  const club = createClub({ onMail: printMail, assets: nodeAssets, ...options });
  const webApp =
    options.webRoot && !options.apiOnly ? openWebApp(resolve(options.webRoot)) : undefined;
  const server = createAdaptorServer({
    async fetch(request, { outgoing }) {
      const isForApp = webApp && !isPathOfClub(new URL(request.url).pathname);
      if (isForApp) return webApp(request);
      try {
        return await club.fetch(request);
      } catch {
        // Offline: the line is cut without a word.
        outgoing.destroy();
        return RESPONSE_ALREADY_SENT;
      }
    },
  });
  await new Promise<void>((ready, fail) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      const isTaken = error.code === 'EADDRINUSE';
      const advice = `Port ${port} is taken. Choose another one: PORT=${port + 1} npm start`;
      fail(isTaken ? new Error(advice) : error);
    });
    server.listen(port, host, ready);
  });
  return {
    address: `http://localhost:${(server.address() as AddressInfo).port}`,
    club,
    close: () =>
      new Promise<void>((closed) => {
        server.close(() => closed());
        if ('closeAllConnections' in server) server.closeAllConnections();
      }),
  };
}

if (import.meta.main) {
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: process.env.PORT ?? '4000' },
      host: { type: 'string' },
      'web-root': { type: 'string', default: join(import.meta.dirname, '../dist/web') },
      'api-only': { type: 'boolean' },
      controls: { type: 'boolean' },
    },
  });
  try {
    const { address } = await startServer({
      port: Number(values.port),
      host: values.host,
      webRoot: values['web-root'],
      apiOnly: values['api-only'],
      hasControls: values.controls,
      sessionKey: process.env.DEMO_SESSION_KEY,
    });
    console.log(`The demo club is open: ${address}\n\n${describeMembers()}`);
  } catch (error) {
    console.error(error instanceof Error ? error.message : error);
    process.exitCode = 1;
  }
}
