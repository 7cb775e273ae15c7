/*
 * Builds the page of one subscription from the `item` in the route, which is shown at once, and
 * from its dues, which are loaded separately. A failed load of the dues therefore costs only their
 * card, with a retry in its place. The contract opens as a document, and cancelling starts here
 * with a confirmation but is carried on by another screen.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { useLoad } from '@/app/loading/useLoad';
import { useNow } from '@/app/loading/useNow';
import type { ScreenProps } from '@/app/navigation/routes';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { duesScheduleGet } from '@/stores/member-area/duesScheduleApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { AreaScreen } from '../common/AreaScreen';
import { Card } from '../common/Card';
import { ClubBanner } from '../common/ClubBanner';
import { contracts } from '../documents/documentKinds';
import { useOpenDocument } from '../documents/useOpenDocument';
import { ProductDetail } from '../home/ProductDetail';
import { DueSchedulesList } from './DueSchedulesList';
import { listUpcoming } from './dues';
import { OptionsCard } from './OptionsCard';

/**
 * Limits the preview on this page; the button below it leads to the full list. Fewer coming dues
 * simply give fewer rows.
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
  // One clock for the whole page: the expiry texts, the filter on the dues and the fallback end
  // date all use this value and so agree with each other.
  const now = useNow(60_000);
  const clubId = item.club?.id;
  // Without a club or an id there is nothing to ask for. The schedule is kept whole and filtered
  // while rendering, so once `now` passes a due, it drops out and the fifth moves up into the four
  // rows without a new request.
  const dues = useLoad(() => (clubId && id ? duesScheduleGet(clubId, id) : null), [clubId, id]);
  const [openContract, isDownloading] = useOpenDocument(contracts);
  // Shared by the page and both of its buttons, so a download also marks the cancel button as
  // loading.
  const isBusy = dues.isLoading || isDownloading;

  const [startCancelling] = useAction(async () => {
    // A subscription without an end date is announced as ending today.
    const end = DateUtils.format(item.expireAt ?? now, 'LL');
    await displayConfirm({
      iconName: 'card-off',
      title: localText.confirmTerminationStartTitle,
      text: fillString(localText.confirmTerminationStartText, [item.name, end]),
      confirmLabel: localText.confirmTerminationStartConfirm,
      confirmThemeShade: 'md',
    });
    // Reached only once the confirmation has resolved; a rejection ends the action before this.
    // Nothing has been cancelled at this point.
    navigation.navigate('CancellationResamaniaScreen', { product: item });
  });

  // The contract button needs a contract id. The cancel button needs the club's setting and a
  // subscription that has not been terminated yet.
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
            <PVLLoadFailure onRetry={dues.reload} />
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

const styles = StyleSheet.create({ cards: { gap: 8 } });
