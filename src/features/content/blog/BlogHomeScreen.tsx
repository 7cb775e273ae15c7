/*
 * Lays out the start of the blog: a header widget, then one widget for each category. A category's
 * link stores its label in the shared filter setting and opens the article list, which reads its
 * filter from there.
 */
import { openRoute } from '@/app/navigation/openRoute';
import { BlogArticleLine, openBlogArticle } from '@/features/shared/BlogArticleLine';
import { BlogHomeWidget } from '@/features/shared/BlogHomeWidget';
import { CategoryHomeList, CategoryWidget } from '@/features/shared/categories/CategoryHomeList';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Category } from '@/stores/categories';
import type { BlogArticle } from '@/stores/content/blogApi';
import { useBlogCategories, useContextBlogFilterSetting } from '@/stores/content/StoreBlogProvider';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';

/** The latest articles, and then a few of each category. */
export function BlogHomeScreen() {
  const { localText } = useTranslation('BlogCategoryList');
  // While the categories are undefined the list below gets no widgets, only its header and title.
  const categories = useBlogCategories();
  return (
    <NVLScreen>
      <CategoryHomeList header={<BlogHomeWidget />} title={localText.title}>
        {categories?.map((category) => (
          <BlogCategoryWidget key={category.label} category={category} />
        ))}
      </CategoryHomeList>
    </NVLScreen>
  );
}

function BlogCategoryWidget({ category }: { category: Category<BlogArticle> }) {
  const { localText } = useTranslation('BlogCategoryWidget');
  const { setBlogFilterSettingValue } = useContextBlogFilterSetting();
  const openList = () => {
    // BlogListScreen takes no route parameters, so the label travels through the filter setting
    // and is written before the screen opens. It goes in as a list of one, since several
    // categories can be chosen on the filter screen.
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
