/*
 * Loads the products and shows up to four featured ones as tiles in a card, whose title link leads
 * to the unfiltered list.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { WidgetCard } from '@/features/shared/widgets/WidgetCard';
import { WidgetLoadState } from '@/features/shared/widgets/WidgetLoadState';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextShopFilterSetting } from '@/stores/shop/ShopFilterSettingProvider';
import { useShopProducts } from '@/stores/shop/useShopProducts';
import { useOpenProduct } from '../products/useOpenProduct';
import { getPinnedShopProduct } from './getPinnedShopProduct';
import { ShopProductBlock } from './ShopProductBlock';

/** The featured products, and a link to all. */
export function ShopProductWidget() {
  const { localText } = useTranslation('ShopProductWidget');
  const navigation = useNavigation();
  const load = useShopProducts();
  // An empty array is truthy, so a shop without products gives an empty grid. The load state
  // appears only while there is no value.
  const products = load.value;
  const { resetShopFilterSetting } = useContextShopFilterSetting();
  const openProduct = useOpenProduct();
  // The list reads the shared filter, which a category's link may have set before. Without the
  // reset, "show all" could open a list still narrowed to that category.
  const openList = () => {
    resetShopFilterSetting();
    navigation.navigate('ShopProductListScreen');
  };

  return (
    <WidgetCard title={localText.title} link={{ title: localText.showAll, onPress: openList }}>
      {products ? (
        <View style={styles.grid}>
          {getPinnedShopProduct(products).map((product) => (
            <ShopProductBlock
              key={product.id}
              shopProduct={product}
              onPress={openProduct}
              style={styles.tile}
            />
          ))}
        </View>
      ) : (
        <WidgetLoadState load={load} progressStyle={styles.progress} />
      )}
    </WidgetCard>
  );
}

/**
 * Two tiles of half the width fill a row, so four products make two rows. The padding counts
 * within the 50%.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingHorizontal: 10 },
  tile: { width: '50%', padding: 6 },
  progress: { padding: 32 },
});
