/*
 * Keeps the main club's articles in a slot that depends on `mainClubId`, with a lifetime of
 * 300,000 ms, or five minutes, and no preloading. Articles are ordered as they are loaded, so the
 * list and the categories derived from it share one order.
 */
import { mapAnswer } from '@/app/http/mapAnswer';
import { groupByCategory } from '@/stores/category/categories';
import { createStore } from '@/stores/slot/createStore';
import { getBlogArticleSearch } from './blogApi';
import { orderArticles } from './blogArticles';

/** The articles of the main club, pinned ones first, then the latest. */
export const [StoreBlogProvider, useStoreBlog] = createStore(
  {
    dependsOn: ['mainClubId'],
    load: ({ mainClubId }) => mapAnswer(getBlogArticleSearch(mainClubId), orderArticles),
    lifetimeInMs: 300_000,
    preload: false,
  },
  (slot) => ({
    getStoreBlogArticles: slot.read,
    getStoreBlogArticleCategories: () => mapAnswer(slot.read(), groupByCategory),
  }),
);
