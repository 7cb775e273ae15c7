/*
 * Lists the shop's products, narrowed to the categories held in the shared filter setting, above
 * which floats a button that opens the filter. The screen and the button read the same setting
 * from context, so a change of the choice redraws the rows and the badge together.
 */
import { StyleSheet } from 'react-native';
import { getObstacle, useFocusLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { inCategories } from '@/stores/categories';
import { useContextShopFilterSetting, useStoreShop } from '@/stores/shop/StoreShopProvider';
import { NVLFilterButton } from '@/ui/nvl/buttons/NVLFloatBottomButton';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { RoundedList } from '../RoundedList';
import { ShopProductLine, useOpenProduct } from './ShopProductLine';

/**
 * Handed to the list as its end space, so that the last row can be scrolled clear of the floating
 * button.
 */
const filterButtonSpace = 72;

/** All products, or those of the chosen categories. */
export function ShopProductListScreen() {
  const { localText } = useTranslation('ShopProductListScreen');
  const { getStoreShopProducts } = useStoreShop();
  const chosen = useContextShopFilterSetting().filterShopSetting.shopProductCategory;
  const openProduct = useOpenProduct();
  // The chosen categories are no dependency, because they are applied to the loaded value at
  // render. While getObstacle reports something, the list gets no rows, even if the load still
  // holds a value.
  const load = useFocusLoad((force) => getStoreShopProducts(force), [], { retriesOffline: true });

  return (
    <NVLScreen>
      <RoundedList
        load={load}
        data={getObstacle(load) ? [] : inCategories(load.value ?? [], chosen)}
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

function FilterShopButton() {
  const chosen = useContextShopFilterSetting().filterShopSetting.shopProductCategory;
  return (
    <NVLFilterButton badgeNumber={chosen.length} onPress={() => openRoute('ShopFilterNavigator')} />
  );
}

const styles = StyleSheet.create({
  row: { marginBottom: 8, paddingHorizontal: 12, paddingVertical: 12 },
});
