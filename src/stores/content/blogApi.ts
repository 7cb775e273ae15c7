/*
 * Describes blog articles and their comments, and holds the requests that read articles, post a
 * comment and report one. Responses are checked against a shape that the list and the single
 * article share. Two plain functions then order the articles and count those published after a
 * given moment.
 */
import { apiPath } from '@/app/http/apiPath';
import { queryList, queryRecord } from '@/app/http/checkedQueries';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import { instantOf, pinnedFirst } from '@/stores/categories';

const { query } = initQueryManager();

/** A comment under an article. */
export type BlogMessage = {
  id: string;
  /** Absent when the club itself has written it. */
  athleteId?: string | null;
  clientFirstName?: string | null;
  clientLastName?: string | null;
  text?: string | null;
  postedDate?: string | null;
  clientHasReported?: boolean | null;
};

/**
 * Only `id` is required of the server. Everything else may be null or absent, so readers need a
 * fallback.
 */
export type BlogArticle = {
  id: string;
  title?: string | null;
  synopsis?: string | null;
  /** Markdown. */
  content?: string | null;
  /** A file name of the media storage, or a whole address. */
  pictureFileName?: string | null;
  category?: string | null;
  author?: string | null;
  publishDate?: string | null;
  pinnedDate?: string | null;
  /** Comments are open. */
  answerEnable?: boolean | null;
  messageCount?: number | null;
};

/**
 * Only the request for a single article gives the comments; the list does not declare them.
 */
export type BlogArticleWithMessages = BlogArticle & { messages: BlogMessage[] };

/**
 * Lists text fields only, so `answerEnable` and `messageCount` are not named here. A new text
 * field of `BlogArticle` belongs in this list too.
 */
const shape = {
  needs: ['id'],
  optionalTexts: [
    'title',
    'synopsis',
    'content',
    'pictureFileName',
    'category',
    'author',
    'publishDate',
    'pinnedDate',
  ],
} as const;

/**
 * False is turned into undefined, so it makes the same request as leaving `isPinned` out, not one
 * for unpinned articles.
 */
export const getBlogArticleSearch = (
  clubId: string,
  { isPinned }: { isPinned?: boolean } = {},
): RequestPair<BlogArticle[]> =>
  queryList<BlogArticle>(
    apiPath('blogArticle', { clubId, isPinned: isPinned || undefined }),
    {},
    shape,
  );

/**
 * Extends the shared shape by the nested comments, whose `athleteId` is declared as an id, not as
 * a text.
 */
export const getBlogArticle = (blogArticleId: string): RequestPair<BlogArticleWithMessages> =>
  queryRecord<BlogArticleWithMessages>(
    apiPath('blogArticle', blogArticleId),
    {},
    {
      ...shape,
      lists: ['messages'],
      holds: {
        messages: {
          ids: ['id', 'athleteId'],
          optionalTexts: ['clientFirstName', 'clientLastName', 'text', 'postedDate'],
        },
      },
    },
  );

export const blogMessageCreate = (
  clubId: string,
  blogArticleId: string,
  text: string,
): RequestPair<unknown> =>
  query(apiPath('blogMessage'), { method: 'POST', body: { clubId, blogArticleId, text } });

export const blogReportMessage = (clubId: string, blogMessageId: string): RequestPair<unknown> =>
  query(apiPath('blogReportMessage'), { method: 'POST', body: { clubId, blogMessageId } });

/** Pinned articles first, then the latest. */
export const orderArticles = (articles: BlogArticle[]): BlogArticle[] =>
  pinnedFirst(articles, (one, other) => instantOf(other.publishDate) - instantOf(one.publishDate));

/**
 * The comparison is strict: with a last visit at 10:00, articles of 10:00 and 10:01 count as 1.
 */
export const countPublishedSince = (articles: BlogArticle[], lastSeen: string): number =>
  articles.filter(({ publishDate }) => instantOf(publishDate) > instantOf(lastSeen)).length;
