/*
 * Loads one product by the id in the route and shows its pictures, category, name, price and
 * description. Until there is a product, the load state takes up the whole screen. Below the
 * scrolled content a bar holds the stock badge and the button that hands the loaded product to the
 * shop context's cart. That bar is absent when the club shows its shop as a catalogue.
 */
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { shopProductGet } from '@/stores/shop/shopProductApi';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import { NVLCarousel } from '@/ui/nvl/carousel/NVLCarousel';
import { NVLRoundMasked } from '@/ui/nvl/masks/NVLRoundMasked';
import { NVLPicture } from '@/ui/nvl/pictures/NVLPicture';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { PriceDisplay } from '@/ui/nvl/text/PriceDisplay';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { ViewRatio } from '@/ui/shared/layout/ViewRatio';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { BottomBar } from '../BottomBar';
import { useContextShop } from '../ShopContext';
import { lacksUnits } from './productRules';
import { CategoryLabel, ShopProductQuantityState } from './ShopProductLine';

/**
 * Shared by the scrolled content and the rounded mask at its top, so that their sides line up.
 */
const margin = 24;

export function ShopProductScreen({ route }: ScreenProps<'ShopProductScreen'>) {
  // The route carries the id alone, so the page fetches the product itself and doesn't depend on a
  // list having been loaded before.
  const { shopProductId } = route.params;
  const { localText } = useTranslation('ShopProductScreen');
  // While an order is being made the button is disabled, so the cart can't change under that
  // order.
  const { addArticle, isOrdering } = useContextShop();
  const isCatalog = useContextCustomView().customViewMap.homeScreen0DisplayShopAsCatalog;
  // With the id as dependency, a mounted page whose route gets another id loads that product.
  const load = useLoad(() => shopProductGet(shopProductId), [shopProductId], {
    retriesOffline: true,
  });
  const { value: product } = load;

  // The value is tested, not the state of the load, so a product that is present stays on screen
  // whatever the load reports. The hooks stand above this return because React needs them to run
  // in the same order at each render.
  if (!product) {
    return (
      <NVLScreen>
        <LoadState load={load} />
      </NVLScreen>
    );
  }
  // The button asks whether one more unit can be had. With 0 units of a threshold of 10 it is
  // disabled, as 1 > 0. With an unknown quantity, or a threshold of 0 or null, lacksUnits is false
  // and the product can be added.
  return (
    <NVLScreen>
      <ScrollView contentContainerStyle={styles.content}>
        <ShopProductPictures pictures={product.pictures} />
        <NVLViewSurface style={styles.card}>
          <CategoryLabel category={product.category} />
          <NVLLabel headingLevel={2} style={styles.name}>
            {product.name}
          </NVLLabel>
          <PriceDisplay value={product.price} labelStyle={styles.price} />
        </NVLViewSurface>
        <NVLLabel headingLevel={3} style={styles.heading}>
          {localText.descriptionHeader}
        </NVLLabel>
        <NVLLabel style={styles.description}>{product.description}</NVLLabel>
      </ScrollView>
      <NVLRoundMasked padding={[margin, 0]} style={styles.edge} />
      {isCatalog ? null : (
        <BottomBar>
          <View style={styles.bar}>
            <ShopProductQuantityState
              quantity={product.quantity}
              quantityThreshold={product.quantityThreshold}
            />
            <NVLButton
              title={localText.addToCartLabel}
              isDisabled={isOrdering || lacksUnits(product, 1)}
              onPress={() => addArticle(product)}
              style={styles.button}
            />
          </View>
        </BottomBar>
      )}
    </NVLScreen>
  );
}

type ShopProductPicturesProps = { pictures: string[]; style?: StyleProp<ViewStyle> };

const aspectRatio = 16 / 10;

/**
 * An empty `pictures` gives a carousel without pages. The place is part of the key because the
 * same address may occur more than once.
 */
function ShopProductPictures({ pictures, style }: ShopProductPicturesProps) {
  const { localText } = useTranslation('General');
  return (
    <ViewRatio aspectRatio={aspectRatio} style={style}>
      <NVLCarousel aria-label={localText.picture} disabledRoundMask stylePagination={styles.dots}>
        {pictures.map((uri, place) => (
          <Touchable
            key={`${place} ${uri}`}
            aria-label={localText.enlarge}
            onPress={() => openRoute('ImageViewerScreen', { imageSource: { uri } })}
            style={styles.page}
          >
            <NVLPicture source={{ uri }} style={styles.picture} />
          </Touchable>
        ))}
      </NVLCarousel>
    </ViewRatio>
  );
}

/**
 * `edge` is positioned absolutely and drawn after the scroll view, so it lies over the top of the
 * content and takes no room in the layout.
 */
const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: margin, paddingBottom: margin },
  edge: { position: 'absolute', top: 0, left: 0, right: 0 },
  card: { gap: 6, padding: 16 },
  name: { fontSize: 20, fontWeight: '700', textAlign: 'left' },
  price: { fontWeight: '800' },
  heading: {
    marginTop: 8,
    fontSize: 14,
    fontWeight: '700',
    textAlign: 'left',
    textTransform: 'uppercase',
  },
  description: { fontSize: 15, lineHeight: 22, textAlign: 'left', opacity: 0.7 },
  // With large text the button takes a line of its own.
  bar: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 24, rowGap: 8 },
  button: { flexGrow: 1, flexShrink: 1 },
  page: { flex: 1 },
  picture: { flex: 1, borderRadius: 8 },
  dots: { marginTop: 12 },
});
