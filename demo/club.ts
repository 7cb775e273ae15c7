/*
 * Assembles the demo server: the subjects' API resources go under `/api/mobile`, their pages
 * directly under the root, and both work on one `World` per club. A request to `fetch` first meets
 * the faults, then CORS, the body limit and the own addresses, and for the API also the version
 * and access checks, before a subject answers. Hono runs these in the order of registration, so
 * moving a `use` or `route` call changes what a request passes through. The `faults` and `mails`
 * objects are shared with the caller and the controls.
 */
import { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { cors } from 'hono/cors';
import type { Mail } from './accounts/mailedCodes.ts';
import type { Assets } from './assets.ts';
import { access, type ClubEnv } from './http/access.ts';
import { type Faults, throughFaults } from './http/faults.ts';
import { resolveOwnAddresses } from './http/ownAddress.ts';
import { Refusal, refuse } from './http/refusal.ts';
import type { Subject } from './subject.ts';
import { accessCardSubject } from './subjects/access-card/accessCardSubject.ts';
import { accountSubject } from './subjects/account/accountSubject.ts';
import { refuseOldApps } from './subjects/account/device.ts';
import { assessmentsSubject } from './subjects/assessments/assessmentsSubject.ts';
import { blogSubject } from './subjects/blog/blogSubject.ts';
import { clubPageSubject } from './subjects/club-page/clubPageSubject.ts';
import { clubsSubject } from './subjects/clubs/clubsSubject.ts';
import { controls } from './subjects/controls/controls.ts';
import { legalSubject } from './subjects/legal/legalSubject.ts';
import { mediaSubject } from './subjects/media/mediaSubject.ts';
import { memberAreaSubject } from './subjects/member-area/memberAreaSubject.ts';
import { notificationsSubject } from './subjects/notifications/notificationsSubject.ts';
import { nutritionSubject } from './subjects/nutrition/nutritionSubject.ts';
import { placesSubject } from './subjects/places/placesSubject.ts';
import { planningSubject } from './subjects/planning/planningSubject.ts';
import { shopSubject } from './subjects/shop/shopSubject.ts';
import { trainingSubject } from './subjects/training/trainingSubject.ts';
import { videosSubject } from './subjects/videos/videosSubject.ts';
import { createWorld, type World } from './world.ts';

const subjects: Subject[] = [
  accessCardSubject,
  accountSubject,
  assessmentsSubject,
  blogSubject,
  clubPageSubject,
  clubsSubject,
  legalSubject,
  mediaSubject,
  notificationsSubject,
  nutritionSubject,
  memberAreaSubject,
  placesSubject,
  planningSubject,
  shopSubject,
  trainingSubject,
  videosSubject,
];

/**
 * Pairs of a path and a function that makes its routes from a world. A subject may leave out `api`
 * or `pages`.
 */
const resources = subjects.flatMap(({ api = {} }) => Object.entries(api));
const pages = subjects.flatMap(({ pages = {} }) => Object.entries(pages));

/** Whether a path is the club's; all others are left to the app that is served beside it. */
export const isPathOfClub = (pathname: string): boolean =>
  ['api', 'demo', ...pages.map(([path]) => path)].some((path) =>
    `${pathname}/`.startsWith(`/${path}/`),
  );

/**
 * 10 × 1024 × 1024 = 10,485,760 bytes; a larger body is refused with 413.
 */
const largestBodyInBytes = 10 * 1024 * 1024;

export type ClubOptions = {
  now?: () => number;
  onMail?: (mail: Mail) => void;
  faults?: Partial<Faults>;
  /** Opens `/demo`, through which a test changes the faults, adds members and reads their mail. */
  hasControls?: boolean;
  /** Sessions outlive a restart with the same key. */
  sessionKey?: string;
  assets?: Assets;
};

export type DemoClub = {
  fetch(request: Request): Promise<Response>;
  faults: Faults;
  /** Every mail sent so far, the newest last. */
  mails: Mail[];
  /** Lets a test read a subject's state. */
  world: World;
};

/** A small server of the mobile API with all its data in memory, new at each start. */
export function createClub(options: ClubOptions = {}): DemoClub {
  const { now = () => Date.now(), onMail = () => {}, hasControls = false, sessionKey } = options;
  // The caller's values win over these defaults. The middleware, the controls and the returned
  // club hold this same object, so change its fields and don't replace it.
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
    assets: options.assets,
    // The list is filled first, so a caller's `onMail` already finds the mail in `mails`.
    onMail: (mail) => {
      mails.push(mail);
      onMail(mail);
    },
  });

  // Both checks are registered before the resources, or the routes would answer without them.
  const api = new Hono<ClubEnv>().use(refuseOldApps(faults), access(world));
  for (const [path, resource] of resources) api.route(path, resource(world));

  // CORS comes first, so that refusals from the later steps carry its headers as well. Browsers
  // may reuse a preflight for 600 seconds.
  const app = new Hono()
    .use(cors({ exposeHeaders: ['set-authorization', 'X-Auth-Error'], maxAge: 600 }))
    .use(bodyLimit({ maxSize: largestBodyInBytes, onError: () => refuse(413) }))
    .use(resolveOwnAddresses)
    .route('/api/mobile', api);
  for (const [path, page] of pages) app.route(path, page(world));
  // Without controls these paths end in the 404 below, though `isPathOfClub` still claims them.
  if (hasControls) app.route('/demo', controls(world, faults, mails));
  app.notFound((c) => c.json({ statusCode: 404, restCode: 'resourceUnknown' }, 404));
  // A `Refusal` brings its own response; anything else is logged and hidden behind a plain 500.
  app.onError((error, c) => {
    if (error instanceof Refusal) return error.answer;
    console.error(error);
    return c.json({ statusCode: 500, restCode: 'serverError' }, 500);
  });

  return {
    faults,
    mails,
    world,
    async fetch(request) {
      const answer = () => app.fetch(request);
      // Controls bypass the faults, so a test can still switch `offline` off again.
      const isControl = new URL(request.url).pathname.startsWith('/demo/');
      return isControl ? answer() : throughFaults(faults, answer);
    },
  };
}
