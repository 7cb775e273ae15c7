import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Routes } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { CancellationConfirmationScreen } from '../cancellation/CancellationConfirmationScreen';
import { CancellationResamaniaScreen } from '../cancellation/CancellationResamaniaScreen';
import { CancellationSuccessScreen } from '../cancellation/CancellationSuccessScreen';
import { QuitButton } from '../cancellation/QuitButton';
import { ResamaniaCartNavigationButton } from '../cart/ResamaniaCartNavigationButton';
import { ShopCartResamaniaScreen } from '../cart/ShopCartResamaniaScreen';
import { ContractListScreen } from '../documents/ContractListScreen';
import { InvoiceListScreen } from '../documents/InvoiceListScreen';
import { MemberAreaHomeScreen } from '../home/MemberAreaHomeScreen';
import { MemberAreaTicketButton } from '../home/MemberAreaTicketButton';
import { MandateFormScreen } from '../mandates/MandateFormScreen';
import { MandateListScreen } from '../mandates/MandateListScreen';
import { ShopResamaniaProductListScreen } from '../offers/ShopResamaniaProductListScreen';
import { MemberAreaDueScreen } from '../payment/MemberAreaDueScreen';
import { PayLinePaymentScreen } from '../payment/PayLinePaymentScreen';
import { DueListScreen } from '../subscription/DueListScreen';
import { ProductDetailResamania } from '../subscription/ProductDetailResamania';
import { ForwardToNextRoute } from './ForwardToNextRoute';
import { untitled } from './untitled';

const Stack = createStackNavigator<Routes>();

const withCartButton: StackNavigationOptions = {
  ...untitled,
  headerRight: ({ tintColor }) => <ResamaniaCartNavigationButton tintColor={tintColor} />,
};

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
