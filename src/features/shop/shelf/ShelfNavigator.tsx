/*
 * Registers the shop's screens from the home page to the checkout in one stack and gives them
 * translated titles. The home page, the product list and the product page form a group whose
 * header carries the cart button. The cart, the checkout, the order history and the terms stand
 * outside the group and so have no such button.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { createStackNavigator } from '@react-navigation/stack';
import type { Routes } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { CartNavigationButton } from '../cart/CartNavigationButton';
import { CartScreen } from '../cart/CartScreen';
import { CGVScreen } from '../checkout/CGVScreen';
import { CheckoutScreen } from '../checkout/CheckoutScreen';
import { CommandHistoryScreen } from '../orders/CommandHistoryScreen';
import { ShopProductListScreen } from '../products/ShopProductListScreen';
import { ShopProductScreen } from '../products/ShopProductScreen';
import { ShopHomeScreen } from './ShopHomeScreen';

/**
 * Typed by the app-wide Routes, so a screen name that isn't declared there fails to compile.
 */
const Stack = createStackNavigator<Routes>();

/**
 * Kept outside the component, so the header gets the same function at each render. The header's
 * tint is passed on to let the button match it.
 */
const withCartButton: StackNavigationOptions = {
  headerRight: ({ tintColor }) => <CartNavigationButton tintColor={tintColor} />,
};

/** All of the shop that comes before a payment. */
export function ShelfNavigator() {
  const { localText } = useTranslation('ShelfNavigator');
  // ShopScreen is registered first, and a stack starts with its first screen unless its options
  // name another. Keep it on top when adding screens.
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
