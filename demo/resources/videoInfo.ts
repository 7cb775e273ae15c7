import { Hono } from 'hono';
import type { ClubEnv } from '../http/access.ts';
import { withPictures } from './pictures.ts';

export const videoInfo = () =>
  new Hono<ClubEnv>().get('/videoInfo/:id{[0-9]{1,12}}', (c) =>
    c.json(withPictures(c, { thumbnailLarge: `pictures:scene/video-${c.req.param('id')}.svg` })),
  );
