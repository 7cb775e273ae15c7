/*
 * Builds the shop's first page: a header with the featured products and the link to past orders,
 * followed by one widget for each category.
 */
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/app/navigation/routes';
import { CategoryHomeList } from '@/features/shared/categories/CategoryHomeList';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useShopCategories } from '@/stores/shop/useShopProducts';
import { NVLButtonLabel } from '@/ui/nvl/buttons/NVLButtonLabel';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { ShopProductCategoryWidget } from './ShopProductCategoryWidget';
import { ShopProductWidget } from './ShopProductWidget';

/** The featured products, the way to the member's orders, and a few products of each category. */
export function ShopHomeScreen({ navigation }: ScreenProps<'ShopScreen'>) {
  // Taken without a section name, as the texts come from two sections.
  const { localText } = useTranslation();
  // May be undefined, in which case the list has no children and just the header shows. The label
  // serves as key below, so two categories must not share one.
  const categories = useShopCategories();
  // The header doesn't wait for the categories, since ShopProductWidget shows its own load state.
  const header = (
    <>
      <ShopProductWidget />
      <NVLButtonLabel
        title={localText.ShopHomeScreen.commandHistoryLabel}
        iconProps={{ name: 'ballot-recount' }}
        textStyle={styles.link}
        onPress={() => navigation.navigate('CommandHistoryScreen')}
      />
    </>
  );
  return (
    <NVLScreen>
      <CategoryHomeList header={header} title={localText.ShopProductCategoryList.title}>
        {categories?.map((category) => (
          <ShopProductCategoryWidget key={category.label} category={category} />
        ))}
      </CategoryHomeList>
    </NVLScreen>
  );
}

const styles = StyleSheet.create({ link: { fontSize: 14 } });
