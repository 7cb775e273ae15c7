import { StyleSheet, View } from 'react-native';
import { mapAnswer } from '@/app/http/mapAnswer';
import { allOf } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { shopProductResamaniaSearchByClub } from '@/stores/member-area/offerApi';
import { productResamaniaSearch } from '@/stores/member-area/productApi';
import { subscriptionResamaniaSearch } from '@/stores/member-area/subscriptionApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Card } from '../common/Card';
import { ClubBanner } from '../common/ClubBanner';
import { useAreaNavigation } from '../common/useAreaNavigation';
import { useClubId } from '../common/useClubId';
import { countClubTickets, findCurrentSubscription } from './holdings';
import { MemberProductActionBar } from './MemberProductActionBar';
import { ProductDetail } from './ProductDetail';
import { ShopCard } from './ShopCard';
import { type LoadingReport, useLoadingReport } from './useLoadingReport';

const loadHoldings = (clubId: string) =>
  mapAnswer(
    allOf(
      subscriptionResamaniaSearch(clubId),
      productResamaniaSearch(),
      shopProductResamaniaSearchByClub(clubId),
    ),
    ([subscriptions, products, offers]) => ({
      subscription: findCurrentSubscription(subscriptions, clubId, Date.now()),
      tickets: countClubTickets(products, clubId),
      offers,
    }),
  );

function NoSubscription() {
  const { localText } = useTranslation('MemberProductsCards');
  const navigation = useAreaNavigation();
  const openOffers = (type: string) => () =>
    navigation.navigate('ShopResamaniaProductListScreen', { type });
  return (
    <>
      <View style={styles.invitation}>
        <PVLIcon name="cards" size={42} odd="t2" />
        <PVLLabel tag="b3" odd="t2" textAlign="center">
          {localText.noSubscription}
        </PVLLabel>
      </View>
      <PVLButton
        tag="p"
        size="l"
        title={localText.shopButton}
        onPress={openOffers('subscription')}
      />
      <PVLButton
        tag="p"
        size="l"
        title={localText.shopTicketButton}
        onPress={openOffers('counter')}
      />
    </>
  );
}

/** What the member holds in the main club, or else the way to buy it. */
export function MemberProductsCards(report: LoadingReport) {
  const { localText } = useTranslation('MemberProductsCards');
  const clubId = useClubId();
  const { value, error, isLoading, reload } = useLoad(() => loadHoldings(clubId), [clubId]);
  useLoadingReport(isLoading, report);
  const { subscription, tickets = 0, offers = [] } = value ?? {};
  const holdsSomething = subscription !== undefined || tickets > 0;

  return (
    <>
      <Card>
        <PVLLabel tag="h3" headingLevel={1} style={styles.title}>
          {localText.title}
        </PVLLabel>
        <ClubBanner>
          {holdsSomething ? (
            <ProductDetail product={subscription} ticketRemaining={tickets} maxLine={2} />
          ) : null}
        </ClubBanner>
        {subscription ? (
          <MemberProductActionBar
            product={subscription}
            counterShopAvailable={offers.some(({ type }) => type === 'counter')}
          />
        ) : null}
        {value && !holdsSomething ? <NoSubscription /> : null}
        {error ? <PVLLoadFailure onRetry={reload} /> : null}
      </Card>
      {holdsSomething ? <ShopCard offers={offers} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  invitation: { alignItems: 'center', gap: 12, padding: 12 },
});
