/*
 * Ties a phone to the member and session that registered it, and turns away apps below the
 * accepted version. The access card checks the stored installation for its owner, and the profile
 * reads the muted clubs from it. `versionCheck` compares nothing itself and relies on
 * `refuseOldApps` running before it.
 */
import { Hono, type MiddlewareHandler } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import type { Faults } from '../../http/faults.ts';
import { nullOr, readBody, text } from '../../http/input.ts';
import { refuse } from '../../http/refusal.ts';
import { newId } from '../../kit/ids.ts';
import { findClub, type World } from '../../world.ts';

const registration = z.object({
  installationId: nullOr(text.max(64)),
  clubObjectId: nullOr(text.max(64)),
  deviceToken: nullOr(z.string().max(4_096)),
  deviceType: z.literal('android'),
  localeIdentifier: text.max(64).optional(),
  appLocaleIdentifier: text.max(64).optional(),
  timezone: text.max(64).optional(),
  appVersion: text.max(64).optional(),
  tokenType: z.literal('FCM').optional(),
});

export const device = (world: World) =>
  new Hono<ClubEnv>().post('/', async (c) => {
    const { installationId, clubObjectId } = await readBody(c, registration);
    if (clubObjectId && !findClub(world, clubObjectId)) {
      return refuse(422, { resource: { type: 'Club' } });
    }
    const athleteId = c.var.athlete.id;
    const known = world.installations.get(installationId ?? '');
    // A known id is kept, so registering again updates the same entry. An unknown one is not
    // adopted but replaced by a new id, which the phone learns from the answer.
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

/**
 * With `numeric`, runs of digits compare as numbers: `10.8.9` is older than `10.9.0`, and
 * `10.12.0` is not. Equal versions give 0 and pass.
 */
const isOlder = (version: string, than: string) =>
  version.localeCompare(than, 'en', { numeric: true }) < 0;

/** Every request of an app that is too old is refused, whatever it asks for. */
export const refuseOldApps =
  (faults: Faults): MiddlewareHandler =>
  (c, next) => {
    // A request without the header is let through.
    const version = c.req.header('App-Version');
    return version && isOlder(version, faults.acceptedVersion)
      ? refuse(426, { restCode: 'upgradeRequired' })
      : next();
  };

/** Nothing to say: an app that gets here is recent enough. */
export const versionCheck = () => new Hono<ClubEnv>().get('/', (c) => c.body(null, 204));
