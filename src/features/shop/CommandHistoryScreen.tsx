/*
 * Loads the orders of the shop's club with their purchases and lists them as cards in a
 * RoundedList. CommandHistoryScreen asks for the paid and delivered ones, while ShopCommandList
 * takes its search from the caller and can be narrowed to one order by shopCommandId. The answer
 * is sorted here by purchase date before ShopCommandLine draws each order. The list reads the shop
 * context, so it must be rendered inside ShopProvider.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { DateUtils, sortDate } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  type ShopCommand,
  type ShopCommandSearch,
  type ShopCommandState,
  shopCommandSearch,
} from '@/stores/shop/shopCommandApi';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLSeparator, NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { PriceDisplay } from '@/ui/nvl/text/PriceDisplay';
import { ShopProductLine } from './products/ShopProductLine';
import { RoundedList } from './RoundedList';
import { useContextShop } from './ShopContext';

export function CommandHistoryScreen() {
  return (
    <NVLScreen>
      <ShopCommandList state={['Paid', 'Delivered']} />
    </NVLScreen>
  );
}

/**
 * Date.parse gives NaN for a missing or unreadable date, and a sort cannot order by NaN. Such an
 * order counts as time 0, the start of 1970.
 */
const timeOf = ({ purchaseDate }: ShopCommand) => Date.parse(purchaseDate ?? '') || 0;

/** The member's orders in the main club, newest first. */
export function ShopCommandList(search: Pick<ShopCommandSearch, 'shopCommandId' | 'state'>) {
  const { localText } = useTranslation('ShopCommandList');
  // The club comes from the shop and not from the session, because the shop stays with its club
  // while an order is open.
  const { clubId } = useContextShop();
  // The cards map over shopPurchases, hence includeShopPurchase. The load depends on the club and
  // shopCommandId but not on state, for which CommandHistoryScreen passes a new array at each
  // render.
  const load = useLoad(
    () => shopCommandSearch({ mainClubId: clubId, ...search, includeShopPurchase: true }),
    [clubId, search.shopCommandId],
    { retriesOffline: true },
  );
  // sort works in place, so it gets a copy and the loaded value keeps its own order. While there
  // is no value the list is empty.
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

type ShopCommandLineProps = { item: ShopCommand; style?: StyleProp<ViewStyle> };

/** The card of one order. */
function ShopCommandLine({ item, style }: ShopCommandLineProps) {
  const { localText } = useTranslation('ShopCommandLine');
  const stateLabels: Partial<Record<ShopCommandState, string>> = {
    Paid: localText.commandStatePaid,
    Delivered: localText.commandStateDelivered,
  };
  // A state without an entry, such as 'Paying', gives undefined, and the card then leaves the
  // label out.
  const stateLabel = stateLabels[item.state];
  return (
    <NVLViewSurface style={[styles.order, style]}>
      <View style={styles.head}>
        <NVLLabel headingLevel={2} style={styles.number}>
          {`${localText.shopCommandId.toUpperCase()}${item.id}`}
        </NVLLabel>
        <View style={styles.facts}>
          <View style={styles.left}>
            <NVLLabel style={styles.date}>
              {DateUtils.format(item.purchaseDate ?? null, 'LLL')}
            </NVLLabel>
            {stateLabel ? (
              <NVLLabel themeShade="surface" themeShadeAlt="c2" style={styles.state}>
                {stateLabel}
              </NVLLabel>
            ) : null}
          </View>
          <View style={styles.right}>
            <NVLLabel style={styles.date}>{localText.totalPrice}</NVLLabel>
            <PriceDisplay value={item.totalPrice} labelStyle={styles.total} />
          </View>
        </View>
        <NVLSeparator size={null} />
      </View>
      {item.shopPurchases.map((purchase) => (
        <ShopProductLine key={purchase.id} item={purchase} hideQuantityState />
      ))}
    </NVLViewSurface>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 12 },
  order: { paddingBottom: 8 },
  head: { gap: 10, padding: 16, paddingBottom: 8 },
  number: { fontSize: 13, fontWeight: '700', textAlign: 'left' },
  facts: { flexDirection: 'row', gap: 12 },
  left: { flex: 1, gap: 4 },
  right: { alignItems: 'flex-end' },
  date: { fontSize: 13, textAlign: 'left', opacity: 0.7 },
  state: { fontSize: 14, fontWeight: '600', textAlign: 'left' },
  total: { fontSize: 20 },
});
