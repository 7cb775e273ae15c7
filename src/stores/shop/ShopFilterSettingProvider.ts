import { useCategoryFilter } from '@/stores/category/useCategoryFilter';
import { createProvider } from '@/stores/slot/createProvider';
import { useShopCategories } from './useShopProducts';

function useShopFilterSetting() {
  const { dataLists, filterSetting, setFilterValue, resetFilter } = useCategoryFilter(
    'ShopFilterSettingProvider',
    'shopProductCategory',
    useShopCategories(),
  );
  return {
    dataLists,
    filterShopSetting: filterSetting,
    setShopFilterSettingValue: setFilterValue,
    resetShopFilterSetting: resetFilter,
  };
}

/** The categories of the shop that the member has chosen. None stands for all. */
export const [ShopFilterSettingProvider, useContextShopFilterSetting] =
  createProvider(useShopFilterSetting);
