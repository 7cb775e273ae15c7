/*
 * Serves bytes from memory, whole with 200 or in part with 206. Several ranges at once don't match
 * the pattern and get the whole file.
 */
import type { Context } from 'hono';

/** Sends a file, or the part that `Range` asks for: a player cannot seek without. */
export function sendFile(c: Context, bytes: Uint8Array<ArrayBuffer>, type: string): Response {
  const headers = { 'Content-Type': type, 'Accept-Ranges': 'bytes' };
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(c.req.header('Range') ?? '') ?? [];
  if (!first && !last) return c.body(bytes, 200, headers);

  // Without a first position the number counts from the end: "bytes=-200" of 1000 bytes gives 800
  // to 999.
  const start = first ? Number(first) : Math.max(0, bytes.length - Number(last));
  const end = Math.min(first && last ? Number(last) : Infinity, bytes.length - 1);
  // Reached when the range starts past the last byte.
  if (start > end) return c.body(null, 416, { 'Content-Range': `bytes */${bytes.length}` });
  return c.body(bytes.slice(start, end + 1), 206, {
    ...headers,
    'Content-Range': `bytes ${start}-${end}/${bytes.length}`,
  });
}
