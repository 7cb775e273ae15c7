import type { Club } from '../data/clubs.ts';
import { type Athlete, findClient, findClub, type World } from '../world.ts';
import { refuse } from './refusal.ts';

/** Returns the club, or refuses with 404. */
export const requireClub = (world: World, clubId = ''): Club =>
  findClub(world, clubId) ?? refuse(404, { resource: { type: 'Club' } });

/** Returns the club, or refuses with 403 when the member doesn't belong to it. */
export function requireOwnClub(world: World, athlete: Athlete, clubId = ''): Club {
  const club = requireClub(world, clubId);
  return findClient(world, athlete.id, clubId) ? club : refuse(403, { resource: { type: 'Club' } });
}
