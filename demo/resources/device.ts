import { Hono } from 'hono';
import type { ClubEnv } from '../http/access.ts';
import { nullOr, oneOf, optional, readBody, record, text } from '../http/input.ts';
import { refuse } from '../http/refusal.ts';
import { findClub, newId, type World } from '../world.ts';

const registration = record({
  installationId: nullOr(text({ max: 64 })),
  clubObjectId: nullOr(text({ max: 64 })),
  deviceToken: nullOr(text({ max: 4_096 })),
  deviceType: oneOf('android'),
  localeIdentifier: optional(text({ max: 64 })),
  appLocaleIdentifier: optional(text({ max: 64 })),
  timezone: optional(text({ max: 64 })),
  appVersion: optional(text({ max: 64 })),
  tokenType: optional(oneOf('FCM')),
});

export const device = (world: World) =>
  new Hono<ClubEnv>().post('/', async (c) => {
    const { installationId, clubObjectId } = await readBody(c, registration);
    if (clubObjectId && !findClub(world, clubObjectId)) {
      return refuse(422, { resource: { type: 'Club' } });
    }
    const athleteId = c.var.athlete.id;
    const known = world.installations.get(installationId ?? '');
    const id = known?.id ?? newId();
    world.installations.set(id, {
      id,
      athleteId,
      sessionId: c.var.session.id,
      // The phone may have passed to another member, who starts afresh.
      silentClubIds: known?.athleteId === athleteId ? known.silentClubIds : new Set(),
    });
    return c.json({ installationId: id });
  });
