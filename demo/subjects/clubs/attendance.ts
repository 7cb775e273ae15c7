import { Hono } from 'hono';
import type { ClubEnv } from '../../http/access.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { refuse } from '../../http/refusal.ts';
import { hourInMs, momentAt, today } from '../../kit/calendar.ts';
import type { World } from '../../world.ts';

const capacities = { small: undefined, medium: 80, full: 120, large: 450 };

/** How full a club is at each hour of the day, in percent. */
// biome-ignore format: half a day a line
const load = [
  2, 1, 1, 1, 1, 4, 18, 42, 38, 30, 34, 40,
  62, 55, 28, 24, 35, 64, 88, 82, 56, 30, 12, 4,
];

/** Small clubs have no gate that counts people. */
export const attendance = (world: World) =>
  new Hono<ClubEnv>().get('/:clubId', (c) => {
    const club = requireOwnClub(world, c.var.athlete, c.req.param('clubId'));
    const max = capacities[club.size] ?? refuse(404);
    const hours = (world.now() - momentAt(club, today(world, club), '00:00')) / hourInMs;
    const [before, after] = [0, 1].map((step) => load[(Math.floor(hours) + step) % load.length]);
    const percent = before + (after - before) * (hours % 1);
    return c.json({ current: Math.round((max * percent) / 100), max });
  });
