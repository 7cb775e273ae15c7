/*
 * Supplies the coaches and room names from which the timetable is built. A coach's position in the
 * list matters twice: it sets the gender, and the timetable picks coaches by index.
 */
import { type Club, clubIdOf } from '../../data/clubs.ts';
import { inLanguage } from '../../kit/language.ts';
import type { RoomKind } from './courses.ts';

export type Coach = { name: string; gender: 'female' | 'male' };

/** The names alternate, a woman first. */
const team = (names: string): Coach[] =>
  names.split(/,\s+/).map((name, place) => ({ name, gender: place % 2 ? 'male' : 'female' }));

/**
 * Inserting a name in the middle flips the gender of those after it and changes who gives which
 * class. The split takes any white space after a comma, so a list may run over several lines.
 */
const teams: Record<string, Coach[]> = {
  [clubIdOf.harbourLane]: team(
    'Megan Price, Kofi Mensah, Anya Sharma, Tom Garrick, Jess Okoro, Rafi Lund',
  ),
  [clubIdOf.halleVapeur]: team(
    'Camille Roussel, Yanis Haddad, Sofia Lund, Bruno Keller, Awa Cissé, Léo Marin',
  ),
  // Each club writes the same name in its own way.
  [clubIdOf.preau]: team('CAMILLE ROUSSEL, Paul-Émile Garnier'),
  [clubIdOf.quaiNeuf]: team('Maëlle Tanguy, Erwan Le Goff, Sofia Lund'),
  [clubIdOf.atelierGaronne]: team('Inès Darrieux, Otto Brenner'),
  [clubIdOf.canopee]: team('Aïcha Diop, Louis Verne'),
  [clubIdOf.salaNorte]: team('Nerea Ibarra, Iker Salcedo'),
  [clubIdOf.casaDoCais]: team('Rita Queirós, Nuno Vilela'),
  [clubIdOf.antenne]: team('Aïcha Diop, Noé Chabert'),
  [clubIdOf.summitWorks]: team(
    `Alice Thorne, Ravi Menon, Bryony Cole, Sean Mulvey, Chioma Eze, Gareth Pugh, Dana Kovac,
    Yusuf Demir, Erin Sayle, Marco Conti, Fern Ashby, Noel Baptiste, Gita Rao, Lewis Hurst`,
  ),
};

/**
 * For an empty list the timetable's index is NaN, which yields no coach and no error.
 */
export const coachesOf = (club: Club): Coach[] => teams[club.record.id] ?? [];

/** How a provider says that a class has no room. */
export const noRoom = '(default)';

/**
 * The marker for no room is returned untranslated, because names recognises it by comparing with
 * noRoom. Other kinds get their name in the club's language.
 */
export const roomOf = (club: Club, kind: RoomKind): string =>
  kind === 'none'
    ? noRoom
    : inLanguage(club, {
        en: { studio: 'Studio', cycle: 'Engine Room', floor: 'Boathouse', calm: 'Loft' },
        fr: { studio: 'Studio', cycle: 'Salle cardio', floor: 'Grande halle', calm: 'Mezzanine' },
        es: { studio: 'Sala 1', cycle: 'Sala de ciclo', floor: 'Nave', calm: 'Sala 2' },
        pt: { studio: 'Estúdio', cycle: 'Sala de cardio', floor: 'Armazém', calm: 'Varanda' },
      })[kind];
