/*
 * Shows how many product categories are chosen as the badge of the filter button, and opens the
 * filter's route when pressed.
 */
import { openRoute } from '@/app/navigation/openRoute';
import { useContextShopFilterSetting } from '@/stores/shop/ShopFilterSettingProvider';
import { NVLFilterButton } from '@/ui/nvl/buttons/NVLFilterButton';

export function FilterShopButton() {
  const chosen = useContextShopFilterSetting().filterShopSetting.shopProductCategory;
  return (
    <NVLFilterButton badgeNumber={chosen.length} onPress={() => openRoute('ShopFilterNavigator')} />
  );
}
