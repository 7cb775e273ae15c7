/*
 * Draws SVG pictures on request, with one route for each kind. The path says what to draw: its
 * file name serves as seed, pose, dish, club id or list of icons, while icons and club colours
 * come from `world`. Small helpers turn the path into drawing arguments and end the request with a
 * 404 where a part does not fit; `send` then answers with the finished picture.
 */
import { type Context, Hono } from 'hono';
import { z } from 'zod';
import { refuse } from '../../http/refusal.ts';
import { createRandom } from '../../kit/random.ts';
import { drawAvatar } from '../../pictures/avatar.ts';
import { drawClubIcon, getBannerIcons } from '../../pictures/clubPictures.ts';
import { dishNames } from '../../pictures/dish/dishes.ts';
import { drawDish } from '../../pictures/dish/drawDish.ts';
import { drawFigure } from '../../pictures/figure/drawFigure.ts';
import { poses } from '../../pictures/figure/poses.ts';
import { poseNames } from '../../pictures/poseNames.ts';
import type { Room } from '../../pictures/room.ts';
import { drawStillLife } from '../../pictures/stillLife.ts';
import { tintNames, tints } from '../../pictures/tints.ts';
import type { World } from '../../world.ts';

/**
 * The path segment split at its hyphens: tint, ground, and aspect in hundredths. The tuple takes
 * exactly three parts, so a tint name with a hyphen in it would not get through.
 */
const look = z.tuple([
  z.enum(tintNames),
  z.enum(['light', 'deep']),
  z.coerce.number().min(40).max(400),
]);

/**
 * Typed `never` so that it can stand after `??` without widening the type of the value before it.
 */
const refuseUnknown = (): never => refuse(404, { restCode: 'resourceUnknown' });
const nameOf = (c: Context): string =>
  /^([\w-]+)\.svg$/.exec(c.req.param('file') ?? '')?.[1] ?? refuseUnknown();

function roomOf(c: Context): Room {
  const [tint, ground, aspect] =
    look.safeParse(c.req.param('look')?.split('-')).data ?? refuseUnknown();
  // An aspect of 150 in the path becomes 1.5, and the limits of `look` keep it between 0.4 and 4.
  return { color: tints[tint], isDeep: ground === 'deep', aspect: aspect / 100, seed: nameOf(c) };
}

const send = (c: Context, picture: string) =>
  c.body(picture, 200, {
    'Content-Type': 'image/svg+xml',
    'Cache-Control': 'public, max-age=3600',
  });

/** Draws what an address of `pictures/addresses.ts` describes. */
export function pictures(world: World) {
  // The icons keep the order of the names, and a single unknown one refuses the whole picture.
  const readIcons = (names: string[]) =>
    Promise.all(names.map(async (name) => (await world.assets.readIcon(name)) ?? refuseUnknown()));

  function clubOf(c: Context) {
    // An unknown club gives -1, where the array holds nothing, so the colour lookup below refuses
    // it. The place also chooses the banner's icons.
    const place = world.clubs.findIndex(({ record }) => record.id === nameOf(c));
    return { place, color: world.clubs[place]?.customView.themeColor ?? refuseUnknown() };
  }

  return (
    new Hono()
      .get('/icons/:look/:file', async (c) =>
        send(c, drawStillLife(roomOf(c), await readIcons(nameOf(c).split('_', 3)))),
      )
      .get('/figure/:look/:file', (c) => {
        // Searching the list rather than indexing `poses` directly keeps out inherited keys such
        // as `constructor`, which `nameOf` lets through.
        const pose = poseNames.find((name) => name === nameOf(c)) ?? refuseUnknown();
        return send(c, drawFigure(roomOf(c), poses[pose]));
      })
      .get('/dish/:file', (c) =>
        send(c, drawDish(dishNames.find((name) => name === nameOf(c)) ?? refuseUnknown())),
      )
      .get('/avatar/:gender/:file', (c) =>
        send(c, drawAvatar(c.req.param('gender') === 'male' ? 'male' : 'female', nameOf(c))),
      )
      .get('/club-icon/:file', (c) => {
        const { color, place } = clubOf(c);
        return send(c, drawClubIcon(color, place));
      })
      .get('/club-banner/:file', async (c) => {
        const { color, place } = clubOf(c);
        const room = { color, isDeep: true, aspect: 1.75, seed: nameOf(c), isBanner: true };
        return send(c, drawStillLife(room, await readIcons(getBannerIcons(place))));
      })
      // Some picture for any name.
      .get('/scene/:file', (c) => {
        const seed = nameOf(c);
        const random = createRandom(seed);
        const room = { color: tints[random.pick(tintNames)], isDeep: true, aspect: 16 / 9, seed };
        return send(c, drawFigure(room, poses[random.pick(poseNames)]));
      })
  );
}
