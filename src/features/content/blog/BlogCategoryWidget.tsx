/*
 * Shows one category of articles as a widget whose rows open an article and whose link opens the
 * article list. The category reaches that list through the shared filter setting, not through the
 * route.
 */
import { openRoute } from '@/app/navigation/openRoute';
import { BlogArticleLine } from '@/features/shared/blog/BlogArticleLine';
import { openBlogArticle } from '@/features/shared/blog/openBlogArticle';
import { CategoryWidget } from '@/features/shared/categories/CategoryWidget';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextBlogFilterSetting } from '@/stores/blog/BlogFilterSettingProvider';
import type { BlogArticle } from '@/stores/blog/blogApi';
import type { Category } from '@/stores/category/categories';

export function BlogCategoryWidget({ category }: { category: Category<BlogArticle> }) {
  const { localText } = useTranslation('BlogCategoryWidget');
  const { setBlogFilterSettingValue } = useContextBlogFilterSetting();
  const openList = () => {
    // The setting takes a list of labels, here with this one alone. It is set before the route
    // opens, so the choice is already made when the list appears.
    setBlogFilterSettingValue('blogArticleCategory', [category.label]);
    openRoute('BlogListScreen');
  };
  return (
    <CategoryWidget
      category={category}
      link={{ title: localText.showAll, onPress: openList }}
      renderItem={(article) => (
        <BlogArticleLine key={article.id} {...article} onPress={() => openBlogArticle(article)} />
      )}
    />
  );
}
