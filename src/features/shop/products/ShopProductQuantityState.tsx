/*
 * Turns a stock into a coloured dot with a short text beside it, both taken from a single
 * describeStock result so that they can't disagree.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useShade } from '@/ui/nvl/shades/useShade';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { legibleOn } from '@/ui/theme/contrast';
import { describeStock, type Stock } from './stock';

// Above the 4.5 of small text, since the badge also stands on the page's own ground.
const textContrast = 5.5;

/** The stock badge. */
export function ShopProductQuantityState({
  style,
  ...stock
}: Stock & { style?: StyleProp<ViewStyle> }) {
  const { localText } = useTranslation('ShopProductQuantityState');
  // Only the text colour is adapted to this ground. The dot keeps the colour of the stock rule as
  // it is.
  const ground = useShade(undefined, 'surface').raw;
  // `text` is a key of the translations, so a new stock text needs an entry in this section too.
  const { text, color } = describeStock(stock);
  return (
    <View style={[styles.badge, style]}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <NVLLabel
        numberOfLines={1}
        style={[styles.text, { color: legibleOn(ground, color, textContrast) }]}
      >
        {localText[text]}
      </NVLLabel>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  text: { fontSize: 12, fontStyle: 'italic' },
});
