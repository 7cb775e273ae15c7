import { useCategoryFilter } from '@/stores/category/useCategoryFilter';
import { createProvider } from '@/stores/slot/createProvider';
import { useBlogCategories } from './useBlogArticles';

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
