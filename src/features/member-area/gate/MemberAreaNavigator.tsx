/*
 * Holds the stack of the member area's screens and keeps it in step with the parameters of the
 * gate's route. The stack's layout renders `ForwardToNextRoute` beside the screens; it watches
 * those parameters and, once the stack is mounted and focused, lets `forward` dispatch to the
 * stack. The header buttons are components of their own, so that each can read tickets, cart or
 * texts through hooks.
 */
import {
  CommonActions,
  type NavigationHelpers,
  type ParamListBase,
  StackActions,
  useIsFocused,
  useRoute,
} from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Routes, ScreenProps } from '@/app/navigation/routes';
import { CartCountButton } from '@/features/shared/CartCountButton';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { useCartResamania } from '@/stores/member-area/CartResamaniaProvider';
import { useMemberAreaTicketHook } from '@/stores/member-area/useMemberAreaTicketHook';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { HeaderTextButton } from '@/ui/pvl/buttons/HeaderTextButton';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PressReach } from '@/ui/shared/touch/PressReach';
import {
  CancellationConfirmationScreen,
  CancellationSuccessScreen,
} from '../cancellation/CancellationConfirmationScreen';
import { CancellationResamaniaScreen } from '../cancellation/CancellationResamaniaScreen';
import { untitled, useAreaNavigation } from '../common/area';
import { ContractListScreen, InvoiceListScreen } from '../documents';
import { MemberAreaHomeScreen } from '../home/MemberAreaHomeScreen';
import { MandateFormScreen } from '../mandates/MandateFormScreen';
import { MandateListScreen } from '../mandates/MandateListScreen';
import { MemberAreaDueScreen } from '../payment/MemberAreaDueScreen';
import { PayLinePaymentScreen } from '../payment/PayLinePaymentScreen';
import { DueListScreen } from '../products/DueListScreen';
import { ProductDetailResamania } from '../products/ProductDetailResamania';
import { ShopCartResamaniaScreen } from '../shop/ShopCartResamaniaScreen';
import { ShopResamaniaProductListScreen } from '../shop/ShopResamaniaProductListScreen';

const Stack = createStackNavigator<Routes>();

/**
 * Shared by the product list and the cart itself, so the cart button stays in place between them.
 */
const withCartButton: StackNavigationOptions = {
  ...untitled,
  // The header calls this function with its tint; the hooks live in the component it returns, not
  // in the function.
  headerRight: ({ tintColor }) => <ResamaniaCartNavigationButton tintColor={tintColor} />,
};

/**
 * The layout is where the stack's own `navigation` is at hand while `useRoute` still answers with
 * the gate's route. Inside a screen, `useRoute` would give that screen's route, and `nextRoute`
 * could not be followed.
 */
export function MemberAreaNavigator() {
  const { localText } = useTranslation('MemberAreaNavigator');
  return (
    <SafeAreaProvider>
      <Stack.Navigator
        {...useStackOptions({}, { hasPalette: false })}
        layout={({ children, navigation }) => (
          <>
            {children}
            <ForwardToNextRoute stack={navigation} />
          </>
        )}
      >
        <Stack.Screen
          name="MemberAreaHomeScreen"
          getComponent={() => MemberAreaHomeScreen}
          options={{ ...untitled, headerRight: () => <MemberAreaTicketButton /> }}
        />
        <Stack.Screen
          name="InvoiceListScreen"
          getComponent={() => InvoiceListScreen}
          options={{ title: localText.InvoiceListScreenTitle }}
        />
        <Stack.Screen
          name="ContractListScreen"
          getComponent={() => ContractListScreen}
          options={{ title: localText.ContractListScreenTitle }}
        />
        <Stack.Screen
          name="MandateListScreen"
          getComponent={() => MandateListScreen}
          options={{ title: localText.MandateListScreenTitle }}
        />
        <Stack.Screen
          name="MemberAreaDueScreen"
          getComponent={() => MemberAreaDueScreen}
          options={{ title: localText.MemberAreaDueScreenTitle }}
        />
        <Stack.Screen
          name="MandateFormScreen"
          getComponent={() => MandateFormScreen}
          options={{ title: localText.MandateDetailScreenTitle }}
        />
        <Stack.Screen
          name="PayLinePaymentScreen"
          getComponent={() => PayLinePaymentScreen}
          options={{ title: localText.PayLinePaymentScreenTitle }}
        />
        <Stack.Screen
          name="ProductDetailResamania"
          getComponent={() => ProductDetailResamania}
          options={{ title: localText.ShopResamaniaProductDetailScreenTitle }}
        />
        <Stack.Screen
          name="DueListScreen"
          getComponent={() => DueListScreen}
          options={{ title: localText.DueListScreen }}
        />
        <Stack.Screen
          name="ShopResamaniaProductListScreen"
          getComponent={() => ShopResamaniaProductListScreen}
          options={withCartButton}
        />
        <Stack.Screen
          name="CancellationResamaniaScreen"
          getComponent={() => CancellationResamaniaScreen}
          options={{ ...untitled, headerRight: () => <QuitButton /> }}
        />
        <Stack.Screen
          name="CancellationConfirmationScreen"
          getComponent={() => CancellationConfirmationScreen}
          options={untitled}
        />
        <Stack.Screen
          name="CancellationSuccessScreen"
          getComponent={() => CancellationSuccessScreen}
          options={{ ...untitled, headerLeft: () => null }}
        />
        <Stack.Screen
          name="ShopCartResamaniaScreen"
          getComponent={() => ShopCartResamaniaScreen}
          options={withCartButton}
        />
      </Stack.Navigator>
    </SafeAreaProvider>
  );
}

/**
 * Leads to the product list with the `counter` type. With tickets the label is filled with their
 * number in the fitting plural; with none, but a counter offer, it shows `labelZero`.
 */
function MemberAreaTicketButton({ size = 'm' }: { size?: 's' | 'm' }) {
  const { localText } = useTranslation('MemberAreaTicketButton');
  const { memberAreaEnabled } = useContextCustomView().customViewMap;
  const navigation = useAreaNavigation();
  const [tickets, hasCounterOffer] = useMemberAreaTicketHook();
  // This return has to stay below the hooks, which React needs to run in the same order at each
  // render.
  if (!memberAreaEnabled || (!tickets && !hasCounterOffer)) return null;

  return (
    <PVLTouchableSurface
      themeShade="s1"
      themeShadeBorder="b1"
      style={styles.chip}
      onPress={() => navigation.navigate('ShopResamaniaProductListScreen', { type: 'counter' })}
    >
      <PressReach by={6} />
      <PVLLabel tag="s1" numberOfLines={1} maxFontSizeMultiplier={1.3}>
        {tickets ? fillPluralRules(localText.label, tickets) : localText.labelZero}
      </PVLLabel>
      {size === 's' ? <PVLIcon name="ticket-confirmation" /> : null}
    </PVLTouchableSurface>
  );
}

/**
 * Counts the entries of `articles`, and shows 0 as long as there is no cart data.
 */
function ResamaniaCartNavigationButton({ tintColor }: { tintColor?: string }) {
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

function QuitButton() {
  const { localText } = useTranslation('CancellationResamaniaScreen');
  const navigation = useAreaNavigation();
  return <HeaderTextButton title={localText.quit} onPress={() => navigation.goBack()} />;
}

/**
 * Just the two methods that `forward` needs: one to read the stack, one to change it.
 */
type StackHelpers = Pick<NavigationHelpers<ParamListBase>, 'dispatch' | 'getState'>;
type GateRoute = ScreenProps<'MemberAreaGate'>['route'];

/** Shows the home, with the screen that the gate's parameters name above it. */
function forward(stack: StackHelpers, params: GateRoute['params']): void {
  // `key` identifies this stack. Both actions below carry it as their target, so that no other
  // navigator, above or below, takes them for its own.
  const { key, routes } = stack.getState();
  // Leaving a payment page halfway would leave the member unsure whether they have paid.
  if (routes.at(-1)?.name === 'PayLinePaymentScreen') return;
  // Without a name the member is brought back to the home and nothing is opened above it.
  const name = params?.nextRoute;
  // `routes[1]` is the screen directly above the home. With home, invoices and another screen
  // open, asking for `DueListScreen` first pops to the home. Asking for `InvoiceListScreen` skips
  // this, as `navigate` with `pop` then returns to the open list and drops what lies above it. A
  // stack with just the home has nothing to pop.
  if (routes.length > 1 && routes[1].name !== name) {
    stack.dispatch({ ...StackActions.popToTop(), target: key });
  }
  // The gate's parameters are handed on whole, so the opened screen receives `nextRoute` along
  // with its own values.
  if (name) stack.dispatch({ ...CommonActions.navigate(name, params, { pop: true }), target: key });
}

/** Rendered in the layout of the member area's stack, where the route is still the gate's. */
function ForwardToNextRoute({ stack }: { stack: StackHelpers }) {
  const { params } = useRoute<GateRoute>();
  const isFocused = useIsFocused();
  // Starts with the parameters present at mount, so that a first opening without `nextRoute`
  // counts as followed and dispatches nothing.
  const followed = useRef(params);
  // A navigator drops what is dispatched to it while it mounts.
  const [isMounted, setIsMounted] = useState(false);
  // Setting the state in an effect brings a second render after the mount, and with it another run
  // of the effect below.
  useEffect(() => setIsMounted(true), []);

  // Parameters with a `nextRoute` are followed at each run, so also when focus returns with the
  // same ones. Without it, just a new parameters object counts, and it leads back to the home.
  useEffect(() => {
    // Leaving before `followed` is updated keeps a change that arrives out of focus: it still
    // differs from the last one when focus returns, and is followed then.
    if (!isFocused || !isMounted) return;
    if (params?.nextRoute || params !== followed.current) forward(stack, params);
    followed.current = params;
  }, [stack, params, isFocused, isMounted]);

  return null;
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginRight: 16,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 20,
  },
});
