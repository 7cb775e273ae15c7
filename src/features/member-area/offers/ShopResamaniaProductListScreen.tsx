/*
 * Lets the member pick offers of the current club and put them in the cart. The loaded offers are
 * narrowed by the route parameters, then arranged for the chosen tab into one flat list in which
 * plain strings mark the section headers. Selection is kept as ids and turned back into offers
 * from the rows on display when the button is pressed. The tab, the selection and the route
 * parameters live here, while the rows just report presses.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useStateUntilChange } from '@/stores/filter/useStateUntilChange';
import { shopProductResamaniaSearchByClub } from '@/stores/member-area/offerApi';
import { useTicketCount } from '@/stores/member-area/useMemberAreaTicketHook';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLTabButtons } from '@/ui/pvl/buttons/PVLTabButtons';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { toggleItem } from '@/ui/shared/inputs/toggleItem';
import { RecyclingList } from '@/ui/shared/lists/RecyclingList';
import { showToast } from '@/ui/shared/toast/toast';
import { AreaScreen } from '../common/AreaScreen';
import { useClubId } from '../common/useClubId';
import {
  filterOffers,
  listOfferRows,
  type OfferRow,
  type SubscriptionType,
  trustParams,
} from './offerRows';
import { PassesHeader } from './PassesHeader';
import { ShopProductResamaniaItem } from './ShopProductResamaniaItem';
import { useAddToCart } from './useAddToCart';

/**
 * A header row is its own key. That works because listOfferRows adds each header at most once.
 */
const keyOf = (row: OfferRow) => (typeof row === 'string' ? row : row.id);

export function ShopResamaniaProductListScreen({
  route,
}: ScreenProps<'ShopResamaniaProductListScreen'>) {
  const { ShopProductResamaniaList: localText, DocumentList } = useTranslation().localText;
  // Use these reduced parameters below, never route.params: the filter, the scroll target and the
  // cart all rely on what a link may not set being gone.
  const params = trustParams(route.params);
  const clubId = useClubId();
  const offers = useLoad(() => shopProductResamaniaSearchByClub(clubId), [clubId], {
    onError: () => showToast(localText.error),
  });
  const tickets = useTicketCount()?.count ?? 0;
  const [tab, setTab] = useState<SubscriptionType>('monthly');
  const [selectedIds, setSelectedIds] = useStateUntilChange<string[]>([], [tab, params.type]);
  // What is in the cart is no longer selected, or the next press would add it a second time.
  const { addToCart, isBusy } = useAddToCart(params, () => setSelectedIds([]));

  // Filtering comes before the grouping, so a section whose offers are all filtered out loses its
  // header too. Until the offers are loaded there are no rows at all.
  const rows = listOfferRows(filterOffers(offers.value ?? [], params), tab);
  // Taken from the visible rows, so an id that is no longer listed cannot reach the cart. The
  // result follows the list's order, not the order of the presses.
  const selected = rows
    .filter((row) => typeof row !== 'string')
    .filter(({ id }) => selectedIds.includes(id));
  // Headers count as rows: with the tabs at 0, the second subscription is at 2. Without a
  // productId, or when that offer is not in this tab, the result is -1. Neither -1 nor 0 needs a
  // scroll, hence the test for more than 0 below.
  const target = rows.findIndex((row) => typeof row !== 'string' && row.id === params.productId);
  const toggle = (id: string) => setSelectedIds((ids) => toggleItem(ids, id));

  // Both strings must be handled first, as whatever falls through is drawn as an offer.
  const renderRow = (row: OfferRow) => {
    if (row === 'counter') return <PassesHeader tickets={tickets} />;
    if (row === 'subscription') {
      const tabs = (['monthly', 'fully'] as const).map((value) => ({
        value,
        label: localText[value],
      }));
      return <PVLTabButtons options={tabs} initialValue={tab} onValueChange={setTab} />;
    }
    return (
      <ShopProductResamaniaItem
        item={row}
        isSelected={selectedIds.includes(row.id)}
        onPress={() => toggle(row.id)}
      />
    );
  };

  return (
    <AreaScreen isLoading={offers.isLoading || isBusy}>
      <View style={styles.list}>
        {offers.error ? <PVLLoadFailure onRetry={offers.reload} /> : null}
        {offers.value ? (
          <RecyclingList
            key={`${params.type} ${params.productId}`}
            data={rows}
            keyExtractor={keyOf}
            getItemType={(row) => (typeof row === 'string' ? row : 'offer')}
            renderItem={({ item }) => <View style={styles.row}>{renderRow(item)}</View>}
            initialScrollIndex={target > 0 ? target : undefined}
            ListEmptyComponent={<PVLEmptyListView icon="inbox" title={DocumentList.empty} />}
          />
        ) : null}
      </View>
      <PVLButton
        tag="p"
        size="xl"
        title={localText.addToCart}
        disabled={isBusy}
        onPress={() => addToCart(selected)}
      />
    </AreaScreen>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: { paddingHorizontal: 16, paddingBottom: 12 },
});
