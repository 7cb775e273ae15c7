import { Hono, type MiddlewareHandler } from 'hono';
import type { ClubEnv } from '../../http/access.ts';
import type { Faults } from '../../http/faults.ts';
import { refuse } from '../../http/refusal.ts';

const isOlder = (version: string, than: string) =>
  version.localeCompare(than, 'en', { numeric: true }) < 0;

/** Every request of an app that is too old is refused, whatever it asks for. */
export const refuseOldApps =
  (faults: Faults): MiddlewareHandler =>
  (c, next) => {
    const version = c.req.header('App-Version');
    return version && isOlder(version, faults.acceptedVersion)
      ? refuse(426, { restCode: 'upgradeRequired' })
      : next();
  };

/** Nothing to say: an app that gets here is recent enough. */
export const versionCheck = () => new Hono<ClubEnv>().get('/', (c) => c.body(null, 204));
