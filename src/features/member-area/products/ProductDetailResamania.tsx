/*
 * Shows the subscription handed over by the route as it is, and loads just its dues. One `now`
 * feeds the expiry texts of the options, the choice of upcoming dues and the fallback end date, so
 * these agree with one another. From here the member can open the contract, the full list of dues,
 * the shop for options and, after a confirmation, the cancellation screen. Loading dues and
 * opening a contract share one busy flag, which covers the screen and the buttons of the first
 * card.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { useLoad } from '@/app/loading/useLoad';
import { useNow } from '@/app/loading/useNow';
import type { ScreenProps } from '@/app/navigation/routes';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { duesScheduleGet } from '@/stores/member-area/paymentApi';
import type { SubscriptionResamania } from '@/stores/member-area/subscriptionApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { AreaScreen } from '../common/AreaScreen';
import { useAreaNavigation } from '../common/area';
import { Card } from '../common/Card';
import { ClubBanner } from '../common/ClubBanner';
import { describeExpiry } from '../common/dates';
import { contracts, useOpenDocument } from '../documents';
import { ProductDetail } from '../home/ProductDetail';
import { DueSchedulesList, listUpcoming } from './DueListScreen';

/**
 * Limits the preview on this page; the button beneath it leads to the full list.
 */
const shownDues = 4;

/** One subscription: its contract, its options, its next dues and the way to cancel it. */
export function ProductDetailResamania({
  route,
  navigation,
}: ScreenProps<'ProductDetailResamania'>) {
  const { item } = route.params;
  const { id, contractId } = item;
  const { localText } = useTranslation('ProductDetailScreen');
  const { subscriptionTerminationEnabled } = useContextCustomView().customViewMap;
  const { displayConfirm } = useContextModal();
  // The dues are filtered with this value while rendering, not inside the load, so a due that has
  // passed can drop out without a new request.
  const now = useNow(60_000);
  const clubId = item.club?.id;
  // Without a club id or a subscription id the loader returns null and asks the server nothing.
  const dues = useLoad(() => (clubId && id ? duesScheduleGet(clubId, id) : null), [clubId, id]);
  const [openContract, isDownloading] = useOpenDocument(contracts);
  const isBusy = dues.isLoading || isDownloading;

  const [startCancelling] = useAction(async () => {
    // A subscription without `expireAt` is confirmed with the current date as its end.
    const end = DateUtils.format(item.expireAt ?? now, 'LL');
    // The result is not read: reaching the next statement counts as consent, so this step relies
    // on a refusal not resolving the promise.
    await displayConfirm({
      iconName: 'card-off',
      title: localText.confirmTerminationStartTitle,
      text: fillString(localText.confirmTerminationStartText, [item.name, end]),
      confirmLabel: localText.confirmTerminationStartConfirm,
      confirmThemeShade: 'md',
    });
    // Nothing has been cancelled at this point; the next screen receives the whole subscription to
    // work with.
    navigation.navigate('CancellationResamaniaScreen', { product: item });
  });

  // The cancel button needs both the club's setting and a subscription without `terminatedAt`. The
  // card of dues appears when the whole schedule has entries, while its timeline holds at most
  // four that lie ahead: of ten dues with six ahead, it shows the nearest four.
  return (
    <AreaScreen themeShade="s2" isLoading={isBusy}>
      <ScrollView contentContainerStyle={styles.cards}>
        <Card>
          <ClubBanner>
            <ProductDetail product={item} maxLine={2} />
          </ClubBanner>
          {contractId ? (
            <PVLButton
              title={localText.showContract}
              loading={isBusy}
              onPress={() => openContract(contractId)}
            />
          ) : null}
          {subscriptionTerminationEnabled && !item.terminatedAt ? (
            <PVLButton
              title={localText.terminateContract}
              loading={isBusy}
              onPress={() => startCancelling()}
            />
          ) : null}
        </Card>
        <OptionsCard product={item} now={now} />
        {dues.error ? (
          <Card title={localText.dueSchedule}>
            <LoadState as="card" load={dues} />
          </Card>
        ) : null}
        {dues.value?.length ? (
          <Card title={localText.dueSchedule}>
            <DueSchedulesList data={listUpcoming(dues.value, now).slice(0, shownDues)} />
            <PVLButton
              title={localText.viewAllDue}
              onPress={() => navigation.navigate('DueListScreen', { subscriptionId: id })}
            />
          </Card>
        ) : null}
      </ScrollView>
    </AreaScreen>
  );
}

/**
 * Takes `now` from the parent instead of reading its own clock, so that its expiry texts match the
 * rest of the page.
 */
function OptionsCard({ product, now }: { product: SubscriptionResamania; now: number }) {
  const { localText } = useTranslation('ProductDetailScreen');
  const navigation = useAreaNavigation();
  // The subscription goes along as `item`, so the shop knows which one the option is for.
  const addOption = () =>
    navigation.navigate('ShopResamaniaProductListScreen', {
      item: product,
      type: 'subscription_option',
    });

  // A separator stands before each option but the first, so three options get two. With no options
  // a text takes their place, and the button to the shop stays in both cases.
  return (
    <Card title={localText.options}>
      {product.options.map(({ name, description, engagedThrough }, index) => (
        <Fragment key={index}>
          {index > 0 ? <PVLSeparator /> : null}
          <View style={styles.option}>
            <PVLLabel tag="s1">{name}</PVLLabel>
            <PVLLabel empty odd="t2">
              {description}
            </PVLLabel>
            <PVLLabel empty tag="c1" odd="t2">
              {describeExpiry(engagedThrough, localText, now)}
            </PVLLabel>
          </View>
        </Fragment>
      ))}
      {product.options.length === 0 ? (
        <PVLLabel odd="t2" textAlign="center">
          {localText.noOptions}
        </PVLLabel>
      ) : null}
      <PVLButton tag="p" title={localText.showOptions} onPress={addOption} />
    </Card>
  );
}

const styles = StyleSheet.create({ cards: { gap: 8 }, option: { gap: 2 } });
