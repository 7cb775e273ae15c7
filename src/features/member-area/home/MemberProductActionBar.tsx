/*
 * Draws the actions for a held subscription: buying tickets, changing the subscription, adding an
 * option and seeing the details. The first two appear only if the caller reports counter offers
 * and the product has upsells, so the bar holds two to four buttons. All but the details button
 * lead to the same offer list and differ in the parameters they pass.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { SubscriptionResamania } from '@/stores/member-area/subscriptionApi';
import { PVLActionBarButton } from '@/ui/pvl/buttons/PVLActionBarButton';
import { useIsTextLarge } from '@/ui/shared/text/useIsTextLarge';
import { useAreaNavigation } from '../common/useAreaNavigation';
import type { OfferListParams } from '../memberAreaRoutes';

type ActionBarProps = { product: SubscriptionResamania; counterShopAvailable: boolean };

export function MemberProductActionBar({ product, counterShopAvailable }: ActionBarProps) {
  const { localText } = useTranslation('MemberProductActionBar');
  const navigation = useAreaNavigation();
  // Four in a row would break their words.
  const isTextLarge = useIsTextLarge('tight');
  // Calling this during render only builds the press handler; the navigation itself waits for the
  // press.
  const openOffers = (params: OfferListParams) => () =>
    navigation.navigate('ShopResamaniaProductListScreen', params);

  return (
    <View style={[styles.bar, isTextLarge && styles.twoByTwo]}>
      {counterShopAvailable ? (
        <PVLActionBarButton
          themeShade="s2"
          title={localText.addTicket}
          icon="ticket-outline"
          onPress={openOffers({ type: 'counter' })}
        />
      ) : null}
      {product.upsells.length > 0 ? (
        <PVLActionBarButton
          themeShade="s2"
          title={localText.changeSubscription}
          icon="swap-vertical"
          onPress={openOffers({ productToRefund: product.id, upsellPossible: product.upsells })}
        />
      ) : null}
      <PVLActionBarButton
        themeShade="s2"
        title={localText.addOption}
        icon="view-grid-plus"
        onPress={openOffers({ item: product, type: 'subscription_option' })}
      />
      <PVLActionBarButton
        themeShade="s2"
        title={localText.showDetails}
        icon="card-account-details"
        onPress={() => navigation.navigate('ProductDetailResamania', { item: product })}
      />
    </View>
  );
}

/**
 * The fixed width of 280 limits how many buttons fit in a line: two of them, with the gap of 24
 * between, can take 128 each.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'center', gap: 4, marginTop: 8 },
  twoByTwo: { flexWrap: 'wrap', alignSelf: 'center', width: 280, columnGap: 24, rowGap: 16 },
});
