/*
 * Lists a club's forms and keeps the sheets that a member fills in from them. Forms are worked out
 * anew from the questionnaires on each request, while sheets stay in a map per member. A sheet
 * starts as a draft with the form's name and content, takes answers through PATCH and is submitted
 * by another PATCH. Lists leave out the long parts, which come with a single sheet.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { type Club, clubIdOf } from '../../data/clubs.ts';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, text } from '../../http/input.ts';
import { requireClub, requireOwnClub } from '../../http/membership.ts';
import { refuse } from '../../http/refusal.ts';
import { daysFromNow, toIso } from '../../kit/calendar.ts';
import { idOf, newId } from '../../kit/ids.ts';
import { inLanguage } from '../../kit/language.ts';
import { perMember } from '../../kit/state.ts';
import type { Athlete, World } from '../../world.ts';
import { type FormElement, type Questionnaire, questionnaires } from './questionnaires.ts';

/**
 * One entry for each form element, by position, and null where there is no answer. The value is a
 * text, or an array for chosen options.
 */
const answers = z
  .array(z.object({ value: z.union([z.string().max(5_000), z.array(text)]) }).nullable())
  .max(200);
/**
 * One PATCH does one thing. The union takes the first schema that fits and drops unknown keys, so
 * a body with both answers and a status counts as answers alone.
 */
const change = z.union([z.object({ answers }), z.object({ status: z.literal('submitted') })]);

type Sheet = Pick<Questionnaire, 'name' | 'content'> & {
  id: string;
  status: 'draft' | 'sent' | 'submitted';
  openedDate: string;
  submittedDate?: string;
  answers: z.output<typeof answers>;
};

/**
 * The club is part of the id, so the same questionnaire has another id in each club. The ids must
 * come out the same on every call, because a POST looks for one that an earlier GET gave out.
 */
const formsOf = (club: Club) =>
  Object.entries(club.size === 'small' ? {} : inLanguage(club, questionnaires)).map(
    ([key, form]) => ({ id: idOf('customForm', club.record.id, key), ...(form as Questionnaire) }),
  );

const firstOption = ({ options }: FormElement) => (options ? { value: options.slice(0, 1) } : null);

/** The member's sheets in all clubs, by id. */
const sheetsOf = perMember((world, athlete) => {
  const sheets = new Map<string, Sheet>();
  if (!athlete.hasHistory) return sheets;

  const club = requireClub(world, clubIdOf.harbourLane);
  const { goals, health, feedback } = questionnaires.en;
  // A submitted sheet has an answer for each element and was sent in on the evening after it was
  // opened: 360 gives 1 - 360, so 359 days ago. An open one has only its first element answered.
  const add = ({ name, content }: Questionnaire, openedDaysAgo: number, isSubmitted: boolean) => {
    const id = idOf('customFormAnswer', athlete.id, name);
    sheets.set(id, {
      id,
      name,
      content,
      status: isSubmitted ? 'submitted' : 'sent',
      openedDate: daysFromNow(world, club, -openedDaysAgo, '09:00'),
      submittedDate: isSubmitted ? daysFromNow(world, club, 1 - openedDaysAgo, '20:40') : undefined,
      answers: (isSubmitted ? content : content.slice(0, 1)).map(firstOption),
    });
  };
  add(health, 360, true);
  add(feedback, 120, true);
  add(goals, 3, false);
  return sheets;
});

const requireSheet = (world: World, athlete: Athlete, id: string): Sheet =>
  sheetsOf(world, athlete).get(id) ?? refuse(404, { resource: { type: 'CustomFormAnswer' } });

export const customForm = (world: World) =>
  new Hono<ClubEnv>().get('/', (c) => {
    const club = requireOwnClub(world, c.var.athlete, c.req.query('clubId'));
    return c.json(formsOf(club).map(({ content, ...form }) => form));
  });

export const customFormAnswer = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) =>
      c.json(
        [...sheetsOf(world, c.var.athlete).values()].map(({ content, answers, ...sheet }) => sheet),
      ),
    )
    .post('/', async (c) => {
      const { clubId, customFormId } = await readBody(
        c,
        z.object({ clubId: text, customFormId: text }),
      );
      const { name, content } =
        formsOf(requireOwnClub(world, c.var.athlete, clubId)).find(
          ({ id }) => id === customFormId,
        ) ?? refuse(404, { resource: { type: 'CustomForm' } });
      // The content is the questionnaire's own array, not a copy, so replace it rather than edit
      // it in place: other sheets share it.
      const sheet: Sheet = {
        id: newId(),
        name,
        content,
        status: 'draft',
        openedDate: toIso(world.now()),
        answers: [],
      };
      sheetsOf(world, c.var.athlete).set(sheet.id, sheet);
      return c.json(sheet, 201);
    })
    .get('/:id', (c) => c.json(requireSheet(world, c.var.athlete, c.req.param('id'))))
    .patch('/:id', async (c) => {
      const sheet = requireSheet(world, c.var.athlete, c.req.param('id'));
      const body = await readBody(c, change);
      // Without a status the last argument is false, which Object.assign skips, so saving answers
      // sets no submittedDate.
      Object.assign(sheet, body, 'status' in body && { submittedDate: toIso(world.now()) });
      return c.body(null, 204);
    })
    .delete('/:id', (c) => {
      const { id } = requireSheet(world, c.var.athlete, c.req.param('id'));
      sheetsOf(world, c.var.athlete).delete(id);
      return c.body(null, 204);
    });
