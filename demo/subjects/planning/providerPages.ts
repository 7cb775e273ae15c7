/*
 * Serves the HTML pages on which a member of a provider's club sees and books classes, and a plain
 * sign-up page for outdoor courses. Each request to the two booking pages first identifies the
 * visitor, then carries out a posted booking or cancellation, and only then reads the sessions, so
 * the page shows the state after the change. The bookings live in the ledger, and the booking
 * rules decide whether a change is allowed.
 */
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import type { Club } from '../../data/clubs.ts';
import { requireClub } from '../../http/membership.ts';
import { page } from '../../http/page.ts';
import { Refusal, refuse } from '../../http/refusal.ts';
import { addDays, today } from '../../kit/calendar.ts';
import { inLanguage } from '../../kit/language.ts';
import { type Athlete, findClient, type World } from '../../world.ts';
import { checkBooking, checkCancellation } from './bookingRules.ts';
import { addEntry, attendanceOf, entriesOf, removeEntry } from './ledger.ts';
import { requireSession } from './seance.ts';
import { byStart, type Session, timetableOf } from './timetable.ts';
import { wallClockOf } from './wallClock.ts';

/**
 * Comes from requireVisitor, so the functions that take it rely on the member belonging to the
 * club and do not check again.
 */
type Visitor = { club: Club; athlete: Athlete };

/**
 * The keys planningResamania and booking are also the paths of the two pages, which look up their
 * titles by path.
 */
const textsOf = (club: Club) =>
  inLanguage(club, {
    en: {
      planningResamania: 'This week’s classes',
      booking: 'My bookings',
      book: 'Book',
      cancel: 'Cancel',
      full: 'Full',
      none: 'Nothing booked yet.',
      refused: 'That was not possible. Please ask at reception.',
      outdoors: 'Out and about',
      meeting:
        'Runs and swims start from our front door. Friends are welcome, and it costs nothing.',
      signUp: 'Put your name on the list at reception, so that we know whom to wait for.',
    },
    fr: {
      planningResamania: 'Les cours de la semaine',
      booking: 'Mes réservations',
      book: 'Réserver',
      cancel: 'Annuler',
      full: 'Complet',
      none: 'Aucune réservation pour le moment.',
      refused: 'Cela n’a pas été possible. Renseignez-vous à l’accueil.',
      outdoors: 'En plein air',
      meeting:
        'Les sorties partent de l’entrée du club. Elles sont gratuites et ouvertes à vos amis.',
      signUp: 'Inscrivez-vous sur la liste de l’accueil, pour que nous sachions qui attendre.',
    },
  });

const style = html`<style>
  form { display: flex; align-items: center; gap: 1rem; min-height: 3.4rem; border-bottom: 1px solid #8884 }
  form span { flex: 1 }
  h2 { margin-bottom: 0 }
  h2::first-letter { text-transform: uppercase }
  button { font: inherit; padding: 0.5rem 1rem; border: 0; border-radius: 0.6rem; background: #6d28d9; color: #fff }
  button.held, button:disabled { background: #8883; color: inherit }
</style>`;

/** The provider knows a member by the three ids that the app puts into the address. */
function requireVisitor(world: World, c: Context): Visitor {
  const { clubId = '', athleteId = '', clientId } = c.req.query();
  const athlete = world.athletes.get(athleteId);
  const client = findClient(world, athleteId, clubId);
  const club = requireClub(world, clubId);
  // All three ids have to fit together: the member exists, is a client of this club, and that
  // client has the given clientId. A mismatch and a club of another provider end in the same 403.
  const isKnown = athlete && client && client.clientId === clientId;
  return isKnown && club.record.provider === 'heitz' ? { club, athlete } : refuse(403);
}

function listSessions(world: World, { club, athlete }: Visitor, sessions: Session[]) {
  const texts = textsOf(club);
  const held = entriesOf(world, athlete).map(({ session }) => session.id);
  // A date without a time is parsed as midnight UTC. Formatting it in UTC too keeps the heading on
  // that day, where a zone west of UTC would show the day before.
  const dayFormat = new Intl.DateTimeFormat(club.language, {
    weekday: 'long',
    day: 'numeric',
    month: 'long',
    timeZone: 'UTC',
  });
  return sessions.map((session, place) => {
    const day = session.starts.slice(0, 10);
    // Compares with the previous session only, so the list must come grouped by day. The first
    // session has no predecessor and therefore always gets a heading.
    const isFirstOfDay = !sessions[place - 1]?.starts.startsWith(day);
    // Applies only to sessions the member does not hold. A held one shows the cancel button even
    // when the class is full.
    const unheld = attendanceOf(world, session).isFull
      ? html`<button disabled>${texts.full}</button>`
      : html`<button>${texts.book}</button>`;
    return html`${isFirstOfDay && html`<h2>${dayFormat.format(new Date(day))}</h2>`}
      <form method="post">
        <input type="hidden" name="session" value="${session.id}">
        <b>${session.starts.slice(11, 16)}</b><span>${inLanguage(club, session.course.name)}</span>
        ${held.includes(session.id) ? html`<button class="held">${texts.cancel}</button>` : unheld}
      </form>`;
  });
}

/** Books a session, or cancels it when it is booked. Returns false when that is refused. */
function toggleBooking(world: World, { club, athlete }: Visitor, sessionId: string): boolean {
  // Stands outside the try, so an unknown session is refused as a request and does not turn into
  // the notice on the page.
  const session = requireSession(world, athlete, sessionId, club.record.id);
  const entry = entriesOf(world, athlete).find((held) => held.session.id === sessionId);
  try {
    // Only the check runs inside the try; the ledger changes after it has passed, so a refusal
    // leaves the bookings as they were. Errors other than a Refusal are thrown on.
    if (entry) checkCancellation(world, entry);
    else checkBooking(world, athlete, session, false);
  } catch (error) {
    if (error instanceof Refusal) return false;
    throw error;
  }
  if (entry) removeEntry(world, athlete, entry);
  else addEntry(world, athlete, session);
  return true;
}

const sessionsOfPage = {
  // Covers today and the six days after it. Courses without a number of places are left out, as
  // are court periods and stream hours, which the timetable keeps in lists of their own.
  planningResamania: (world: World, { club }: Visitor) =>
    Array.from({ length: 7 }, (_, days) => addDays(today(world, club), days))
      .flatMap((day) => timetableOf(world, club, day).classes)
      .filter(({ course }) => course.places),
  // The ledger holds the member's bookings in all clubs, hence the filter. It compares club
  // objects, not ids. The sort works on a new array and leaves the ledger's order alone.
  booking: (world: World, { club, athlete }: Visitor) =>
    entriesOf(world, athlete)
      .map(({ session }) => session)
      .filter((session) => session.club === club)
      .sort(byStart),
};

/** The web pages of a provider whose planning the app cannot show, and of outside bookings. */
export function providerPages(world: World) {
  // Needs only a club, not a visitor: toSeance links here with nothing but the clubId.
  const pages = new Hono().get('/sign-up', (c) => {
    const club = requireClub(world, c.req.query('clubId'));
    const { outdoors, meeting, signUp } = textsOf(club);
    return c.html(page(outdoors, html`<p>${meeting}</p><p>${signUp}</p>`, club.language));
  });

  // Each path is also a key of sessionsOfPage and of the texts, so a further page needs an entry
  // in both.
  for (const path of ['planningResamania', 'booking'] as const) {
    pages.on(['GET', 'POST'], `/${path}`, async (c) => {
      const visitor = requireVisitor(world, c);
      // On a GET the first operand is false, so nothing is toggled. A form without a session field
      // asks for the id "undefined", which matches no session and is refused.
      const isRefused =
        c.req.method === 'POST' &&
        !toggleBooking(world, visitor, String((await c.req.parseBody()).session));
      const texts = textsOf(visitor.club);
      const now = wallClockOf(world, visitor.club);
      // Read after the toggle, so that the buttons reflect it. Both times are texts on the club's
      // clock, and a class that starts at this very second is already left out.
      const sessions = sessionsOfPage[path](world, visitor).filter(({ starts }) => starts > now);
      const content = html`${style}${isRefused && html`<p role="alert">${texts.refused}</p>`}
        ${sessions.length > 0 ? listSessions(world, visitor, sessions) : html`<p>${texts.none}</p>`}`;
      return c.html(page(texts[path], content, visitor.club.language));
    });
  }
  return pages;
}
