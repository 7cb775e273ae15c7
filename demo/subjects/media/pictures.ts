import { Hono } from 'hono';
import { drawClubBanner, drawClubIcon, drawScene } from '../../pictures/drawings.ts';
import type { World } from '../../world.ts';

/** Drawn when asked for; no file lies behind a name. */
export function pictures(world: World) {
  const drawClub = (draw: typeof drawClubIcon) => (id: string) => {
    const place = world.clubs.findIndex(({ record }) => record.id === id);
    const club = world.clubs[place];
    return club && draw(club.customView.themeColor, place);
  };
  const drawings: Record<string, (name: string) => string | undefined> = {
    'club-icon': drawClub(drawClubIcon),
    'club-banner': drawClub(drawClubBanner),
    scene: drawScene,
  };

  return new Hono().get('/:kind{[a-z-]+}/:file{[a-z0-9-]{1,60}\\.svg}', (c) => {
    const { kind, file } = c.req.param();
    const drawing = Object.hasOwn(drawings, kind) && drawings[kind]?.(file.replace('.svg', ''));
    if (!drawing) return c.notFound();
    return c.body(drawing, 200, {
      'Content-Type': 'image/svg+xml',
      'Cache-Control': 'public, max-age=3600',
    });
  });
}
