/*
 * Draws one cart line as a segment of a larger card, with the product on the left and its count
 * and edit button on the right. It keeps no state: opening and editing are reported to the parent
 * with the complete line, and the parent also tells it where it stands in the list.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import { NVLSeparator } from '@/ui/nvl/surfaces/NVLSeparator';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLViewSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { QuantityDisplay } from '../products/QuantityDisplay';
import { ShopProductLine } from '../products/ShopProductLine';
import type { DisplayLine } from './checkCart';

type CartLineProps = {
  item: DisplayLine;
  /** Marks a line that cannot be ordered. It can still be opened and edited. */
  disabled: boolean;
  /**
   * Position in the list, which decides the corners and the separator. A single line is both first
   * and last and keeps its four rounded corners.
   */
  isFirst: boolean;
  isLast: boolean;
  onPress: (item: DisplayLine) => void;
  onEditPress: (item: DisplayLine) => void;
  style?: StyleProp<ViewStyle>;
};

export function CartLine({
  item,
  disabled,
  isFirst,
  isLast,
  onPress,
  onEditPress,
  style,
}: CartLineProps) {
  const { localText } = useTranslation('CartLine');
  // Of three lines, the first loses its bottom corners, the second all four and the third its top
  // ones, so they read as one card. The caller's style comes last and therefore wins over these.
  // The edit button's label includes the product name, so a screen reader can tell the buttons of
  // several lines apart.
  return (
    <NVLViewSurface style={[!isFirst && styles.joinedAbove, !isLast && styles.joinedBelow, style]}>
      {isFirst ? null : <NVLSeparator themeShade="background" />}
      <View style={styles.row}>
        <ShopProductLine
          item={item}
          hideQuantityState
          hideNumber
          onPress={onPress}
          style={styles.product}
        />
        <View style={styles.actions}>
          <View style={styles.count}>
            {disabled ? (
              <NVLIcon name="alert-circle" size={18} themeShade="surface" themeShadeAlt="c5" />
            ) : null}
            <QuantityDisplay value={item.number} />
          </View>
          <NVLButton
            title={localText.edit}
            aria-label={`${localText.edit} ${item.name}`}
            unfilledStyle
            hideLoader
            onPress={() => onEditPress(item)}
          />
        </View>
      </View>
    </NVLViewSurface>
  );
}

/**
 * The right column is capped at 40% of the row so that a long count or translated label cannot
 * crowd out the product, which takes the remaining width.
 */
const styles = StyleSheet.create({
  joinedAbove: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  joinedBelow: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  product: { flex: 1, paddingHorizontal: 0, paddingVertical: 0 },
  actions: { alignItems: 'flex-end', gap: 6, maxWidth: '40%' },
  count: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' },
});
