/*
 * Shows the number of units in the cart on a button that opens the cart.
 */
import { useNavigation } from '@react-navigation/native';
import { CartCountButton } from '@/features/shared/CartCountButton';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { useContextShop } from '../ShopContext';
import { countUnits } from './cartLines';

/** A club that only shows its products has no cart. */
export function CartNavigationButton({ tintColor }: { tintColor?: string }) {
  const { localText } = useTranslation('ShelfNavigator');
  const navigation = useNavigation();
  const { cartList } = useContextShop();
  const isCatalog = useContextCustomView().customViewMap.homeScreen0DisplayShopAsCatalog;
  // Must stay below the hooks, since React needs the same hooks to run on each render.
  if (isCatalog) return null;
  // A cart that is still null counts as empty. With pop, a CartScreen already in the stack is
  // returned to instead of a second one being pushed.
  return (
    <CartCountButton
      label={localText.titleCart}
      count={countUnits(cartList ?? [])}
      tintColor={tintColor}
      onPress={() => navigation.navigate('CartScreen', undefined, { pop: true })}
    />
  );
}
