/*
 * Gathers the club routes under three names for the API: attendance, client and club. Lookups read
 * world.clubs, memberships are kept in world.clients, and attendance works out a head count from
 * the club's clock instead of storing one. All handlers share the world they are built with, so a
 * join or a leave shows up in the next request.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, text } from '../../http/input.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { refuse } from '../../http/refusal.ts';
import { hourInMs, momentAt, today } from '../../kit/calendar.ts';
import type { Subject } from '../../subject.ts';
import { addClient, type Client, findClient, findClub, type World } from '../../world.ts';

// A single club comes as a list too, an unknown one as an empty list.
const club = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) => {
      const joinCode = c.req.query('joinCode');
      const clubs = world.clubs.filter((entry) => !joinCode || entry.joinCode === joinCode);
      return c.json(clubs.map(({ record }) => record));
    })
    .get('/customView/:id', (c) => {
      const clubs = world.clubs.filter(({ record }) => record.id === c.req.param('id'));
      return c.json(clubs.map(({ customView }) => customView));
    })
    .get('/:id', (c) => {
      const clubs = world.clubs.filter(({ record }) => record.id === c.req.param('id'));
      return c.json(clubs.map(({ record }) => record));
    });

/**
 * Head counts at 100 percent. The undefined for small clubs is what turns into a 404 below.
 */
const capacities = { small: undefined, medium: 80, full: 120, large: 450 };

/** How full a club is at each hour of the day, in percent. */
// biome-ignore format: half a day a line
const load = [
  2, 1, 1, 1, 1, 4, 18, 42, 38, 30, 34, 40,
  62, 55, 28, 24, 35, 64, 88, 82, 56, 30, 12, 4,
];

/** Small clubs have no gate that counts people. */
const attendance = (world: World) =>
  new Hono<ClubEnv>().get('/:clubId', (c) => {
    const club = requireOwnClub(world, c.var.athlete, c.req.param('clubId'));
    const max = capacities[club.size] ?? refuse(404);
    // Hours since the club's own midnight, with the minutes as a fraction: half past five in the
    // afternoon is 17.5.
    const hours = (world.now() - momentAt(club, today(world, club), '00:00')) / hourInMs;
    // The load at the hour just begun and at the next one; the remainder makes hour 23 run on into
    // hour 0.
    const [before, after] = [0, 1].map((step) => load[(Math.floor(hours) + step) % load.length]);
    // A straight line between the two. At 17.5 that is 64 + (88 - 64) * 0.5 = 76 percent, and with
    // a maximum of 120 the answer is 91.2, rounded to 91.
    const percent = before + (after - before) * (hours % 1);
    return c.json({ current: Math.round((max * percent) / 100), max });
  });

const maximumNumberOfClubs = 50;

const toAnswer = ({ clientId, isRestrictedAccess }: Client) => ({ clientId, isRestrictedAccess });

function client(world: World) {
  const clubIdsOf = (athleteId: string) =>
    world.clients.filter((entry) => entry.athleteId === athleteId).map(({ clubId }) => clubId);

  const requireClient = (athleteId: string, clubId = ''): Client =>
    findClient(world, athleteId, clubId) ?? refuse(404, { resource: { type: 'Client' } });

  return new Hono<ClubEnv>()
    .get('/me/:clubId', (c) =>
      c.json(toAnswer(requireClient(c.var.athlete.id, c.req.param('clubId')))),
    )
    .post('/', async (c) => {
      const { clubId } = await readBody(c, z.object({ clubId: text.max(64) }));
      const { id } = c.var.athlete;
      const joined = findClient(world, id, clubId);
      // Comes before the subscription and limit checks, so a repeated join cannot fail on them.
      if (joined) return c.json(toAnswer(joined));
      const club = findClub(world, clubId);
      if (!club) return refuse(404, { resource: { type: 'Club' } });
      if (club.needsSubscription) return refuse(412, { restCode: 'activeClientNeeded' });
      if (clubIdsOf(id).length >= maximumNumberOfClubs) {
        return refuse(406, { restCode: 'clubLimitReached' });
      }
      return c.json(toAnswer(addClient(world, id, clubId)), 201);
    })
    .patch('/', async (c) => {
      const setting = z.object({ installationId: text.max(64), notificationDisabled: z.boolean() });
      const { installationId, notificationDisabled } = await readBody(c, setting);
      const { clubId, athleteId } = requireClient(c.var.athlete.id, c.req.query('clubId'));
      const installation = world.installations.get(installationId);
      // Also covers an id that is not registered, because undefined never equals the athlete's id.
      if (installation?.athleteId !== athleteId) {
        return refuse(404, { resource: { type: 'InstallationId' } });
      }
      if (notificationDisabled) installation.silentClubIds.add(clubId);
      else installation.silentClubIds.delete(clubId);
      return c.body(null, 204);
    })
    .delete('/', (c) => {
      const left = requireClient(c.var.athlete.id, c.req.query('clubId'));
      // Compares by identity, so requireClient has to hand out the very object from the list. A
      // new array replaces the old one, so code that kept the old array would not notice.
      world.clients = world.clients.filter((entry) => entry !== left);
      return c.body(null, 204);
    })
    .post('/bundle', (c) => {
      const { id } = c.var.athlete;
      const joined = clubIdsOf(id);
      // May name one network twice, which does no harm as the list is only searched.
      const networks = world.clubs
        .filter(({ record, network }) => network && joined.includes(record.id))
        .map(({ network }) => network);
      if (networks.length === 0) return refuse(422, { restCode: 'networkIncompatible' });
      // If the athlete is in one of three clubs of a network, the other two are missing. A network
      // already joined in full adds nothing, so the answer may be an empty list with status 200.
      const missing = world.clubs.filter(
        ({ record, network }) => networks.includes(network) && !joined.includes(record.id),
      );
      if (missing.some(({ needsSubscription }) => needsSubscription)) {
        return refuse(403, { restCode: 'networkNotAuthorized' });
      }
      if (joined.length + missing.length > maximumNumberOfClubs) {
        return refuse(406, { restCode: 'clubLimitReached' });
      }
      // All checks are behind, so the network is joined as a whole or not at all.
      for (const { record } of missing) addClient(world, id, record.id);
      return c.json(missing.map(({ record }) => record));
    });
}

export const clubsSubject: Subject = {
  api: { attendance, client, club },
};
