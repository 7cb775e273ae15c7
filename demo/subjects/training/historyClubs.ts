import type { Context } from 'hono';
import type { Club } from '../../data/clubs.ts';
import type { ClubEnv } from '../../http/access.ts';
import { type Athlete, clubsOf, type World } from '../../world.ts';

/** `isHistory` marks what a member starts with, as opposed to what they have made since. */
export type Listed = { clubId: string; isHistory?: boolean };

/** The clubs in which the member starts with months of training. */
export const historyClubsOf = (world: World, athlete: Athlete): Club[] =>
  athlete.hasHistory ? clubsOf(world, athlete.id).filter(({ size }) => size === 'full') : [];

/**
 * The lists of a member's training name no club, and the same history exists in an English and in a
 * French one. They show the one in the app's language, and all that the member has added.
 */
export function listedFor(world: World, c: Context<ClubEnv>): (record: Listed) => boolean {
  const clubs = historyClubsOf(world, c.var.athlete);
  const speaking = (tag = '') => clubs.find(({ language }) => tag.startsWith(language));
  const shown = speaking(c.req.header('Locale')) ?? speaking('en') ?? clubs[0];
  return ({ clubId, isHistory }) => !isHistory || clubId === shown?.record.id;
}
