/*
 * Loads the main club's blog articles into a store and derives two further states from them: the
 * chosen categories and the number of unseen articles. The count combines the articles with the
 * date of the last visit, which is kept in storage for each club. Both derived providers must be
 * rendered inside the store's provider.
 */
import { createProvider } from '@/app/contexts';
import { allOf, mapAnswer } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import { initStorageManager } from '@/app/StorageManager';
import { useContextSession } from '@/app/session';
import { type Category, groupByCategory } from '@/stores/categories';
import { createStore } from '@/stores/createStore';
import { useCategoryFilter, useStateUntilChange } from '@/stores/useFilters';
import {
  type BlogArticle,
  countPublishedSince,
  getBlogArticleSearch,
  orderArticles,
} from './blogApi';

const { getBlogLastSeen, setBlogLastSeen } = initStorageManager();

/** The articles of the main club, pinned ones first, then the latest. */
export const [StoreBlogProvider, useStoreBlog, useBlogArticles] = createStore(
  {
    dependsOn: ['mainClubId'],
    // Sorting happens once per load, so readers of the slot get the articles in display order.
    load: ({ mainClubId }) => mapAnswer(getBlogArticleSearch(mainClubId), orderArticles),
    lifetimeInMs: 300_000,
    preload: false,
  },
  (slot) => ({
    getStoreBlogArticles: slot.read,
    getStoreBlogArticleCategories: () => mapAnswer(slot.read(), groupByCategory),
  }),
);

/**
 * Undefined until the articles are there, which differs from a blog without categories.
 */
export function useBlogCategories(): Category<BlogArticle>[] | undefined {
  const articles = useBlogArticles().value;
  return articles && groupByCategory(articles);
}

function useBlogFilterSetting() {
  const { dataLists, filterSetting, setFilterValue, resetFilter } = useCategoryFilter(
    'BlogFilterSettingProvider',
    'blogArticleCategory',
    useBlogCategories(),
  );
  return {
    dataLists,
    filterBlogSetting: filterSetting,
    setBlogFilterSettingValue: setFilterValue,
    resetBlogFilterSetting: resetFilter,
  };
}

/** The categories of the blog that the member has chosen. None stands for all. */
export const [BlogFilterSettingProvider, useContextBlogFilterSetting] =
  createProvider(useBlogFilterSetting);

function useBlogState() {
  const { mainClubId } = useContextSession();
  const { getStoreBlogArticles } = useStoreBlog();
  // Falls back to false when the main club changes, so a visit to one blog does not hide the news
  // of the next.
  const [isRead, setIsRead] = useStateUntilChange(false, [mainClubId]);
  const countNew = (clubId: string) =>
    mapAnswer(allOf(getStoreBlogArticles(), getBlogLastSeen(clubId)), ([articles, lastSeen]) =>
      countPublishedSince(articles, lastSeen),
    );
  // Without a main club nothing is loaded, and the count is 0, as it is while loading.
  const { value = 0 } = useLoad(() => (mainClubId ? countNew(mainClubId) : null), [mainClubId], {
    retriesOffline: true,
  });

  // The flag is needed because the load depends on the club alone and would keep its old count. A
  // failed write is ignored: the count stays 0 for now, but the visit is not remembered.
  const markBlogArticleRead = () => {
    setIsRead(true);
    if (mainClubId) setBlogLastSeen(mainClubId).catch(() => {});
  };
  return { numberOfNewArticle: isRead ? 0 : value, markBlogArticleRead };
}

/** How many articles the main club has published since the member last looked at its blog. */
export const [BlogStateProvider, useContextBlogState] = createProvider(useBlogState);
