/*
 * Publishes PDFs under unguessable names and lists a member's written assessments as links to such
 * files. publishPdf stores the lines under a new name and returns the address, and the file route
 * later turns the stored lines into a PDF. The map of files belongs to a world and is shared by
 * all its members.
 */
import { Hono } from 'hono';
import type { ClubEnv } from '../../http/access.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { ownAddress } from '../../http/ownAddress.ts';
import { refuse } from '../../http/refusal.ts';
import { idOf, newId } from '../../kit/ids.ts';
import { inLanguage } from '../../kit/language.ts';
import { type PdfLine, pdfResponse } from '../../kit/pdf.ts';
import { perClient, perWorld } from '../../kit/state.ts';
import type { World } from '../../world.ts';

const filesOf = perWorld(() => new Map<string, PdfLine[]>());

/** Returns the address of a new PDF. A browser opens it without a session, so nobody can guess it. */
export function publishPdf(
  world: World,
  title: string,
  subtitle: string,
  lines: PdfLine[],
): string {
  const name = `${newId()}.pdf`;
  // Only the lines are kept; the PDF is made when it is requested. The default gap of 10 stands
  // before the spread, so a line with its own spaceAbove keeps that.
  filesOf(world).set(name, [
    { text: title, size: 20, isBold: true },
    { text: subtitle },
    ...lines.map((line) => ({ spaceAbove: 10, ...line })),
  ]);
  return ownAddress(`assessment-files/${name}`);
}

/**
 * There is no athlete here and no membership check: knowing the name is what opens a file.
 */
export const assessmentFiles = (world: World) =>
  new Hono().get('/:name', (c) =>
    pdfResponse(filesOf(world).get(c.req.param('name')) ?? refuse(404)),
  );

/** Each is its title, followed by its paragraphs. */
const writings = {
  en: [
    [
      'Your first assessment',
      'Good general mobility, with some stiffness in the ankles and the upper back.',
      'The left knee drifts inwards at the bottom of a squat: stay above parallel for now.',
      'We agreed on three sessions a week and on five kilos less within the year.',
    ],
    [
      'Six-month review',
      'Plank: from 40 seconds to 1 minute 35. Rowing, 2 km: 48 seconds faster.',
      'Next: add a second strength session, and keep one yoga class for recovery.',
    ],
  ],
  fr: [
    [
      'Votre bilan d’entrée',
      'Bonne mobilité générale, avec un peu de raideur aux chevilles et dans le haut du dos.',
      'Le genou gauche rentre en bas du squat : restez au-dessus de la parallèle pour l’instant.',
      'Nous visons trois séances par semaine et cinq kilos de moins dans l’année.',
    ],
    [
      'Point à six mois',
      'Gainage : de 40 secondes à 1 minute 35. Rameur, 2 km : 48 secondes de mieux.',
      'La suite : une deuxième séance de force, et un cours de yoga pour récupérer.',
    ],
  ],
};

/**
 * Each call of publishPdf adds another file with another address. The list therefore relies on
 * perClient to keep its first result, or every GET would store the same documents again.
 */
const documentsOf = perClient((world, athlete, club) => {
  if (!athlete.hasHistory) return [];
  const subtitle = `${athlete.firstname} ${athlete.lastname} – ${club.record.name}`;
  // The first text of a writing is its title and also goes into the id, so titles have to differ
  // within a language.
  return inLanguage(club, writings).map(([name = '', ...paragraphs]) => ({
    id: idOf('report', athlete.id, club.record.id, name),
    name,
    url: publishPdf(
      world,
      name,
      subtitle,
      paragraphs.map((text) => ({ text })),
    ),
  }));
});

export const report = (world: World) =>
  new Hono<ClubEnv>().get('/', (c) => {
    const club = requireOwnClub(world, c.var.athlete, c.req.query('clubId'));
    return c.json(documentsOf(world, c.var.athlete, club));
  });
