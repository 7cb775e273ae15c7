import type { MiddlewareHandler } from 'hono';
import type { Session } from '../accounts/sessions.ts';
import type { Athlete, World } from '../world.ts';
import { refuse } from './refusal.ts';

/** Every resource knows who asks. */
export type ClubEnv = { Variables: { athlete: Athlete; session: Session } };

const openToAll = [
  'POST session',
  'POST athlete',
  'POST passwordRecovery',
  'PATCH passwordRecovery',
  'GET clientAppVersionCheck',
];

/** Enough to confirm the address, or to leave. */
const openToUnconfirmed = ['athlete', 'emailValidation', 'device', 'session'];

/** Lets in who may ask for a resource; one that isn't listed above is for members only. */
export const access =
  (world: World): MiddlewareHandler<ClubEnv> =>
  async (c, next) => {
    const [resource = ''] = c.req.path.replace('/api/mobile/', '').split('/');
    if (openToAll.includes(`${c.req.method} ${resource}`)) return next();

    const [, token = ''] = c.req.header('Authorization')?.match(/^Bearer (\S+)$/) ?? [];
    const found = await world.sessions.find(token);
    if (!found) return refuse(401, { restCode: 'sessionInvalid' });
    if (!found.athlete.isEmailConfirmed && !openToUnconfirmed.includes(resource)) {
      const reason = { 'X-Auth-Error': 'authEmailUnverified' };
      return refuse(401, { restCode: 'authEmailUnverified' }, reason);
    }
    c.set('athlete', found.athlete);
    c.set('session', found.session);
    return next();
  };
