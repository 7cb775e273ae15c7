/*
 * Builds each club's messages for a member from the shared drafts and merges those of all the
 * member's clubs into one list, the newest first.
 */
import { Hono } from 'hono';
import type { ClubEnv } from '../../http/access.ts';
import { ownAddress } from '../../http/ownAddress.ts';
import { hourInMs, toIso } from '../../kit/calendar.ts';
import { inLanguage } from '../../kit/language.ts';
import { createRandom } from '../../kit/random.ts';
import { perClient } from '../../kit/state.ts';
import type { Subject } from '../../subject.ts';
import { clubsOf, type World } from '../../world.ts';
import { notificationDrafts } from './notificationDrafts.ts';

/** What a club has sent to one member. */
const notificationsOf = perClient((world, athlete, club) => {
  // The size of the club sets the number of messages: none for a small one, one for a medium one
  // and all drafts otherwise.
  if (!athlete.hasHistory || club.size === 'small') return [];
  const { id, name } = club.record;
  const random = createRandom('notifications', id);
  const isQuiet = club.size === 'medium';
  // The English club writes last, so that its messages head the list of a member of several.
  const delayInHours = club.language === 'en' ? 0 : random.between(20, 60);
  // The slice holds the two blog articles, of which one is drawn.
  const drafts = isQuiet ? random.sample(notificationDrafts.slice(2, 4), 1) : notificationDrafts;
  // The delay is added to each age, so a club keeps the order of its drafts. With a delay of 20
  // hours, the ages 0.4 and 3 become 20.4 and 23.
  return drafts.map(({ hoursAgo, type, alert, link, page }) => ({
    date: toIso(world.now() - (hoursAgo + delayInHours) * hourInMs),
    alert: inLanguage(club, alert),
    club: { id, name },
    type,
    deepLink: `com.vireloft://${link?.(club) ?? 'notification'}`,
    URI: page && ownAddress(page),
  }));
});

const notification = (world: World) =>
  new Hono<ClubEnv>().get('/', (c) =>
    c.json(
      clubsOf(world, c.var.athlete.id)
        .flatMap((club) => notificationsOf(world, c.var.athlete, club))
        .sort((one, other) => Date.parse(other.date) - Date.parse(one.date)),
    ),
  );

export const notificationsSubject: Subject = { api: { notification } };
