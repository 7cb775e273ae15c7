import { BlogHomeWidget } from '@/features/shared/blog/BlogHomeWidget';
import { CategoryHomeList } from '@/features/shared/categories/CategoryHomeList';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useBlogCategories } from '@/stores/blog/useBlogArticles';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { BlogCategoryWidget } from './BlogCategoryWidget';

/** The latest articles, and then a few of each category. */
export function BlogHomeScreen() {
  const { localText } = useTranslation('BlogCategoryList');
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
