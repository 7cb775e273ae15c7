/*
 * Tours the timetable: booking a class and trying to cancel it, the lists of bookings and past
 * workouts, live classes, court slots, and the screens for empty or failing data. Rounds that need
 * a club with other features, such as courts or an outside schedule, name another club. Answers
 * given on a round hold from its start, while those given as a step hold from that point on, which
 * lets a screen load well first and fail afterwards.
 */
import { answered, back, type Round, refused } from '../touring/Round.ts';

/**
 * `class-failed` opens the class once with the club's own response, goes back, and only then has
 * `GET seance` refused with 404. No later step lifts that with `null`, so it is still in place at
 * `day-failed`, which sets no answer itself and expects 'Try again' too. `live-offline` closes the
 * round because its fault would also cut off whatever came next. An empty list from `answered([])`
 * is a success, so `no-live` shows a message of its own and no 'Try again'.
 */
export const rounds: Round[] = [
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'today', go: [{ link: 'planning' }], shows: 'Technique Clinic' },
      { name: 'evening', go: [{ scroll: 700 }], shows: 'Reformer Pilates' },
      { name: 'class', go: ['Reformer Pilates'], shows: 'Book my class' },
      { name: 'booked', go: ['Book my class'], shows: 'Cancel my booking' },
      { name: 'cancel', go: ['Cancel my booking'], shows: 'Cancel my booking?' },
      { name: 'too-late', go: ['Confirm'], shows: 'It is too late to cancel.' },
      { name: 'names', go: ['Continue', 'Back', 'Classes'], shows: 'Barbell Strength' },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'upcoming', go: ['Booking'], shows: ['Tomorrow', 'Candlelit Yin'] },
      { name: 'waiting', go: ['Waiting list'], shows: 'participants ahead of you' },
      { name: 'past', go: [back, 'Past'], shows: 'Row Crew' },
      { name: 'workouts', go: ['Training'], shows: '2026' },
      { name: 'live', go: [back, 'Planning Live'], shows: 'Desk Break' },
      { name: 'on-air', go: ['Studio Stream'], shows: 'Watch live' },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'halleVapeur',
    onPhone: true,
    stops: [
      { name: 'courts', go: [{ link: 'planning' }, 'Book a slot'], shows: 'Squash' },
      { name: 'times', go: ['Search', 'Select your time slot'], shows: '60 minutes' },
      { name: 'court', go: ['60 minutes'], shows: 'Choose your playground' },
      { name: 'clubs', go: [back, 'Club'], shows: 'Add all clubs' },
    ],
  },
  {
    member: 'sam@club.test',
    club: 'harbourLane',
    answers: { 'GET live': answered([]) },
    stops: [
      { name: 'no-bookings', go: ['Booking'], shows: 'No booking found' },
      { name: 'no-live', go: [back, 'Planning Live'], shows: 'No Live classes this week' },
      { name: 'no-match', go: [{ link: 'planning' }, 'Favorite'], shows: 'Reset my filters' },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    stops: [
      {
        name: 'class-failed',
        go: [
          { link: 'planning' },
          'Technique Clinic',
          back,
          { answers: { 'GET seance': refused(404) } },
          'Technique Clinic',
        ],
        shows: 'Try again',
      },
      {
        name: 'day-failed',
        go: [back, 'Club', 'Halle Vapeur', 'Apply'],
        shows: 'Try again',
      },
      {
        name: 'workouts-failed',
        go: ['Home', { answers: { 'GET calendarEvent': refused(403) } }, 'Booking', 'Training'],
        shows: 'Try again',
      },
      {
        name: 'live-offline',
        go: [back, { faults: { offline: true } }, 'Planning Live'],
        shows: 'No internet connection',
      },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'atelierGaronne',
    onPhone: true,
    stops: [
      { name: 'provider', go: ['Schedule'], shows: 'Schedule' },
      { name: 'provider-bookings', go: [back, 'Booking'], shows: 'Booking' },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'halleVapeur',
    onPhone: 'only',
    stops: [
      {
        name: 'external-link',
        go: [{ link: 'planning' }, 'Booking', 'Garer son vélo'],
        shows: 'Booking',
      },
    ],
  },
];
