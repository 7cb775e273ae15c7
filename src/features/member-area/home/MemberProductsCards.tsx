/*
 * Loads what the member holds together with the club's offers and builds the product part of the
 * home from it. Three requests are joined into one load, whose answer is reduced to a current
 * subscription, a ticket count and the offers. A subscription or tickets bring up the product
 * detail and the shop card, while the action bar needs a subscription. With neither, an invitation
 * to buy takes their place, though only once an answer is there. A failed load shows its error
 * state inside the card.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { allOf, mapAnswer } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  type ShopProductResamania,
  shopProductResamaniaSearchByClub,
} from '@/stores/member-area/cartApi';
import {
  productResamaniaSearch,
  type SubscriptionResamania,
  subscriptionResamaniaSearch,
} from '@/stores/member-area/subscriptionApi';
import { PVLActionBarButton } from '@/ui/pvl/buttons/PVLActionBarButton';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useIsTextLarge } from '@/ui/shared/text/useTextGrowth';
import { sidewaysRow } from '@/ui/shared/touch/sidewaysRow';
import { useAreaNavigation, useClubId } from '../common/area';
import { Card } from '../common/Card';
import { CentsPriceDisplay } from '../common/CentsPriceDisplay';
import { ClubBanner } from '../common/ClubBanner';
import { SquarePicture } from '../common/SquarePicture';
import type { OfferListParams } from '../memberAreaRoutes';
import { tidyLines } from '../shop/offerRules';
import { countClubTickets, findCurrentSubscription } from './holdings';
import { ProductDetail } from './ProductDetail';
import { type LoadingReport, useLoadingReport } from './useLoadingReport';

/**
 * The product search takes no club, so countClubTickets has to narrow its result to this one. The
 * clock is read in the mapping, and the choice of subscription then stays as it is until the next
 * load, even if the chosen one expires meanwhile.
 */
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

/**
 * Takes the place of the product detail when there is neither a subscription nor a ticket. Both
 * buttons open the same offer list and differ only in the type they pass.
 */
function NoSubscription() {
  const { localText } = useTranslation('MemberProductsCards');
  const navigation = useAreaNavigation();
  // Returns a handler, so that rendering the buttons does not navigate by itself.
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
  const load = useLoad(() => loadHoldings(clubId), [clubId]);
  useLoadingReport(load.isLoading, report);
  // The defaults apply before the first answer and when there is no value after a failure. They
  // look just like an empty holding, which is why the invitation below also checks load.value:
  // without that, it would flash up during loading.
  const { subscription, tickets = 0, offers = [] } = load.value ?? {};
  // Tickets alone are enough: no subscription and 3 tickets give the detail and the shop card, but
  // no action bar, as that needs a product.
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
        {load.value && !holdsSomething ? <NoSubscription /> : null}
        {load.error ? <LoadState as="card" load={load} /> : null}
      </Card>
      {holdsSomething ? <ShopCard offers={offers} /> : null}
    </>
  );
}

/**
 * The caller works out counterShopAvailable from the offers it has loaded, so the bar needs no
 * request of its own.
 */
type ActionBarProps = { product: SubscriptionResamania; counterShopAvailable: boolean };

/**
 * Options and details are offered for each subscription, the other two buttons under a condition.
 * With counter offers but an empty upsells list, for example, three buttons remain. The change of
 * subscription passes on the product's id and its upsells, whereas the option button passes the
 * whole product.
 */
function MemberProductActionBar({ product, counterShopAvailable }: ActionBarProps) {
  const { localText } = useTranslation('MemberProductActionBar');
  const navigation = useAreaNavigation();
  // Four in a row would break their words.
  const isTextLarge = useIsTextLarge('tight');
  // Takes the parameters at render and navigates at the press, which lets three buttons share it.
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
 * Used for both the tile and its picture, so that the two stay equally wide.
 */
const tileWidth = 148;

/** The offers that are neither a subscription nor tickets. */
function ShopCard({ offers }: { offers: ShopProductResamania[] }) {
  const { localText } = useTranslation('ShopCard');
  const navigation = useAreaNavigation();
  // Picks by this one type, so an offer of a type unknown here is left out as well.
  const products = offers.filter(({ type }) => type === 'regular');
  // Drops the whole card, including its button to the offer list, and stays below the hooks so
  // that their order is the same on each render.
  if (products.length === 0) return null;

  return (
    <Card title={localText.title}>
      <FlatList
        {...sidewaysRow}
        data={products}
        keyExtractor={({ id }) => id}
        style={styles.strip}
        contentContainerStyle={styles.tiles}
        renderItem={({ item }) => (
          <PVLTouchableSurface
            themeShade="s1"
            style={styles.tile}
            onPress={() =>
              navigation.navigate('ShopResamaniaProductListScreen', { item, type: 'regular' })
            }
          >
            <SquarePicture uri={item.thumbnailUrl} size={tileWidth} style={styles.picture} />
            <PVLLabel tag="s1" numberOfLines={1}>
              {item.name?.trim()}
            </PVLLabel>
            <PVLLabel empty tag="c1" odd="t2" numberOfLines={2}>
              {tidyLines(item.description)}
            </PVLLabel>
            <CentsPriceDisplay tag="s2" value={item.price} />
          </PVLTouchableSurface>
        )}
      />
      <PVLButton
        size="l"
        title={localText.shopButton}
        onPress={() => navigation.navigate('ShopResamaniaProductListScreen')}
      />
    </Card>
  );
}

/**
 * The strip's margin of -16 and the tiles' padding of 16 cancel out: the first tile starts where
 * it would without them, while tiles that scroll can run 16 further on either side. Change them
 * together.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  invitation: { alignItems: 'center', gap: 12, padding: 12 },
  bar: { flexDirection: 'row', justifyContent: 'center', gap: 4, marginTop: 8 },
  twoByTwo: { flexWrap: 'wrap', alignSelf: 'center', width: 280, columnGap: 24, rowGap: 16 },
  strip: { marginHorizontal: -16 },
  tiles: { gap: 12, paddingHorizontal: 16 },
  tile: { width: tileWidth, gap: 2 },
  picture: { marginBottom: 6 },
});
