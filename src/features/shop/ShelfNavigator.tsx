/*
 * Registers the shop's screens in one stack and gives their headers translated titles. The home,
 * product list and product screens form a group whose shared options put a cart button in the
 * header; the cart, checkout, order history and CGVScreen stand outside it. The button reads the
 * cart from the shop context, so its count follows the cart without the screens passing anything
 * on.
 */
import { useNavigation } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { Routes } from '@/app/navigation/routes';
import { CartCountButton } from '@/features/shared/CartCountButton';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { CommandHistoryScreen } from './CommandHistoryScreen';
import { CartScreen } from './cart/CartScreen';
import { CGVScreen } from './cart/CGVScreen';
import { CheckoutScreen } from './cart/CheckoutScreen';
import { countUnits } from './cart/cartLines';
import { ShopProductListScreen } from './products/ShopProductListScreen';
import { ShopProductScreen } from './products/ShopProductScreen';
import { useContextShop } from './ShopContext';
import { ShopHomeScreen } from './ShopHomeScreen';

const Stack = createStackNavigator<Routes>();

/**
 * headerRight returns an element instead of calling CartNavigationButton as a function, so the
 * hooks run in a component of its own, which renders again when the cart changes.
 */
const withCartButton: StackNavigationOptions = {
  headerRight: ({ tintColor }) => <CartNavigationButton tintColor={tintColor} />,
};

/** All of the shop that comes before a payment. */
export function ShelfNavigator() {
  const { localText } = useTranslation('ShelfNavigator');
  return (
    <Stack.Navigator {...useStackOptions()}>
      <Stack.Group screenOptions={withCartButton}>
        <Stack.Screen
          name="ShopScreen"
          getComponent={() => ShopHomeScreen}
          options={{ title: localText.titleClubStore }}
        />
        <Stack.Screen
          name="ShopProductListScreen"
          getComponent={() => ShopProductListScreen}
          options={{ title: localText.titleProducts }}
        />
        <Stack.Screen
          name="ShopProductScreen"
          getComponent={() => ShopProductScreen}
          options={{ title: localText.titleProduct }}
        />
      </Stack.Group>
      <Stack.Screen
        name="CartScreen"
        getComponent={() => CartScreen}
        options={{ title: localText.titleCart }}
      />
      <Stack.Screen
        name="CheckoutScreen"
        getComponent={() => CheckoutScreen}
        options={{ title: localText.titleCommand }}
      />
      <Stack.Screen
        name="CommandHistoryScreen"
        getComponent={() => CommandHistoryScreen}
        options={{ title: localText.titleCommands }}
      />
      <Stack.Screen
        name="CGVScreen"
        getComponent={() => CGVScreen}
        options={{ title: localText.titleStore }}
      />
    </Stack.Navigator>
  );
}

/** A club that only shows its products has no cart. */
function CartNavigationButton({ tintColor }: { tintColor?: string }) {
  const { localText } = useTranslation('ShelfNavigator');
  const navigation = useNavigation();
  // The list is null until the cart has been read, and is then counted as an empty one.
  const { cartList } = useContextShop();
  const isCatalog = useContextCustomView().customViewMap.homeScreen0DisplayShopAsCatalog;
  // This return must stay below the hooks, which React needs to run in the same order at each
  // render, also when isCatalog changes.
  if (isCatalog) return null;
  // With pop, a CartScreen already in the stack is returned to instead of a second one being
  // added: after cart and then product, the button removes the product screen and shows the first
  // cart again.
  return (
    <CartCountButton
      label={localText.titleCart}
      count={countUnits(cartList ?? [])}
      tintColor={tintColor}
      onPress={() => navigation.navigate('CartScreen', undefined, { pop: true })}
    />
  );
}
