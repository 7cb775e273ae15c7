import { StackActions, useNavigation } from '@react-navigation/native';

/** Returns what opens a product's page above the present screen. */
export function useOpenProduct(): (product: { id: string }) => void {
  const navigation = useNavigation();
  return ({ id }) => {
    // A second press comes while the first page is on its way in.
    if (!navigation.isFocused()) return;
    navigation.dispatch(StackActions.push('ShopProductScreen', { shopProductId: id }));
  };
}
