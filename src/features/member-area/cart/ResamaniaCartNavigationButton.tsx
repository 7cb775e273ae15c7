/*
 * Opens the cart screen from a button that shows how many articles the cart store holds. The count
 * is the number of article entries, and it is 0 as long as there is no cart.
 */
import { CartCountButton } from '@/features/shared/CartCountButton';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useCartResamania } from '@/stores/member-area/CartResamaniaProvider';
import { useAreaNavigation } from '../common/useAreaNavigation';

export function ResamaniaCartNavigationButton({ tintColor }: { tintColor?: string }) {
  const { localText } = useTranslation('ShopCartResamaniaScreen');
  const navigation = useAreaNavigation();
  const { cartData } = useCartResamania();
  return (
    <CartCountButton
      label={localText.myCart}
      count={cartData?.articles.length ?? 0}
      tintColor={tintColor}
      onPress={() => navigation.navigate('ShopCartResamaniaScreen')}
    />
  );
}
