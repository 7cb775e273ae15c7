/*
 * Draws one row for a product, a cart line or an order line: picture, optional category, name, and
 * a footer with price, stock badge and number of units. `ShopProductLine` takes whatever fields
 * the three kinds share and leaves it to the small labels to render nothing when a value is
 * missing. The stock badge gets its text and colour from `describeStock`. `useOpenProduct`
 * supplies a handler that fits `onPress`, as it needs no more than the item's `id`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { ShopProduct } from '@/stores/shop/shopProductApi';
import { useOpenOnce } from '@/ui/navigation/useOpenOnce';
import { NVLPicture } from '@/ui/nvl/pictures/NVLPicture';
import { useShade } from '@/ui/nvl/shades/useShade';
import { NVLTouchableSurface, NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLLabel, type NVLLabelStyle } from '@/ui/nvl/text/NVLLabel';
import { PriceDisplay } from '@/ui/nvl/text/PriceDisplay';
import { legibleOn } from '@/ui/theme/contrast';
import { describeStock, type Stock } from './productRules';

/** A product, a line of the cart or a line of an order. */
type Item = Stock &
  Pick<ShopProduct, 'name' | 'category' | 'price'> & {
    /**
     * The first picture is shown, and the others are ignored.
     */
    pictures?: string[] | null;
    /**
     * The units in a cart or order line. A product has none, so its row shows no number even when
     * `hideNumber` is false.
     */
    number?: number | null;
  };

/**
 * `T` is the caller's own type, so `onPress` gets back the full item, with the fields that the row
 * itself does not use.
 */
type ShopProductLineProps<T> = {
  item: T;
  /** Without it the row is no button. */
  onPress?: (item: T) => void;
  /**
   * The category must be asked for, while the stock badge and the number are shown unless they are
   * hidden.
   */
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
  // An item without a picture gets an empty surface of the same size, so the texts of all rows
  // start at the same place.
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
  // A plain surface keeps a row without an action from looking or behaving like a button.
  if (!onPress) return <NVLViewSurface style={[styles.row, style]}>{content}</NVLViewSurface>;
  return (
    <NVLTouchableSurface onPress={() => onPress(item)} style={[styles.row, style]}>
      {content}
    </NVLTouchableSurface>
  );
}

/** The category above a product's name. */
export function CategoryLabel({ category }: { category?: string | null }) {
  // Null, undefined and an empty text all count as having no category.
  if (!category) return null;
  return (
    <NVLLabel numberOfLines={1} themeShade="surface" themeShadeAlt="c2" style={styles.label}>
      {category}
    </NVLLabel>
  );
}

type QuantityDisplayProps = { value?: number | null; style?: NVLLabelStyle };

export function QuantityDisplay({ value, style }: QuantityDisplayProps) {
  const { localText } = useTranslation('QuantityDisplay');
  // 0 passes this check and is shown, while 1.5 and NaN are not.
  if (value == null || !Number.isInteger(value)) return null;
  return (
    <NVLLabel style={[styles.quantity, style]}>{fillString(localText.quantity, value)}</NVLLabel>
  );
}

// Above the 4.5 of small text, since the badge also stands on the page's own ground.
const textContrast = 5.5;

/** The stock badge. */
export function ShopProductQuantityState({
  style,
  ...stock
}: Stock & { style?: StyleProp<ViewStyle> }) {
  const { localText } = useTranslation('ShopProductQuantityState');
  // The badge has no background of its own, so the contrast of its text is reckoned against the
  // surface shade.
  const ground = useShade(undefined, 'surface').raw;
  // `text` is a key into the translations, not the text to show.
  const { text, color } = describeStock(stock);
  // The dot keeps the plain stock colour, but the words take a version of it that is legible on
  // the ground at the contrast set above.
  return (
    <View style={[styles.badge, style]}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <NVLLabel
        numberOfLines={1}
        style={[styles.stock, { color: legibleOn(ground, color, textContrast) }]}
      >
        {localText[text]}
      </NVLLabel>
    </View>
  );
}

/** Returns what opens a product's page above the present screen. */
export function useOpenProduct(): (product: { id: string }) => void {
  // The hook must be called while rendering; the function it returns can then be called from a
  // press.
  const open = useOpenOnce();
  return ({ id }) => open('ShopProductScreen', { shopProductId: id });
}

/**
 * `texts` takes the width beside the fixed picture of 80 by 80. The footer wraps, so a long stock
 * text moves to a new line instead of squeezing the price.
 */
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
  label: { fontSize: 11, fontWeight: '700', textAlign: 'left', textTransform: 'uppercase' },
  quantity: { fontSize: 13, fontStyle: 'italic', opacity: 0.7 },
  badge: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  stock: { fontSize: 12, fontStyle: 'italic' },
});
