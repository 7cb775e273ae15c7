/*
 * Carries a list of shop offers through three stages: asking for the days that each one needs,
 * putting the finished lines into the cart, and opening the cart screen. All questions come before
 * the first line is sent, so calling one off leaves the cart untouched. The id of the subscription
 * that an option belongs to comes from the route's `item` or, failing that, from a product search.
 */
import { isServerError } from '@/app/http/QueryManager';
import { mapAnswer } from '@/app/loading/pending';
import { useAction } from '@/app/loading/useAction';
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { capitalizeAllWords } from '@/localization/textFunctions';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { useCartResamania } from '@/stores/member-area/CartResamaniaProvider';
import {
  allowedDebitDaysByClub,
  type CartOffer,
  type ShopProductResamania,
} from '@/stores/member-area/cartApi';
import { productResamaniaSearch } from '@/stores/member-area/subscriptionApi';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { showToast } from '@/ui/shared/toast/toast';
import { useAreaNavigation, useClubId } from '../common/area';
import { formatDay, formatDeviceDay } from '../common/dates';
import type { OfferListParams } from '../memberAreaRoutes';
import { useIsPaying } from '../payment/usePayment';
import {
  findOptionHolder,
  listStartDates,
  needsDebitDay,
  needsStartDate,
  prepareProductForCart,
} from './offerRules';

/**
 * A server error that lacks one of these levels compares as false and gets the general error text.
 */
const isQuotaReached = (error: unknown) =>
  isServerError(error) &&
  error.gateway?.json?.gateway?.resaCode === 'api.error.sale.quota-per-contact-reached';

const loadOptionHolder = (clubId: string) =>
  mapAnswer(productResamaniaSearch(), (products) => findOptionHolder(products, clubId, Date.now()));

/** Asks what the offers need, puts them into the cart one after the other, and opens the cart. */
export function useAddToCart(
  { item, productToRefund }: OfferListParams,
  onAdded: (offers: ShopProductResamania[]) => void,
) {
  const { localText } = useTranslation('ShopProductResamaniaList');
  const { hideStartingDateCounter } = useContextCustomView().customViewMap;
  const { displaySelect, displayChoice } = useContextModal();
  const { addOfferToCart, addSubToCancel, hasCart, isChanging } = useCartResamania();
  const navigation = useAreaNavigation();
  const clubId = useClubId();
  const isPaying = useIsPaying();
  // A subscription handed over by the route makes the search needless, so the loader then returns
  // null.
  const holder = useLoad(() => (item ? null : loadOptionHolder(clubId)), [clubId, item?.id], {
    onError: () => showToast(localText.error),
  });
  const subscriptionId = (item ?? holder.value)?.id;

  /** Declining it calls the whole adding off. */
  async function askStartDate(): Promise<string> {
    const days = listStartDates(Date.now());
    if (hideStartingDateCounter) return days[0];
    const options = days.map((day) => ({ value: day, label: formatDeviceDay(day) }));
    return displaySelect({ title: localText.startDate, options, value: days[0] });
  }

  async function askDebitDay(offer: ShopProductResamania, startDate: string) {
    const isWeekly = offer.rhythmBilling === 'week4';
    // The index binds tighter than `await`: the call returns a pair, and its first entry is the
    // promise to wait for.
    const days = await allowedDebitDaysByClub(clubId, startDate, isWeekly, !!offer.isProrated)[0];
    if (days.length === 0) return undefined;
    const options = days.map(({ date }, value) => ({
      value,
      label: capitalizeAllWords(formatDay(date, 'dddd D MMMM')),
    }));
    // The choice is an index into `days`. A dismissed one becomes -1, which finds nothing and
    // gives undefined, while `??` lets the first entry's 0 through.
    return days[(await displayChoice({ title: localText.debitDay, options })) ?? -1];
  }

  async function prepare(offer: ShopProductResamania): Promise<CartOffer> {
    const startDate = needsStartDate(offer) ? await askStartDate() : undefined;
    // A failure here only drops the debit day and the offer goes on without it, whereas a declined
    // start day rejects and ends everything.
    const debit =
      startDate && needsDebitDay(offer)
        ? await askDebitDay(offer, startDate).catch(() => undefined)
        : undefined;
    return prepareProductForCart(offer, { startDate, debit, subscriptionId });
  }

  const [addToCart, isAdding] = useAction(
    async (offers: ShopProductResamania[]) => {
      const lines: CartOffer[] = [];
      // One offer at a time, so that its questions are answered before those of the next appear.
      for (const offer of offers) lines.push(await prepare(offer));
      // Grows only after the cart has accepted a line, in the order of `offers`. If the third of
      // three is refused, its length is 2 and `slice(0, 2)` reports the first two.
      const added: CartOffer[] = [];
      const fillCart = async () => {
        for (const line of lines) {
          if (productToRefund) addSubToCancel(productToRefund);
          await addOfferToCart(line);
          added.push(line);
        }
      };
      // `finally` reports on success and failure alike, then passes the error on, so the
      // confirmation and the navigation below are skipped.
      await fillCart().finally(() => {
        // A refused offer empties the cart of those before it, a lost connection does not.
        if (hasCart()) onAdded(offers.slice(0, added.length));
      });
      if (lines.length > 0) void showToast(localText.addToCartConfirmation);
      // A member who has moved to another screen meanwhile is not pulled into the cart.
      if (navigation.isFocused()) navigation.navigate('ShopCartResamaniaScreen');
    },
    (error) => showToast(isQuotaReached(error) ? localText.quotaResamaniaError : localText.error),
  );
  return { addToCart, isBusy: isAdding || isChanging || isPaying || holder.isLoading };
}
