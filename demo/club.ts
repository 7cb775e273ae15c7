import { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { cors } from 'hono/cors';
import type { Mail } from './accounts/mailedCodes.ts';
import { access, type ClubEnv } from './http/access.ts';
import { type Faults, throughFaults } from './http/faults.ts';
import { Refusal, refuse } from './http/refusal.ts';
import { accessCard } from './resources/accessCard.ts';
import { athlete } from './resources/athlete.ts';
import { classNames } from './resources/classNames.ts';
import { client } from './resources/client.ts';
import { club } from './resources/club.ts';
import { controls } from './resources/controls.ts';
import { device } from './resources/device.ts';
import { emailValidation } from './resources/emailValidation.ts';
import { passwordRecovery } from './resources/passwordRecovery.ts';
import { pictures } from './resources/pictures.ts';
import { places } from './resources/places.ts';
import { session } from './resources/session.ts';
import { refuseOldApps, versionCheck } from './resources/versionCheck.ts';
import { videoInfo } from './resources/videoInfo.ts';
import { createWorld, type World } from './world.ts';

/** The mobile API, one entry a resource: the first word of its path. */
const resources: Record<string, (world: World) => Hono<ClubEnv>> = {
  accessCardTokenGet: accessCard,
  apiVimeo: videoInfo,
  athlete,
  class: classNames('class'),
  client,
  clientAppVersionCheck: versionCheck,
  club,
  coach: classNames('coach'),
  device,
  emailValidation,
  passwordRecovery,
  room: classNames('room'),
  session,
};

const largestBodyInBytes = 10 * 1024 * 1024;

export type ClubOptions = {
  now?: () => number;
  onMail?: (mail: Mail) => void;
  faults?: Partial<Faults>;
  /** Opens `/demo`, through which a test changes the faults, adds members and reads their mail. */
  hasControls?: boolean;
  /** Sessions outlive a restart with the same key. */
  sessionKey?: string;
};

export type DemoClub = {
  fetch(request: Request): Promise<Response>;
  faults: Faults;
  /** Every mail sent so far, the newest last. */
  mails: Mail[];
};

/** A small server of the mobile API with all its data in memory, new at each start. */
export function createClub(options: ClubOptions = {}): DemoClub {
  const { now = () => Date.now(), onMail = () => {}, hasControls = false, sessionKey } = options;
  const faults: Faults = {
    latencyInMs: 0,
    offline: false,
    garbled: false,
    acceptedVersion: '10.0.0',
    ...options.faults,
  };
  const mails: Mail[] = [];
  const world = createWorld({
    now,
    sessionKey,
    onMail: (mail) => {
      mails.push(mail);
      onMail(mail);
    },
  });

  const api = new Hono<ClubEnv>().use(refuseOldApps(faults), access(world));
  for (const [path, resource] of Object.entries(resources)) api.route(path, resource(world));

  const app = new Hono()
    .use(cors({ exposeHeaders: ['set-authorization', 'X-Auth-Error'], maxAge: 600 }))
    .use(bodyLimit({ maxSize: largestBodyInBytes, onError: () => refuse(413) }))
    .route('/api/mobile', api)
    .route('/places', places())
    .route('/pictures', pictures(world));
  if (hasControls) app.route('/demo', controls(world, faults, mails));
  app.notFound((c) => c.json({ statusCode: 404, restCode: 'resourceUnknown' }, 404));
  app.onError((error, c) => {
    if (error instanceof Refusal) return error.answer;
    console.error(error);
    return c.json({ statusCode: 500, restCode: 'serverError' }, 500);
  });

  return {
    faults,
    mails,
    async fetch(request) {
      const answer = () => app.fetch(request);
      const isControl = new URL(request.url).pathname.startsWith('/demo/');
      return isControl ? answer() : throughFaults(faults, answer);
    },
  };
}
