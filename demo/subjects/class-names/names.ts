/*
 * Holds the names of classes, coaches and rooms for each club, keyed by club id, for classNames.ts
 * to filter and number. Spellings differ between clubs on purpose of the data: 'yoga ' with a
 * space at the end in one list is 'Yoga' in others, so tidying them would remove the variety. Add
 * new names at the end of a list, because the place of a name is part of its id.
 */
import { clubIdOf } from '../../data/clubs.ts';

/**
 * The three keys are also the values of `kind` in classNames.ts, which uses them to pick a list,
 * so the two must change together.
 */
type ClubNames = { class: string[]; coach: string[]; room: string[] };

/** What is taught where and by whom. Each club writes the same name in its own way. */
export const namesByClub: Record<string, ClubNames> = {
  [clubIdOf.halleVapeur]: {
    class: ['Yoga', 'Pilates', 'Cardio boxe', 'Vélo en salle', 'Renfo express', 'Stretching'],
    coach: ['Camille Roussel', 'Yanis Haddad', 'Sofia Lund', 'Bruno Keller'],
    room: ['Grande halle', 'Mezzanine', 'Salle vélo'],
  },
  [clubIdOf.preau]: {
    class: ['yoga ', 'Pilates', 'Gym douce', 'Circuit training'],
    coach: ['CAMILLE ROUSSEL', 'Paul-Émile Garnier'],
    room: ['Cour couverte', 'Salle 2'],
  },
  [clubIdOf.quaiNeuf]: {
    class: ['Aviron indoor', 'Yoga', 'Natation', 'Gainage'],
    coach: ['Maëlle Tanguy', 'Sofia Lund'],
    room: ['Ponton', 'Bassin', 'Studio'],
  },
  [clubIdOf.atelierGaronne]: {
    class: ['Haltérophilie', 'Mobilité', 'Kettlebell'],
    coach: ['Otto Brenner'],
    room: ['Plateau'],
  },
  [clubIdOf.canopee]: {
    class: ['Yoga', 'Barre au sol', 'Escalade', 'Méditation'],
    coach: ['Aïcha Diop', 'Louis Verne'],
    room: ['Serre', 'Mur'],
  },
  [clubIdOf.harbourLane]: {
    class: ['Spin', 'Yoga', 'Boxing', 'Core & Coffee'],
    coach: ['Megan Price', 'Kofi Mensah'],
    room: ['Loft', 'Boathouse'],
  },
  [clubIdOf.salaNorte]: {
    class: ['Ciclo', 'Yoga', 'Fuerza', 'Baile'],
    coach: ['Nerea Ibarra'],
    room: ['Sala 1', 'Sala 2'],
  },
  [clubIdOf.casaDoCais]: {
    class: ['Pilates', 'Surf em seco', 'Yoga'],
    coach: ['Rita Queirós'],
    room: ['Varanda'],
  },
  [clubIdOf.antenne]: {
    class: ['Yoga', 'Pause active'],
    coach: ['Aïcha Diop'],
    room: ['En direct'],
  },
};
