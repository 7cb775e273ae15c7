import type { Context } from 'hono';
import type { ClubEnv } from '../../http/access.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { refuse } from '../../http/refusal.ts';
import { perClient } from '../../kit/state.ts';
import type { World } from '../../world.ts';
import type { Account } from './account.ts';
import { hasManagementService } from './catalog.ts';
import { addHistory } from './history.ts';

/** Everybody else creates their contact at their first visit to the member area. */
const knownAtTheDesk = ['lea@club.test', 'tom@club.test', 'max@club.test', 'ben@club.test'];

export const accountOf = perClient((world, athlete, club): Account => {
  const account: Account = {
    world,
    athlete,
    club,
    hasContact: hasManagementService(club) && knownAtTheDesk.includes(athlete.email),
    holdings: [],
    invoices: [],
    mandates: [],
    carts: new Map(),
  };
  if (athlete.hasHistory) addHistory(account);
  return account;
});

/** The member's account in the club that the query names under `key`. */
export const readAccount = (world: World, c: Context<ClubEnv>, key: 'club' | 'clubId'): Account =>
  accountOf(world, c.var.athlete, requireOwnClub(world, c.var.athlete, c.req.query(key)));

/** Like `readAccount`, but refuses a member whom the management service does not know. */
export function requireContact(world: World, c: Context<ClubEnv>, key: 'club' | 'clubId'): Account {
  const account = readAccount(world, c, key);
  return account.hasContact ? account : refuse(404, { resource: { type: 'Contact' } });
}
