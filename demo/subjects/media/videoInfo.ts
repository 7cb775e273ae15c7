/*
 * Answers a video id of 1 to 12 digits with a thumbnail address, whose pose is picked by a
 * generator made from that id.
 */
import { Hono } from 'hono';
import type { ClubEnv } from '../../http/access.ts';
import { createRandom } from '../../kit/random.ts';
import { figurePicture } from '../../pictures/addresses.ts';
import { poseNames } from '../../pictures/poseNames.ts';

export const videoInfo = () =>
  new Hono<ClubEnv>().get('/videoInfo/:id{[0-9]{1,12}}', (c) =>
    c.json({
      thumbnailLarge: figurePicture(createRandom(c.req.param('id')).pick(poseNames), {
        ground: 'deep',
        aspect: 16 / 9,
      }),
    }),
  );
