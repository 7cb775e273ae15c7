/*
 * Builds the shop's landing page from two sources, the product load for the featured tiles and the
 * category list for the widgets below. A tap on a product goes through the shared open handler.
 * The "show all" links lead to the same list screen and differ in what they write to the shared
 * filter setting beforehand, so the setting must be changed before the navigation.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ScreenProps } from '@/app/navigation/routes';
import { CategoryHomeList, CategoryWidget } from '@/features/shared/categories/CategoryHomeList';
import { WidgetCard } from '@/features/shared/WidgetCard';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Category } from '@/stores/categories';
import {
  useContextShopFilterSetting,
  useShopCategories,
  useShopProducts,
} from '@/stores/shop/StoreShopProvider';
import type { ShopProduct } from '@/stores/shop/shopProductApi';
import { NVLButtonLabel } from '@/ui/nvl/buttons/NVLButtonLabel';
import { NVLPicture } from '@/ui/nvl/pictures/NVLPicture';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { PriceDisplay } from '@/ui/nvl/text/PriceDisplay';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { getPinnedShopProduct } from './products/productRules';
import { CategoryLabel, ShopProductLine, useOpenProduct } from './products/ShopProductLine';

/** The featured products, the way to the member's orders, and a few products of each category. */
export function ShopHomeScreen({ navigation }: ScreenProps<'ShopScreen'>) {
  // Called without a section name, because the texts come from two sections, ShopHomeScreen and
  // ShopProductCategoryList.
  const { localText } = useTranslation();
  // May still be missing on an early render. The optional call below then yields no widgets, while
  // the header with the featured products and the order history shows already.
  const categories = useShopCategories();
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

/** The featured products, and a link to all. */
function ShopProductWidget() {
  const { localText } = useTranslation('ShopProductWidget');
  const navigation = useNavigation();
  // The whole load is kept, not just its value, because LoadState needs it to show progress or an
  // error in place of the grid.
  const load = useShopProducts();
  const products = load.value;
  const { resetShopFilterSetting } = useContextShopFilterSetting();
  const openProduct = useOpenProduct();
  // The filter setting outlives this screen, so a category chosen earlier would still narrow the
  // list. Resetting it first makes the link lead to the full range.
  const openList = () => {
    resetShopFilterSetting();
    navigation.navigate('ShopProductListScreen');
  };

  // An empty product array is truthy and gives an empty grid. LoadState appears just while there
  // is no value, so the card keeps its title and link in both cases.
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
        <LoadState as="card" load={load} style={styles.progress} />
      )}
    </WidgetCard>
  );
}

/**
 * The tile hands the complete product back through onPress, so the parent can pass one handler to
 * the tiles without a closure for each.
 */
type ShopProductBlockProps = {
  shopProduct: ShopProduct;
  onPress: (product: ShopProduct) => void;
  style?: StyleProp<ViewStyle>;
};

/** The tile of a featured product. */
function ShopProductBlock({ shopProduct, onPress, style }: ShopProductBlockProps) {
  const { pictures, category, name, price } = shopProduct;
  // The first picture stands for the product. With an empty picture list the source is null, and
  // the fixed height in the styles still applies, so tiles in a row stay aligned.
  return (
    <Touchable onPress={() => onPress(shopProduct)} style={[styles.block, style]}>
      <NVLPicture source={pictures[0] ? { uri: pictures[0] } : null} style={styles.picture} />
      <CategoryLabel category={category} />
      <NVLLabel numberOfLines={2} style={styles.name}>
        {name}
      </NVLLabel>
      <PriceDisplay value={price} labelStyle={styles.price} />
    </Touchable>
  );
}

/**
 * Shows one category with its own link to the list. The category decides which products it holds;
 * this widget just renders the items it is given.
 */
function ShopProductCategoryWidget({ category }: { category: Category<ShopProduct> }) {
  const { localText } = useTranslation('ShopProductCategoryWidget');
  const navigation = useNavigation();
  const { setShopFilterSettingValue } = useContextShopFilterSetting();
  const openProduct = useOpenProduct();
  // The setting takes a list of labels, hence the array around a single one. For a category
  // labelled 'Shoes' it stores ['Shoes'], replacing an earlier choice such as ['Balls', 'Bags'],
  // and the list then opens on that category.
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

/**
 * A tile takes half the row and the grid wraps, so five products give rows of two, two and one,
 * the last one centred. The padding sits inside the tile's width; a margin there would push the
 * second tile onto the next row.
 */
const styles = StyleSheet.create({
  link: { fontSize: 14 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingHorizontal: 10 },
  tile: { width: '50%', padding: 6 },
  progress: { padding: 32 },
  block: { gap: 2 },
  picture: { height: 120, marginBottom: 6, borderRadius: 8 },
  name: { fontSize: 14, fontWeight: '700', textAlign: 'left' },
  price: { fontSize: 16, fontWeight: '500', opacity: 0.7 },
});
