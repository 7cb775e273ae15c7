import type { Subject } from '../../subject.ts';
import { booking } from './booking.ts';
import { calendarEvent } from './calendarEvent.ts';
import { favoriteCourse } from './favoriteCourse.ts';
import { invitation } from './invitation.ts';
import { openSlot } from './openSlot.ts';
import { providerPages } from './providerPages.ts';
import { live, liveLink, names, seance } from './seance.ts';

export const planningSubject: Subject = {
  api: {
    booking,
    calendarEvent,
    class: names('class'),
    coach: names('coach'),
    'favorite/course': favoriteCourse,
    invitation,
    live,
    liveLink,
    openSlot,
    room: names('room'),
    seance,
  },
  pages: { provider: providerPages },
};
