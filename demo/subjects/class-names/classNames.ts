/*
 * Answers with one kind of name from the table in names.ts. Ids contain the name's place in its
 * list, so reordering a list gives existing ids to other names.
 */
import { Hono } from 'hono';
import type { ClubEnv } from '../../http/access.ts';
import { namesByClub } from './names.ts';

/** The names of classes, coaches or rooms, for the clubs of `?club=id,id`. */
export const classNames = (kind: 'class' | 'coach' | 'room') => () =>
  new Hono<ClubEnv>().get('/', (c) => {
    const clubIds = new Set((c.req.query('club') ?? '').split(','));
    const names = Object.entries(namesByClub)
      .filter(([clubId]) => clubIds.has(clubId))
      .flatMap(([clubId, lists]) =>
        lists[kind].map((name, place) => ({
          id: `${clubId}-${kind}-${place}`,
          name,
          club: clubId,
        })),
      );
    // Clubs follow the table's order, not the query's, and unknown ids add nothing.
    return c.json(names);
  });
