/*
 * Lets the signed-in athlete look up, create, silence and end a membership of a club, and join a
 * whole network at once. The entries live in world.clients, which is read afresh on every request,
 * so a change made by one route is seen by the next. Each route checks first and writes last, so a
 * refused request changes nothing.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, text } from '../../http/input.ts';
import { refuse } from '../../http/refusal.ts';
import { addClient, type Client, findClient, findClub, type World } from '../../world.ts';

const maximumNumberOfClubs = 50;

const toAnswer = ({ clientId, isRestrictedAccess }: Client) => ({ clientId, isRestrictedAccess });

export function client(world: World) {
  const clubIdsOf = (athleteId: string) =>
    world.clients.filter((entry) => entry.athleteId === athleteId).map(({ clubId }) => clubId);

  // refuse must not return here, since the result is declared as a Client.
  const requireClient = (athleteId: string, clubId = ''): Client =>
    findClient(world, athleteId, clubId) ?? refuse(404, { resource: { type: 'Client' } });

  return new Hono<ClubEnv>()
    .get('/me/:clubId', (c) =>
      c.json(toAnswer(requireClient(c.var.athlete.id, c.req.param('clubId')))),
    )
    .post('/', async (c) => {
      const { clubId } = await readBody(c, z.object({ clubId: text.max(64) }));
      const { id } = c.var.athlete;
      // An existing entry is looked for first: joining again answers 200 with the same client,
      // even for an athlete at the limit, while 201 marks a new one.
      const joined = findClient(world, id, clubId);
      if (joined) return c.json(toAnswer(joined));
      const club = findClub(world, clubId);
      if (!club) return refuse(404, { resource: { type: 'Club' } });
      if (club.needsSubscription) return refuse(412, { restCode: 'activeClientNeeded' });
      // Forty-nine clubs leave room for one more, fifty do not.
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
      // An unknown installation and one of another athlete get the same answer.
      if (installation?.athleteId !== athleteId) {
        return refuse(404, { resource: { type: 'InstallationId' } });
      }
      if (notificationDisabled) installation.silentClubIds.add(clubId);
      else installation.silentClubIds.delete(clubId);
      return c.body(null, 204);
    })
    .delete('/', (c) => {
      const left = requireClient(c.var.athlete.id, c.req.query('clubId'));
      world.clients = world.clients.filter((entry) => entry !== left);
      return c.body(null, 204);
    })
    .post('/bundle', (c) => {
      const { id } = c.var.athlete;
      const joined = clubIdsOf(id);
      // Clubs without a network are dropped, or else all of them together would count as one
      // network.
      const networks = world.clubs
        .filter(({ record, network }) => network && joined.includes(record.id))
        .map(({ network }) => network);
      if (networks.length === 0) return refuse(422, { restCode: 'networkIncompatible' });
      const missing = world.clubs.filter(
        ({ record, network }) => networks.includes(network) && !joined.includes(record.id),
      );
      // One club that needs a subscription refuses the whole bundle.
      if (missing.some(({ needsSubscription }) => needsSubscription)) {
        return refuse(403, { restCode: 'networkNotAuthorized' });
      }
      // With 48 joined, two missing clubs still fit, since 50 is allowed; with 49 they do not.
      if (joined.length + missing.length > maximumNumberOfClubs) {
        return refuse(406, { restCode: 'clubLimitReached' });
      }
      for (const { record } of missing) addClient(world, id, record.id);
      return c.json(missing.map(({ record }) => record));
    });
}
