import type { Subject } from '../../subject.ts';
import { booking } from './booking.ts';
import { favoriteCourse } from './favoriteCourse.ts';
import { openSlot } from './openSlot.ts';
import { live, liveLink, names, seance } from './seance.ts';

export const planningSubject: Subject = {
  api: {
    booking,
    class: names('class'),
    coach: names('coach'),
    'favorite/course': favoriteCourse,
    live,
    liveLink,
    openSlot,
    room: names('room'),
    seance,
  },
};
