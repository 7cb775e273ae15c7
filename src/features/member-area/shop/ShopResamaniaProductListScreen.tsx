/*
 * Lists the offers of a club under their headers and puts the selected ones in the cart. The
 * offers are loaded by club, and the rows are derived from them at each render: the route's
 * parameters narrow the offers, the tab picks the subscriptions, and listOfferRows mixes in
 * strings that stand for headers. The selection is held as ids, which are matched with the current
 * rows before they go to the cart.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  type ShopProductResamania,
  shopProductResamaniaSearchByClub,
} from '@/stores/member-area/cartApi';
import { useTicketCount } from '@/stores/member-area/useMemberAreaTicketHook';
import { useStateUntilChange } from '@/stores/useFilters';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLTabButtons } from '@/ui/pvl/buttons/PVLTabButtons';
import { PVLRoundCheckBox } from '@/ui/pvl/inputs/PVLCheckBox';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLPressableSurface, PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { toggleItem } from '@/ui/shared/inputs/toggleItem';
import { RecyclingList } from '@/ui/shared/lists/RecyclingList';
import { ScreenFoot } from '@/ui/shared/toast/ScreenFoot';
import { showToast } from '@/ui/shared/toast/toast';
import { AreaScreen } from '../common/AreaScreen';
import { useClubId } from '../common/area';
import { formatDeviceDay } from '../common/dates';
import { ArticleFacts } from './ArticleFacts';
import {
  filterOffers,
  findStartDate,
  listOfferRows,
  type OfferRow,
  type SubscriptionType,
  trustParams,
} from './offerRules';
import { useAddToCart } from './useAddToCart';

/**
 * A header is its own key. This works because listOfferRows adds each header at most once.
 */
const keyOf = (row: OfferRow) => (typeof row === 'string' ? row : row.id);

export function ShopResamaniaProductListScreen({
  route,
}: ScreenProps<'ShopResamaniaProductListScreen'>) {
  const { ShopProductResamaniaList: localText, DocumentList } = useTranslation().localText;
  // Everything below must use these params and not route.params. When a nextRoute is present they
  // are cut down to the type and the product, so an upgrade or a subscription to join is dropped.
  const params = trustParams(route.params);
  const clubId = useClubId();
  const offers = useLoad(() => shopProductResamaniaSearchByClub(clubId), [clubId], {
    onError: () => showToast(localText.error),
  });
  // A count that is not there yet is taken as 0, which hides the member's passes until it is.
  const tickets = useTicketCount()?.count ?? 0;
  const [tab, setTab] = useState<SubscriptionType>('monthly');
  // A change of tab or type empties the whole selection, passes and products included, so that
  // nothing picked in the earlier view is added unseen.
  const [selectedIds, setSelectedIds] = useStateUntilChange<string[]>([], [tab, params.type]);
  // What is in the cart is no longer selected, or the next press would add it a second time.
  const { addToCart, isBusy } = useAddToCart(params, (added) =>
    setSelectedIds((ids) => ids.filter((id) => !added.some((offer) => offer.id === id))),
  );

  // With the monthly tab, one subscription paid by debit and one pass become four rows:
  // 'subscription', the subscription, 'counter' and the pass.
  const rows = listOfferRows(filterOffers(offers.value ?? [], params), tab);
  // The first filter drops the headers, so that the second can read an id. The result follows the
  // order of the list and not that of the presses, and an id without a row is ignored.
  const selected = rows
    .filter((row) => typeof row !== 'string')
    .filter(({ id }) => selectedIds.includes(id));
  // The index counts headers as well: an offer that follows one header and two other offers is at
  // 3. It is -1 when the route names no product or the product is not listed, and the list then
  // starts at the top, as it does for 0.
  const target = rows.findIndex((row) => typeof row !== 'string' && row.id === params.productId);
  // The update builds on the latest ids, so two quick presses both count.
  const toggle = (id: string) => setSelectedIds((ids) => toggleItem(ids, id));

  const renderRow = (row: OfferRow) => {
    if (row === 'counter') return <PassesHeader tickets={tickets} />;
    if (row === 'subscription') {
      // The values are also the keys of their texts, and the literal types from "as const" are
      // what lets them index localText.
      const tabs = (['monthly', 'fully'] as const).map((value) => ({
        value,
        label: localText[value],
      }));
      // The tabs are a row of the list and can be mounted again. The chosen tab is therefore kept
      // in the screen and handed back as the initial value.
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

  // The list waits for a value, so its empty view never stands in for a load that is running or
  // has failed without one. Its key mounts it again for another type or product, because the
  // initial scroll index matters at mounting only. The item types keep headers and offers apart
  // when rows are recycled.
  return (
    <AreaScreen isLoading={offers.isLoading || isBusy}>
      <View style={styles.list}>
        {offers.error ? <LoadState as="card" load={offers} /> : null}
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
      <ScreenFoot>
        <PVLButton
          tag="p"
          size="xl"
          title={localText.addToCart}
          disabled={isBusy}
          onPress={() => addToCart(selected)}
        />
      </ScreenFoot>
    </AreaScreen>
  );
}

/**
 * The member's own count appears from one pass upwards, while the heading and text for adding more
 * are shown in either case.
 */
function PassesHeader({ tickets }: { tickets: number }) {
  const { localText } = useTranslation('ShopProductResamaniaList');
  return (
    <View style={styles.header}>
      {tickets > 0 ? (
        <PVLViewSurface themeShade="s2" style={styles.book}>
          <PVLLabel tag="o1" odd="t2">
            {localText.yourTickets}
          </PVLLabel>
          <PVLLabel tag="b4">{fillPluralRules(localText.label, tickets)}</PVLLabel>
        </PVLViewSurface>
      ) : null}
      <View style={styles.texts}>
        <PVLLabel tag="h5">{localText.addTickets}</PVLLabel>
        <PVLLabel odd="t2">{localText.addTicketText}</PVLLabel>
      </View>
    </View>
  );
}

type ItemProps = { item: ShopProductResamania; isSelected: boolean; onPress(): void };

/**
 * The whole row acts as the checkbox: the surface carries the role, the checked state and the
 * press, and the round box merely mirrors isSelected.
 */
function ShopProductResamaniaItem({ item, isSelected, onPress }: ItemProps) {
  const { localText } = useTranslation('ProductItem');
  const startDate = findStartDate(item.behavior);
  // The schedule is either an array or an object, and the debit days are read from the object
  // alone. An array becomes null, which switches off both debit notes.
  const schedule = Array.isArray(item.repaymentSchedule) ? null : item.repaymentSchedule;
  // Each entry is a text or a falsy value, and the falsy ones are filtered out before the join, so
  // they leave no blank lines. A debitDay of 5 without a start date or week day gives one line,
  // the debit text followed by 5.
  const notes = [
    startDate && localText.startDate + formatDeviceDay(startDate),
    schedule?.debitDay && `${localText.debitDate} ${schedule.debitDay}`,
    schedule?.debitWeekDay && `${localText.debitDate} ${schedule.debitWeekDay}`,
  ];

  return (
    <PVLPressableSurface
      role="checkbox"
      aria-checked={isSelected}
      themeShade="s1"
      themeShadeBorder={isSelected ? 'c1' : 'b1'}
      style={styles.offer}
      onPress={onPress}
    >
      <View style={styles.facts}>
        <ArticleFacts item={item} />
        <PVLLabel empty tag="c1" odd="t2">
          {notes.filter(Boolean).join('\n')}
        </PVLLabel>
      </View>
      <PVLRoundCheckBox size={24} isSelected={isSelected} />
    </PVLPressableSurface>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: { paddingHorizontal: 16, paddingBottom: 12 },
  header: { gap: 20, paddingVertical: 4 },
  book: { padding: 16 },
  texts: { gap: 4 },
  offer: { flexDirection: 'row', gap: 12, padding: 16, borderWidth: 1 },
  facts: { flex: 1, gap: 4 },
});
