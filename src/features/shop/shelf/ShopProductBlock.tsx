/*
 * Draws a product as a pressable tile with its first picture, category, name and price, and leaves
 * width and outer spacing to the caller's style.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { ShopProduct } from '@/stores/shop/shopProductApi';
import { NVLPicture } from '@/ui/nvl/pictures/NVLPicture';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { PriceDisplay } from '@/ui/nvl/text/PriceDisplay';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { CategoryLabel } from '../products/CategoryLabel';

type ShopProductBlockProps = {
  shopProduct: ShopProduct;
  /**
   * Receives the whole product, so one handler can serve a whole grid of tiles.
   */
  onPress: (product: ShopProduct) => void;
  style?: StyleProp<ViewStyle>;
};

/** The tile of a featured product. */
export function ShopProductBlock({ shopProduct, onPress, style }: ShopProductBlockProps) {
  // A product may have no pictures. Then pictures[0] is undefined and the picture gets a null
  // source instead of an object without an address.
  const { pictures, category, name, price } = shopProduct;
  return (
    <Touchable onPress={() => onPress(shopProduct)} style={[styles.tile, style]}>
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
 * The picture has a fixed height, so tiles in a row keep their texts aligned whatever the
 * pictures' own sizes.
 */
const styles = StyleSheet.create({
  tile: { gap: 2 },
  picture: { height: 120, marginBottom: 6, borderRadius: 8 },
  name: { fontSize: 14, fontWeight: '700', textAlign: 'left' },
  price: { fontSize: 16, fontWeight: '500', opacity: 0.7 },
});
