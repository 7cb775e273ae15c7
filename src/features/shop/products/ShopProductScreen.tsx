import { ScrollView, StyleSheet, View } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { shopProductGet } from '@/stores/shop/shopProductApi';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import { NVLRoundMasked } from '@/ui/nvl/masks/NVLRoundMasked';
import { MediumProgress } from '@/ui/nvl/progress/MediumProgress';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLViewSurface';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { PriceDisplay } from '@/ui/nvl/text/PriceDisplay';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { BottomBar } from '../BottomBar';
import { useContextShop } from '../ShopContext';
import { CategoryLabel } from './CategoryLabel';
import { ShopProductPictures } from './ShopProductPictures';
import { ShopProductQuantityState } from './ShopProductQuantityState';
import { lacksUnits } from './stock';

const margin = 24;

export function ShopProductScreen({ route }: ScreenProps<'ShopProductScreen'>) {
  const { shopProductId } = route.params;
  const { localText } = useTranslation('ShopProductScreen');
  const { addArticle, isOrdering } = useContextShop();
  const isCatalog = useContextCustomView().customViewMap.homeScreen0DisplayShopAsCatalog;
  const {
    value: product,
    error,
    reload,
  } = useLoad(() => shopProductGet(shopProductId), [shopProductId], {
    retriesOffline: true,
  });

  if (!product) {
    return (
      <NVLScreen>
        {error ? <LoadState error={error} onRetry={reload} /> : <MediumProgress />}
      </NVLScreen>
    );
  }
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
});
