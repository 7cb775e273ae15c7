/*
 * Provides video thumbnails for the API, and clips and pictures as pages. A clip's bytes come from
 * the world's assets, while a thumbnail is only the address of a drawn figure.
 */
import { Hono } from 'hono';
import type { ClubEnv } from '../../http/access.ts';
import { sendFile } from '../../http/sendFile.ts';
import { createRandom } from '../../kit/random.ts';
import { figurePicture } from '../../pictures/addresses.ts';
import { poseNames } from '../../pictures/poseNames.ts';
import type { Subject } from '../../subject.ts';
import type { World } from '../../world.ts';
import { pictures } from './pictures.ts';

/**
 * The id is given to createRandom to pick the pose, so no list of videos is needed. Ids other than
 * 1 to 12 digits do not match the route.
 */
const videoInfo = () =>
  new Hono<ClubEnv>().get('/videoInfo/:id{[0-9]{1,12}}', (c) =>
    c.json({
      thumbnailLarge: figurePicture(createRandom(c.req.param('id')).pick(poseNames), {
        ground: 'deep',
        aspect: 16 / 9,
      }),
    }),
  );

const clips = (world: World) =>
  new Hono().get('/:file', async (c) => {
    const file = c.req.param('file');
    const bytes = await world.assets.readClip(file);
    if (!bytes) return c.notFound();
    // Players recognise a playlist by its own content type, so it must not go out as MP4.
    return sendFile(
      c,
      bytes,
      file.endsWith('.m3u8') ? 'application/vnd.apple.mpegurl' : 'video/mp4',
    );
  });

export const mediaSubject: Subject = {
  api: { apiVimeo: videoInfo },
  pages: { clips, pictures },
};
