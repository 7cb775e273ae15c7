/*
 * Shows some products of one category, each opening its own page, with a link to the product list
 * narrowed to that category.
 */
import { useNavigation } from '@react-navigation/native';
import { CategoryWidget } from '@/features/shared/categories/CategoryWidget';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Category } from '@/stores/category/categories';
import { useContextShopFilterSetting } from '@/stores/shop/ShopFilterSettingProvider';
import type { ShopProduct } from '@/stores/shop/shopProductApi';
import { ShopProductLine } from '../products/ShopProductLine';
import { useOpenProduct } from '../products/useOpenProduct';

export function ShopProductCategoryWidget({ category }: { category: Category<ShopProduct> }) {
  const { localText } = useTranslation('ShopProductCategoryWidget');
  const navigation = useNavigation();
  const { setShopFilterSettingValue } = useContextShopFilterSetting();
  const openProduct = useOpenProduct();
  // The filter is set before the navigation, so the list finds it in place. The new array replaces
  // an earlier choice: two chosen categories become this one, and the list's filter badge shows 1.
  const openList = () => {
    setShopFilterSettingValue('shopProductCategory', [category.label]);
    navigation.navigate('ShopProductListScreen');
  };
  return (
    <CategoryWidget
      category={category}
      link={{ title: localText.showAll, onPress: openList }}
      renderItem={(product) => (
        <ShopProductLine key={product.id} item={product} onPress={openProduct} />
      )}
    />
  );
}
