/*
 * Connects the shared category filter screens to the blog's filter setting. The inner screen reads
 * the offered and the chosen categories from that setting and writes the applied labels back to
 * it.
 */
import {
  CategoryFilterNavigator,
  CategoryFilterScreen,
} from '@/features/shared/categories/CategoryFilterScreen';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextBlogFilterSetting } from '@/stores/content/StoreBlogProvider';

function BlogFilterSectionScreen() {
  const { localText } = useTranslation('BlogFilterSectionScreen');
  // The offered categories, the chosen labels and the applied ones all go by the same key,
  // blogArticleCategory.
  const filter = useContextBlogFilterSetting();
  return (
    <CategoryFilterScreen
      dataName={localText.titleBlogCategory}
      categories={filter.dataLists.blogArticleCategory}
      chosen={filter.filterBlogSetting.blogArticleCategory}
      onApply={(labels) => filter.setBlogFilterSettingValue('blogArticleCategory', labels)}
      onReset={filter.resetBlogFilterSetting}
    />
  );
}

export function BlogFilterNavigator() {
  const { localText } = useTranslation('BlogFilterNavigator');
  return (
    <CategoryFilterNavigator title={localText.filterScreen} screen={BlogFilterSectionScreen} />
  );
}
