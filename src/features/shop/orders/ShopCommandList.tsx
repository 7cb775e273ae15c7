/*
 * Requests orders together with their purchases and shows them as cards in a rounded list. The
 * caller narrows the search by state, as the history does, or by a single order's id, as the
 * screen after a payment does.
 */
import { StyleSheet } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { sortDate } from '@/localization/sortDate';
import {
  type ShopCommand,
  type ShopCommandSearch,
  shopCommandSearch,
} from '@/stores/shop/shopCommandApi';
import { RoundedList } from '../RoundedList';
import { useContextShop } from '../ShopContext';
import { ShopCommandLine } from './ShopCommandLine';

/**
 * A missing or unreadable date parses to NaN, which would break the sorting, so it counts as 0,
 * the start of 1970.
 */
const timeOf = ({ purchaseDate }: ShopCommand) => Date.parse(purchaseDate ?? '') || 0;

/** The member's orders in the main club, newest first. */
export function ShopCommandList(search: Pick<ShopCommandSearch, 'shopCommandId' | 'state'>) {
  const { localText } = useTranslation('ShopCommandList');
  const { clubId } = useContextShop();
  // The load depends on the club and the order id. `state` is left out: callers write it as an
  // inline array, which is a new object at each render.
  const load = useLoad(
    () => shopCommandSearch({ mainClubId: clubId, ...search, includeShopPurchase: true }),
    [clubId, search.shopCommandId],
    { retriesOffline: true },
  );
  // Sorts a copy, because `sort` would reorder the loaded value itself.
  return (
    <RoundedList
      // Nothing in the cards takes the focus, and a keyboard must be able to scroll them.
      tabIndex={0}
      load={load}
      data={[...(load.value ?? [])].sort((one, other) => sortDate(timeOf(one), timeOf(other)))}
      emptyText={localText.emptyList}
      renderItem={({ item }) => <ShopCommandLine item={item} style={styles.card} />}
    />
  );
}

const styles = StyleSheet.create({ card: { marginBottom: 12 } });
