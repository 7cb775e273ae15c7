/*
 * Turns a session into the object that the API sends, with texts in the club's language. Most
 * fields are copied or looked up; toBookable works out the booking state from the club's clock and
 * the attendance in the ledger, so the same session can be described differently from one request
 * to the next.
 */
import { ownAddress } from '../../http/ownAddress.ts';
import { idOf } from '../../kit/ids.ts';
import { inLanguage } from '../../kit/language.ts';
import { avatarPicture, figurePicture, iconPicture } from '../../pictures/addresses.ts';
import { tints } from '../../pictures/tints.ts';
import type { World } from '../../world.ts';
import { opensAt } from './bookingRules.ts';
import { type CourseKey, courses } from './courses.ts';
import { attendanceOf } from './ledger.ts';
import type { Session } from './timetable.ts';
import { wallClockOf } from './wallClock.ts';

/** A favourite holds in every club that gives the course. */
export const templateIdOf = (key: CourseKey): string => idOf('course', key);

/**
 * Compares with the id of each course, since an id is not turned back into its key.
 */
export const isTemplateId = (id: string): boolean =>
  (Object.keys(courses) as CourseKey[]).some((key) => templateIdOf(key) === id);

function toBookable(world: World, session: Session) {
  const { course, club, court, starts } = session;
  // These courses are not booked in the app: the link leads to the sign-up page, which needs only
  // the club.
  if (course.isExternal) {
    const externalLink = ownAddress(`provider/sign-up?clubId=${club.record.id}`);
    return { enabled: false, type: 'externalLink', externalLink };
  }
  if (!course.places) return { enabled: false, type: 'booking' };

  const now = wallClockOf(world, club);
  const { taken, isFull, waitingCount } = attendanceOf(world, session);
  // A full class stays enabled as a waiting list. A full court, or a class without such a list, is
  // blocked as FULL.
  const hasQueue = isFull && !court && !course.hasNoWaitingList;
  // Being past takes precedence over being full, and a class counts as past from the second it
  // starts.
  const reason = (starts <= now && 'PAST_CLASS') || (isFull && !hasQueue && 'FULL');
  return {
    enabled: !reason,
    type: hasQueue ? 'waitingList' : 'booking',
    block: reason ? { reason } : undefined,
    bookingLimit: course.places,
    bookingsCount: taken,
    waitingCount,
    notBefore: now < opensAt(session) ? opensAt(session) : undefined,
  };
}

/** A session as the API describes it. */
export function toSeance(world: World, session: Session) {
  const { id, club, course, courseKey, starts, ends, coach, room, court } = session;
  const { motif, tint, calories, intensity } = course;
  const look = { tint, ground: 'deep', aspect: 1.3 } as const;
  // A court period takes its room and activity ids from the court; a class uses the room's name
  // and the course key instead. Only a class has a templateCourseId, the id under which a course
  // is a favourite.
  return {
    id,
    name: inLanguage(club, course.name),
    starts,
    ends,
    isLive: course.isLive ?? false,
    dates: course.isLive ? { starts, ends } : undefined,
    seanceType: court ? 'ressource' : 'class',
    bookable: toBookable(world, session),
    provider: club.record.provider,
    club: { id: club.record.id, name: club.record.name },
    vlClub: { id: club.record.id },
    room: { id: court?.id ?? room, name: room },
    activity: { id: court?.activityId ?? courseKey },
    coach: coach?.name,
    coachPicture: coach && avatarPicture(coach.name, coach.gender),
    display: {
      picture: typeof motif === 'string' ? figurePicture(motif, look) : iconPicture(motif, look),
      color: tints[tint].slice(1),
    },
    description: { calories, intensity, detail: course.detail?.[club.language] },
    templateCourseId: court ? undefined : templateIdOf(courseKey),
  };
}
