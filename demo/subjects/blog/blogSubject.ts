/*
 * Serves the blog: reading articles, commenting, and reporting a comment. All three routes work on
 * the objects from `articlesOf` and change them in place, so a post or report shows in the next
 * read. Access is checked first, through `requireOwnClub` where the request names a club and
 * through the reader's own clubs where it doesn't.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, text } from '../../http/input.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { refuse } from '../../http/refusal.ts';
import { toIso } from '../../kit/calendar.ts';
import { newId } from '../../kit/ids.ts';
import type { Subject } from '../../subject.ts';
import { type Athlete, clubsOf, type World } from '../../world.ts';
import { type Article, articlesOf, type Message } from './articles.ts';

/**
 * Replaces the comments by their number, which keeps the lists of reporters out of the answer.
 */
const toSummary = ({ messages, ...article }: Article) => ({
  ...article,
  messageCount: messages.length,
});

/**
 * Shaped for one reader: the set of reporters becomes a yes or no about that reader, so nobody
 * learns who else reported. For a comment by the club the three author fields are undefined, and
 * JSON drops them.
 */
const toComment = ({ author, reporterIds, ...message }: Message, reader: Athlete) => ({
  ...message,
  athleteId: author?.id,
  clientFirstName: author?.firstname,
  clientLastName: author?.lastname,
  clientHasReported: reporterIds.has(reader.id),
});

/**
 * `refuse` has to throw here, as the result is used as an article straight away.
 */
const requireArticle = (articles: Article[], articleId: string): Article =>
  articles.find(({ id }) => id === articleId) ?? refuse(404, { resource: { type: 'BlogArticle' } });

const blogArticle = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) => {
      const club = requireOwnClub(world, c.var.athlete, c.req.query('clubId'));
      const onlyPinned = c.req.query('isPinned') === 'true';
      // Any value of `isPinned` other than 'true' lists everything.
      const articles = articlesOf(world, club).filter((one) => !onlyPinned || one.pinnedDate);
      return c.json(articles.map(toSummary));
    })
    .get('/:id', (c) => {
      const { athlete } = c.var;
      // The path names no club, so all of the reader's clubs are searched.
      const readable = clubsOf(world, athlete.id).flatMap((club) => articlesOf(world, club));
      const article = requireArticle(readable, c.req.param('id'));
      const messages = article.messages.map((message) => toComment(message, athlete));
      return c.json({ ...toSummary(article), messages });
    });

/**
 * The pattern asks for one visible character, so a comment of spaces is refused. The text is
 * stored untrimmed.
 */
const newMessage = z.object({
  clubId: text,
  blogArticleId: text,
  text: z.string().max(5_000).regex(/\S/),
});

const blogMessage = (world: World) =>
  new Hono<ClubEnv>().post('/', async (c) => {
    const body = await readBody(c, newMessage);
    const { athlete } = c.var;
    const club = requireOwnClub(world, athlete, body.clubId);
    const article = requireArticle(articlesOf(world, club), body.blogArticleId);
    // Must come before the push, or a closed article would still take the comment.
    if (!article.answerEnable) refuse(403, { restCode: 'answerDisabled' });
    const message: Message = {
      id: newId(),
      author: athlete,
      text: body.text,
      postedDate: toIso(world.now()),
      reporterIds: new Set(),
    };
    article.messages.push(message);
    return c.json(toComment(message, athlete), 201);
  });

const blogReportMessage = (world: World) =>
  new Hono<ClubEnv>().post('/', async (c) => {
    const body = await readBody(c, z.object({ clubId: text, blogMessageId: text }));
    // Searched within the named club, so the id of a comment elsewhere gives 404.
    const message =
      articlesOf(world, requireOwnClub(world, c.var.athlete, body.clubId))
        .flatMap(({ messages }) => messages)
        .find(({ id }) => id === body.blogMessageId) ??
      refuse(404, { resource: { type: 'BlogMessage' } });
    // Repeating a report changes nothing and gets the same 204.
    message.reporterIds.add(c.var.athlete.id);
    return c.body(null, 204);
  });

export const blogSubject: Subject = { api: { blogArticle, blogMessage, blogReportMessage } };
