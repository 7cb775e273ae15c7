import type { Load } from '@/app/loading/useLoad';
import { type Category, groupByCategory } from '@/stores/category/categories';
import { useSlotValue } from '@/stores/slot/useSlotValue';
import type { BlogArticle } from './blogApi';
import { useStoreBlog } from './StoreBlogProvider';

/** The articles of the main club, pinned ones first, then the latest. */
export function useBlogArticles(): Load<BlogArticle[]> {
  return useSlotValue(useStoreBlog().slot);
}

export function useBlogCategories(): Category<BlogArticle>[] | undefined {
  const articles = useBlogArticles().value;
  return articles && groupByCategory(articles);
}
