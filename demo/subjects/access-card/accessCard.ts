/*
 * Answers a member's request for the card of one club. The phone is checked first, then the
 * membership, and then the club's kind of door decides the shape of the answer.
 */
import { Hono } from 'hono';
import type { ClubEnv } from '../../http/access.ts';
import { refuse } from '../../http/refusal.ts';
import { findClient, findClub, type World } from '../../world.ts';

const codeLifetimeInMs = 60_000;

/** What the doors of a club know a member by. */
export const accessCard = (world: World) =>
  new Hono<ClubEnv>().get('/', (c) => {
    const { clubId = '', installationId } = c.req.query();
    const installation = world.installations.get(installationId ?? '');
    if (installation && installation.athleteId !== c.var.athlete.id) {
      return refuse(403, { resource: { type: 'InstallationId' } });
    }
    const client = findClient(world, c.var.athlete.id, clubId);
    // This runs before the doors are looked at, so a member without a number gets 404 even where
    // the club has no card to give.
    if (!client?.memberNumber || client.isRestrictedAccess) {
      return refuse(404, { resource: { type: 'BadIdentificator' } });
    }
    const { clientId, memberNumber } = client;
    // Whole minutes of the world's clock: 120000 to 179999 ms all give slot 2, so the QR value
    // stays the same within a minute.
    const slot = Math.floor(world.now() / codeLifetimeInMs);
    switch (findClub(world, clubId)?.doors) {
      case 'signed':
        return c.json({
          '@id': `/doors/members/${clientId}`,
          number: memberNumber,
          barcodeRecommendedSize: 0.6,
        });
      case 'deciplus':
        return c.json({
          provider: 'deciplus',
          qrcodeValue: `${memberNumber}-${slot}`,
          noCache: true,
          TTL: codeLifetimeInMs,
        });
      case 'sportigo':
        return c.json({ provider: 'sportigo', value: `SP${memberNumber}` });
      default:
        return c.body(null, 204);
    }
  });
