/*
 * Tests booking through the HTTP interface, from finding a class to cancelling it. `visit` signs a
 * member in and returns helpers that send requests and look up classes by day and time. Visits
 * share a world only when they are given the same opened club; otherwise each test case starts
 * from a fresh one. The expected refusals depend on the demo timetable and on the clock's starting
 * point.
 */
import { expect, test } from 'vitest';
import { clubIdOf } from '../../data/clubs.ts';
import { openClub } from '../../openClub.ts';
import { addMember, findByEmail, findClub } from '../../world.ts';
import { bookingRightsOf } from './rights.ts';
import type { toSeance } from './toSeance.ts';

type Seance = ReturnType<typeof toSeance>;

const clubId = clubIdOf.harbourLane;
// The club's clock stands at 11:00 on this Monday.
const [monday, tuesday, thursday, friday] = ['06', '07', '09', '10'].map((day) => `2030-05-${day}`);

async function visit(email: string, opened = openClub()) {
  const send = await opened.as(email);
  const classesOn = async (day: string, clubs: string = clubId): Promise<Seance[]> =>
    (await send(`GET seance?clubs=${clubs}&date_min=${day}T00:00:00`)).body;
  // The cast holds only when a class starts at that time. Otherwise the result is undefined, and
  // `book` fails as it reads the id.
  const at = async (day: string, time: string) =>
    (await classesOn(day)).find(({ starts }) => starts.includes(time)) as Seance;
  const book = async (day: string, time: string, waiting = false) =>
    send('POST booking', { seance: { id: (await at(day, time)).id, vlClubId: clubId }, waiting });
  return { ...opened, send, classesOn, at, book };
}

test('the last place goes to one member, and to the next in line when it is given back', async () => {
  const opened = openClub();
  addMember(opened.club.world, {
    email: 'kim@club.test',
    firstname: 'Kim',
    lastname: 'Lee',
    clubIds: [clubId],
  });
  // All three get the same opened club, as they have to compete for the same places.
  const [lea, sam, kim] = await Promise.all(
    ['lea', 'sam', 'kim'].map((name) => visit(`${name}@club.test`, opened)),
  );

  const held = await lea.book(tuesday, '12:15');
  expect(held).toMatchObject({ status: 201, body: { waiting: false } });
  expect((await sam.at(tuesday, '12:15')).bookable.type).toBe('waitingList');
  expect((await sam.book(tuesday, '12:15')).body.reason).toBe('FULL_BEFORE');
  const first = (await sam.book(tuesday, '12:15', true)).body;
  const second = (await kim.book(tuesday, '12:15', true)).body;
  expect((await kim.send(`GET booking/${second.id}`)).body.waitingRanking).toBe(2);

  // Someone else's booking is reported as not found, so the answer doesn't reveal that it exists.
  expect((await sam.send(`DELETE booking/${held.body.id}`)).status).toBe(404);
  expect((await lea.send(`DELETE booking/${held.body.id}`)).status).toBe(204);
  // Sam moves up within the same booking: the id stays and only `waiting` changes.
  expect((await sam.send('GET booking')).body).toEqual([{ ...first, waiting: false }]);
  expect((await kim.send(`GET booking/${second.id}`)).body.waitingRanking).toBe(1);
});

test('a booking takes a ticket, which only a cancellation in time brings back', async () => {
  const { club, book, send, clock } = await visit('lea@club.test');
  const { world } = club;
  const [lea, harbourLane] = [findByEmail(world, 'lea@club.test'), findClub(world, clubId)];
  // This is the live object that the ledger changes, so `tickets` can be read again after each
  // request without a new lookup.
  const rights = lea && harbourLane && bookingRightsOf(world, lea, harbourLane);
  const [early, late] = [await book(friday, '18:15'), await book(thursday, '18:15')];
  expect(rights?.tickets).toBe(4);
  // Moves the clock to Tuesday 23:00, 43 and a quarter hours before the Thursday class.
  clock.now += 36 * 3_600_000;
  expect((await send(`DELETE booking/${late.body.id}`)).body.reason).toBe('TOO_LATE_TO_CANCEL');
  // Back on Monday 11:00, the Friday class is more than 103 hours away, and its ticket is the one
  // that returns.
  clock.now -= 36 * 3_600_000;
  await send(`DELETE booking/${early.body.id}`);
  expect(rights?.tickets).toBe(5);
});

test.each([
  ['lea', monday, '09:30', 'PAST_CLASS'],
  ['lea', tuesday, '09:30', 'ALREADY_BOOKED'],
  ['lea', tuesday, '08:00', 'NO_BOOKING'],
  ['lea', tuesday, '16:00', 'CONTACT_DEBT'],
  ['lea', tuesday, '18:30', 'FULL_BEFORE'],
  ['lea', friday, '19:45', 'TOO_EARLY_TO_BOOK'],
  ['lea', tuesday, '20:30', 'MISSING_SUBSCRIPTION_REQUIREMENT'],
  ['sam', tuesday, '18:15', 'MISSING_SUBSCRIPTION_REQUIREMENT'],
])('%s is refused on %s at %s: %s', async (name, day, time, reason) => {
  const { book } = await visit(`${name}@club.test`);
  // Waiting is accepted in each case, so `FULL_BEFORE` here comes from a class that has no place
  // even for someone willing to queue.
  expect((await book(day, time, true)).body.reason).toBe(reason);
});

test('a class with a weekly limit can be booked again in the next week', async () => {
  const { book } = await visit('sam@club.test');
  await book(tuesday, '11:15');
  expect((await book(friday, '11:15')).body.reason).toBe('WEEK_LIMIT_REACHED');
  // A Monday, six days after the first booking: the limit follows the calendar week and not a span
  // of seven days.
  expect((await book('2030-05-13', '11:15')).status).toBe(201);
});

test('a booked court is no longer offered, and shows among the bookings', async () => {
  const { send } = await visit('sam@club.test');
  const search = async () =>
    (await send(`GET openSlot?clubs=${clubId}&dateMin=${tuesday}`)).body[0];
  const { resource, activities, timeSlots } = await search();
  // Splits off the first slot, so that the later comparison shows that this one has gone and the
  // rest are unchanged.
  const [{ startTime, duration }, ...others] = timeSlots;
  const slot = {
    clubId,
    resourceId: resource.id,
    activityId: activities[0].id,
    startDate: startTime,
    length: duration,
  };
  const { body } = await send('POST openSlot', slot);
  expect((await search()).timeSlots).toEqual(others);
  expect((await send(`GET seance/${body.seance.id}?clubId=${clubId}`)).body.name).toBe('Squash');
});

// The times lie just after and just before midnight and in the middle of the night, where a gap
// between sessions would show. The comparison works on text, as ISO times of equal format sort by
// time.
test.each(['00:00:01', '03:30:00', '23:59:59'])('a class is on air at %s', async (time) => {
  const { send } = await visit('sam@club.test');
  const now = `${tuesday}T${time}`;
  const [first] = (await send(`GET live?clubs=${clubId}&date_min=${now}`)).body;
  expect(first.dates.starts < now && now < first.dates.ends).toBe(true);
});

test('a member sees the classes of their own clubs only', async () => {
  const { classesOn, send } = await visit('ben@club.test');
  const classes = await classesOn(friday, `${clubId},${clubIdOf.summitWorks}`);
  expect(classes).toHaveLength(300);
  // The id is made of the club, the day and a position, so it belongs to `harbourLane` in both
  // requests. Paired with the other club it is not found; paired with its own club it is refused
  // with 403.
  const seance = { id: `${clubId}_${friday}_0`, vlClubId: clubIdOf.summitWorks };
  expect((await send('POST booking', { seance })).status).toBe(404);
  expect((await send('POST booking', { seance: { ...seance, vlClubId: clubId } })).status).toBe(
    403,
  );
});
