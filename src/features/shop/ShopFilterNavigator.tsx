/*
 * Connects the shared category filter to the shop's filter setting: the navigator gives the frame
 * and title, the section screen reads the product categories and writes the chosen labels back.
 */
import {
  CategoryFilterNavigator,
  CategoryFilterScreen,
} from '@/features/shared/categories/CategoryFilterScreen';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextShopFilterSetting } from '@/stores/shop/StoreShopProvider';

/**
 * Holds no choice of its own. Applying hands the chosen labels to the shared setting, from which
 * the next render reads them again.
 */
function ShopFilterSectionScreen() {
  const { localText } = useTranslation('ShopFilterSectionScreen');
  const filter = useContextShopFilterSetting();
  return (
    <CategoryFilterScreen
      dataName={localText.titleBlogCategory}
      categories={filter.dataLists.shopProductCategory}
      chosen={filter.filterShopSetting.shopProductCategory}
      onApply={(labels) => filter.setShopFilterSettingValue('shopProductCategory', labels)}
      onReset={filter.resetShopFilterSetting}
    />
  );
}

export function ShopFilterNavigator() {
  const { localText } = useTranslation('ShopFilterNavigator');
  return (
    <CategoryFilterNavigator title={localText.filterScreen} screen={ShopFilterSectionScreen} />
  );
}
