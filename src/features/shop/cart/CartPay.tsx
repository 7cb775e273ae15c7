/*
 * Pairs the unit count with the order button. It takes the lines from its parent and reads from
 * the shop context whether an order is under way, so the button follows both.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { useContextShop } from '../ShopContext';
import { countUnits } from './cartLines';
import { canOrder, type DisplayLine } from './checkCart';

type CartPayProps = { articleCartList: DisplayLine[]; style?: StyleProp<ViewStyle> };

/** The number of units in the cart, and the way to the checkout. */
export function CartPay({ articleCartList, style }: CartPayProps) {
  const { localText } = useTranslation('CartPay');
  const navigation = useNavigation();
  const { isOrdering } = useContextShop();
  // The button is blocked while an order is being placed, which prevents a second checkout on the
  // same cart, and also when canOrder refuses the lines. The count stays visible in both cases,
  // with its wording chosen by the plural rules.
  return (
    <View style={[styles.row, style]}>
      <NVLLabel style={styles.count}>
        {fillPluralRules(localText.countProduct, countUnits(articleCartList))}
      </NVLLabel>
      <NVLButton
        title={localText.buttonCommand}
        isDisabled={isOrdering || !canOrder(articleCartList)}
        onPress={() => navigation.navigate('CheckoutScreen')}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  count: { fontSize: 14, textAlign: 'left' },
  button: { flexShrink: 1, minWidth: '50%' },
});
