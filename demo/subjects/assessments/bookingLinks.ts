/*
 * Lists a club's assessment appointments as links and serves the page behind each of them. Nothing
 * is stored: both routes call offersOf anew, and the position in its array, written into the
 * address, leads from one to the other. The list asks for membership of the club, the page only
 * for a club that exists.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import type { Club } from '../../data/clubs.ts';
import type { ClubEnv } from '../../http/access.ts';
import { requireClub, requireOwnClub } from '../../http/membership.ts';
import { ownAddress } from '../../http/ownAddress.ts';
import { page } from '../../http/page.ts';
import { refuse } from '../../http/refusal.ts';
import { idOf } from '../../kit/ids.ts';
import { inLanguage } from '../../kit/language.ts';
import type { World } from '../../world.ts';

/**
 * Put a new offer at the end, in both languages: one inserted earlier would shift the positions,
 * and links already handed out would open a different offer.
 */
const offers = {
  en: [
    {
      title: 'Full assessment (45 min)',
      text: 'A coach takes your measurements, tests your mobility, strength and stamina, and sets goals with you.',
      hours: 'Monday to Friday, 8:00 to 19:00. Ask at the reception for the next free time.',
    },
    {
      title: 'Progress check (20 min)',
      text: 'A body analysis and a short talk about what to change. Come before you train, not after.',
      hours:
        'Tuesday, Thursday and Saturday mornings. Ask at the reception for the next free time.',
    },
  ],
  fr: [
    {
      title: 'Bilan complet (45 min)',
      text: 'Un coach prend vos mesures, teste mobilité, force et endurance, puis fixe vos objectifs avec vous.',
      hours: 'Du lundi au vendredi, de 8 h à 19 h. Demandez le prochain créneau à l’accueil.',
    },
    {
      title: 'Point d’étape (20 min)',
      text: 'Une analyse corporelle et un court échange sur la suite. Venez avant votre séance.',
      hours: 'Mardi, jeudi et samedi matin. Demandez le prochain créneau à l’accueil.',
    },
  ],
};

const offersOf = (club: Club) => (club.size === 'small' ? [] : inLanguage(club, offers));

export const bookingBilanLink = (world: World) =>
  new Hono<ClubEnv>().get('/', (c) => {
    const club = requireOwnClub(world, c.var.athlete, c.req.query('clubId'));
    return c.json(
      offersOf(club).map(({ title }, place) => ({
        id: idOf('bookingBilanLink', club.record.id, place),
        title,
        link: ownAddress(`assessment-booking/${club.record.id}/${place}`),
      })),
    );
  });

export const assessmentBookingPage = (world: World) =>
  new Hono().get('/:clubId/:place', (c) => {
    const club = requireClub(world, c.req.param('clubId'));
    // A position that isn't in the array gives undefined, be it '2', '-1' or a word that Number
    // turns into NaN. It also catches each position at a small club, whose array is empty.
    const { title, text, hours } = offersOf(club)[Number(c.req.param('place'))] ?? refuse(404);
    // The html tag escapes what is put in, so a club name with & or < shows up as plain text.
    const content = html`<p>${text}</p><h2>${club.record.name}</h2><p>${hours}</p>`;
    return c.html(page(title, content, club.language === 'fr' ? 'fr' : 'en'));
  });
