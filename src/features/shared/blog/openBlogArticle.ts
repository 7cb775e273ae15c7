/*
 * Opens the screen of one article, handing over its id alone.
 */
import { openRoute } from '@/app/navigation/openRoute';

export const openBlogArticle = ({ id }: { id: string }): void =>
  openRoute('BlogArticleScreen', { blogArticleId: id });
