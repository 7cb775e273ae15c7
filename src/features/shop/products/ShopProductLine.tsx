import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ShopProduct } from '@/stores/shop/shopProductApi';
import { NVLPicture } from '@/ui/nvl/pictures/NVLPicture';
import { NVLTouchableSurface } from '@/ui/nvl/surfaces/NVLTouchableSurface';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLViewSurface';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { PriceDisplay } from '@/ui/nvl/text/PriceDisplay';
import { CategoryLabel } from './CategoryLabel';
import { QuantityDisplay } from './QuantityDisplay';
import { ShopProductQuantityState } from './ShopProductQuantityState';
import type { Stock } from './stock';

/** A product, a line of the cart or a line of an order. */
type Item = Stock &
  Pick<ShopProduct, 'name' | 'category' | 'price'> & {
    pictures?: string[] | null;
    number?: number | null;
  };

type ShopProductLineProps<T> = {
  item: T;
  /** Without it the row is no button. */
  onPress?: (item: T) => void;
  displayCategory?: boolean;
  hideQuantityState?: boolean;
  hideNumber?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function ShopProductLine<T extends Item>({
  item,
  onPress,
  displayCategory = false,
  hideQuantityState = false,
  hideNumber = false,
  style,
}: ShopProductLineProps<T>) {
  const uri = item.pictures?.[0];
  const content = (
    <>
      {uri ? (
        <NVLPicture source={{ uri }} style={styles.picture} />
      ) : (
        <NVLViewSurface themeShade="background" style={styles.picture} />
      )}
      <View style={styles.texts}>
        {displayCategory ? <CategoryLabel category={item.category} /> : null}
        <NVLLabel numberOfLines={2} style={styles.name}>
          {item.name}
        </NVLLabel>
        <View style={styles.footer}>
          <PriceDisplay value={item.price} labelStyle={styles.price} />
          {hideQuantityState ? null : (
            <ShopProductQuantityState
              quantity={item.quantity}
              quantityThreshold={item.quantityThreshold}
            />
          )}
          {hideNumber ? null : <QuantityDisplay value={item.number} />}
        </View>
      </View>
    </>
  );
  if (!onPress) return <NVLViewSurface style={[styles.row, style]}>{content}</NVLViewSurface>;
  return (
    <NVLTouchableSurface onPress={() => onPress(item)} style={[styles.row, style]}>
      {content}
    </NVLTouchableSurface>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  picture: { width: 80, height: 80, borderRadius: 8 },
  texts: { flex: 1, justifyContent: 'center', gap: 4 },
  name: { fontSize: 15, fontWeight: '700', textAlign: 'left' },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
  },
  price: { fontSize: 16, fontWeight: '500' },
});
