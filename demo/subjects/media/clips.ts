/*
 * Serves video clips by file name from the assets, with a 404 when there are no bytes. The ending
 * of the name alone decides the content type: a playlist for .m3u8, MP4 for everything else.
 */
import { Hono } from 'hono';
import { sendFile } from '../../http/sendFile.ts';
import type { World } from '../../world.ts';

export const clips = (world: World) =>
  new Hono().get('/:file', async (c) => {
    const file = c.req.param('file');
    const bytes = await world.assets.readClip(file);
    if (!bytes) return c.notFound();
    return sendFile(
      c,
      bytes,
      file.endsWith('.m3u8') ? 'application/vnd.apple.mpegurl' : 'video/mp4',
    );
  });
