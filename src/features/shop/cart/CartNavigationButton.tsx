import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { useContextShop } from '../ShopContext';
import { countUnits } from './cartLines';

const maxDisplayCount = 9;

/** The header's way to the cart. A club that only shows its products has none. */
export function CartNavigationButton({ tintColor }: { tintColor?: string }) {
  const { localText } = useTranslation('ShelfNavigator');
  const navigation = useNavigation();
  const count = countUnits(useContextShop().cartList ?? []);
  const isCatalog = useContextCustomView().customViewMap.homeScreen0DisplayShopAsCatalog;
  if (isCatalog) return null;

  const shown = count > maxDisplayCount ? `${maxDisplayCount}+` : count;
  return (
    <Touchable
      aria-label={`${localText.titleCart} ${shown}`}
      onPress={() => navigation.navigate('CartScreen', undefined, { pop: true })}
      style={styles.button}
    >
      <NVLLabel style={[styles.count, { color: tintColor }]}>{shown}</NVLLabel>
      <NVLIcon name="cart-outline" size={22} color={tintColor} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 48,
    paddingHorizontal: 16,
  },
  count: { fontSize: 15, fontWeight: '700' },
});
