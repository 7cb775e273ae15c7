import { StyleSheet } from 'react-native';
import { useFocusLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { inCategories } from '@/stores/category/categories';
import { useContextShopFilterSetting } from '@/stores/shop/ShopFilterSettingProvider';
import { useStoreShop } from '@/stores/shop/StoreShopProvider';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { FilterShopButton } from '../filter/FilterShopButton';
import { RoundedList } from '../RoundedList';
import { ShopProductLine } from './ShopProductLine';
import { useOpenProduct } from './useOpenProduct';

const filterButtonSpace = 72;

/** All products, or those of the chosen categories. */
export function ShopProductListScreen() {
  const { localText } = useTranslation('ShopProductListScreen');
  const { getStoreShopProducts } = useStoreShop();
  const chosen = useContextShopFilterSetting().filterShopSetting.shopProductCategory;
  const openProduct = useOpenProduct();
  const load = useFocusLoad((force) => getStoreShopProducts(force), [], { retriesOffline: true });

  return (
    <NVLScreen>
      <RoundedList
        load={load}
        data={load.error ? [] : inCategories(load.value ?? [], chosen)}
        emptyText={localText.emptyList}
        endSpace={filterButtonSpace}
        renderItem={({ item }) => (
          <ShopProductLine item={item} displayCategory onPress={openProduct} style={styles.row} />
        )}
      />
      <FilterShopButton />
    </NVLScreen>
  );
}

const styles = StyleSheet.create({
  row: { marginBottom: 8, paddingHorizontal: 12, paddingVertical: 12 },
});
