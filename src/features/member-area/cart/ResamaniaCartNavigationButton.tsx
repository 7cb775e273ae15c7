import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useCartResamania } from '@/stores/member-area/CartResamaniaProvider';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { useAreaNavigation } from '../common/useAreaNavigation';

const maxDisplayCount = 9;

export function ResamaniaCartNavigationButton({ tintColor }: { tintColor?: string }) {
  const { localText } = useTranslation('ShopCartResamaniaScreen');
  const navigation = useAreaNavigation();
  const count = useCartResamania().cartData?.articles.length ?? 0;
  const shown = count > maxDisplayCount ? `${maxDisplayCount}+` : count;
  return (
    <Touchable
      aria-label={`${localText.myCart} ${shown}`}
      style={styles.button}
      onPress={() => navigation.navigate('ShopCartResamaniaScreen')}
    >
      <PVLLabel tag="b2">{shown}</PVLLabel>
      <PVLIcon name="cart-outline" size={20} color={tintColor} />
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
});
