/*
 * Orders blog articles and counts those published after a given moment, comparing instants rather
 * than date texts.
 */
import { instantOf, pinnedFirst } from '@/stores/category/pinnedFirst';
import type { BlogArticle } from './blogApi';

/** Pinned articles first, then the latest. */
export const orderArticles = (articles: BlogArticle[]): BlogArticle[] =>
  pinnedFirst(articles, (one, other) => instantOf(other.publishDate) - instantOf(one.publishDate));

/**
 * The comparison is strict: an article published exactly at `lastSeen` counts as seen.
 */
export const countPublishedSince = (articles: BlogArticle[], lastSeen: string): number =>
  articles.filter(({ publishDate }) => instantOf(publishDate) > instantOf(lastSeen)).length;
