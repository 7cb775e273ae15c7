/*
 * Renders what follows the articles in the cart: the promo code, the price breakdown, the payment
 * method, the terms of sale and the button that empties the cart. The cart and the credit come in
 * as props, while the promo code and the acceptance of the terms go through the shared cart
 * provider. The payment card looks up the club's mandates when the cart needs SEPA, and offers a
 * way to get one if none is valid.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { mapAnswer } from '@/app/loading/pending';
import { useAction } from '@/app/loading/useAction';
import { useFocusLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { useClubs, useMainClub } from '@/stores/club/StoreClubProvider';
import { useCartResamania } from '@/stores/member-area/CartResamaniaProvider';
import type { CartData } from '@/stores/member-area/cartApi';
import { mandateSearchByClub } from '@/stores/member-area/paymentApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLCheckBox } from '@/ui/pvl/inputs/PVLCheckBox';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useToneColor } from '@/ui/pvl/text/useToneColor';
import { openURL } from '@/ui/shared/links/openURL';
import { TextLink } from '@/ui/shared/links/TextLink';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { useAreaNavigation, useClubId } from '../common/area';
import { Card } from '../common/Card';
import { PriceLine } from '../common/CentsPriceDisplay';
import { isMandateValid } from '../mandates/mandateRules';

type CartFooterProps = {
  cart: CartData;
  /** What is credited back for a replaced subscription, in cents. */
  amountDue: number;
  /**
   * Called at once on a press, so the question whether to delete is up to the caller.
   */
  onEmpty(): void;
};

/**
 * Whatever lowers the price is passed on as a negative value. With a total of 5000 and 1200
 * credited, the lines show -1200 and 3800. The discount gets a line of its own but is not
 * subtracted here, as the credit alone is taken off totalTI. A total that is not a number gives
 * null instead of a made-up sum.
 */
export function CartFooter({ cart, amountDue, onEmpty }: CartFooterProps) {
  const { localText } = useTranslation('ShopCartResamaniaScreen');
  const { articles, discount, totalTI } = cart;

  return (
    <>
      <AddPromoCode discount={discount} />
      <Card title={localText.priceDetail}>
        {articles.map(({ id, name, priceTI }) => (
          <PriceLine key={id} label={name?.trim()} value={priceTI} />
        ))}
        {discount && discount > 0 ? (
          <PriceLine label={localText.discountLabel} value={-discount} />
        ) : null}
        <PVLSeparator />
        {amountDue > 0 ? <PriceLine label={localText.due} value={-amountDue} /> : null}
        <PriceLine
          tag="b4"
          label={localText.totalPriceLabel}
          value={typeof totalTI === 'number' ? totalTI - amountDue : null}
        />
      </Card>
      <PayType cart={cart} />
      <CGVCard />
      <PVLButton tag="t" title={localText.deleteCart} iconR="delete" onPress={onEmpty} />
    </>
  );
}

type Messages = { errorMessage?: string; successMessage?: string };

/**
 * The button and the keyboard's submit key run the same action. After a success the field is
 * locked with the code still in it.
 */
function AddPromoCode({ discount }: Pick<CartData, 'discount'>) {
  const { localText } = useTranslation('AddPromoCode');
  const { addSpecialCodeToCart } = useCartResamania();
  const [code, setCode] = useState('');
  const [messages, setMessages] = useState<Messages>({});
  // The discount as it stood at the last attempt. If that attempt ended in an error but the cart
  // has since gone from 0 to 500, the two differ and the error is withheld.
  const [earlierDiscount, setEarlierDiscount] = useState(discount);
  const [apply, isApplying] = useAction(async () => {
    // Both are set before the request, so that the old outcome disappears at once and the later
    // comparison is with the cart as it was before this code.
    setMessages({});
    setEarlierDiscount(discount);
    // An empty code sends no request, but the earlier messages are gone by then.
    if (!code) return;
    // No answer from the provider means success. Otherwise the answer itself holds the messages to
    // show.
    setMessages((await addSpecialCodeToCart(code)) ?? { successMessage: localText.successMessage });
  });

  return (
    <Card title={localText.title}>
      <View style={styles.row}>
        <PVLInputText
          successMessage={messages.successMessage}
          // A code whose response was lost may still bring its discount.
          errorMessage={discount === earlierDiscount ? messages.errorMessage : undefined}
          aria-label={localText.labelPromoCode}
          placeholder={localText.labelPromoCode}
          value={code}
          onChangeText={setCode}
          onSubmitEditing={() => apply()}
          disabled={isApplying || Boolean(messages.successMessage)}
          autoCapitalize="none"
          autoCorrect={false}
          style={styles.field}
        />
        <PVLButton
          title={localText.buttonLabel}
          loading={isApplying}
          style={styles.button}
          onPress={() => apply()}
        />
      </View>
    </Card>
  );
}

/**
 * Gives true when none of the club's mandates is valid, which includes an empty list. The clock is
 * read inside the callback, when there are mandates to judge, and not when the request is made.
 */
const askLacksMandate = (clubId: string) =>
  mapAnswer(
    mandateSearchByClub(clubId),
    (mandates) => !mandates.some((mandate) => isMandateValid(mandate, Date.now())),
  );

/**
 * A club can hide the creation of mandates, and its members then read a text instead of seeing the
 * button. The form is told the name of the cart screen as its route to return to.
 */
function MandateEntry() {
  const { localText } = useTranslation('ShopCartResamaniaScreen');
  const { resamaniaAreaHideMandatCreation } = useContextCustomView().customViewMap;
  const navigation = useAreaNavigation();
  return resamaniaAreaHideMandatCreation ? (
    <PVLLabel odd="t2" textAlign="center">
      {localText.askClubMandat}
    </PVLLabel>
  ) : (
    <PVLButton
      title={localText.addMandate}
      onPress={() =>
        navigation.navigate('MandateFormScreen', { routeToReturn: 'ShopCartResamaniaScreen' })
      }
    />
  );
}

function PayType({ cart }: { cart: CartData }) {
  const { localText } = useTranslation('ShopCartResamaniaScreen');
  const { palette } = useContextTheme();
  const clubId = useClubId();
  const { needSepa } = cart;
  // Null stands for a cart that needs no SEPA, so no mandates are requested for it. The number of
  // articles is among the dependencies because the same cart can change its content while it keeps
  // its id.
  const lacksMandate = useFocusLoad(
    () => (needSepa ? askLacksMandate(clubId) : null),
    [clubId, needSepa, cart['@id'], cart.articles.length],
    { keepsValue: true, retriesOffline: true },
  ).value;

  return (
    <Card title={localText.paymentMethod}>
      <View style={styles.method}>
        {needSepa ? (
          <SepaLogo primary={palette.s1.on} secondary={palette.b1.raw} />
        ) : (
          <PVLIcon name="credit-card-outline" size={28} />
        )}
        <PVLLabel tag="s1">{needSepa ? localText.sepa : localText.card}</PVLLabel>
      </View>
      {needSepa && lacksMandate ? <MandateEntry /> : null}
    </Card>
  );
}

/**
 * The primary colour draws the letters, the secondary one the frame around them.
 */
type SepaLogoProps = { primary: string; secondary: string };

/**
 * One string for each letter of SEPA, in the coordinates of the 560 by 400 view box. Each starts
 * with an absolute M, so they can be joined without a separator and drawn as a single path.
 */
const letters = [
  'M140 156C128 136 70 134 70 170C70 206 142 192 142 232C142 268 80 268 64 242',
  'M272 152A56 62 0 1 0 272 248M166 186H250M166 214H244',
  'M310 270V142H342A35 35 0 0 1 342 212H310',
  'M396 270L446 142L496 270M412 232H480',
].join('');

/**
 * Hidden from screen readers, as the label beside it already names the method. The size of 42 by
 * 30 keeps the 1.4 ratio of the view box.
 */
const SepaLogo = ({ primary, secondary }: SepaLogoProps) => (
  <Svg aria-hidden viewBox="0 0 560 400" width={42} height={30}>
    <Rect
      x={10}
      y={50}
      width={540}
      height={300}
      rx={50}
      fill="none"
      stroke={secondary}
      strokeWidth={20}
    />
    <Path d={letters} fill="none" stroke={primary} strokeWidth={22} strokeLinejoin="round" />
  </Svg>
);

/** The terms of sale. They cannot be accepted before their address is known. */
function CGVCard() {
  const { localText } = useTranslation('CGVCard');
  const { cgvAccepted, setCgvAccepted } = useCartResamania();
  const club = useMainClub();
  // A reload while a club is already at hand does not lock the checkbox or the link again.
  const isWaiting = useClubs().isLoading && !club;
  // The link takes its colour through its style, so the tone has to be resolved to a colour first.
  const color = useToneColor({ odd: 't2' });

  return (
    <Card title={localText.cgvTitle}>
      <View style={styles.terms}>
        <PVLCheckBox
          aria-label={localText.acceptCGV1 + localText.acceptCGV2}
          value={cgvAccepted}
          disabled={isWaiting}
          onPress={setCgvAccepted}
        />
        <PVLLabel flex={1}>
          {localText.acceptCGV1}
          <TextLink
            address={club?.memberAreaConfig?.cgvLink ?? ''}
            style={[styles.link, { color }]}
            onPress={(address) => isWaiting || openURL(address)}
          >
            {localText.acceptCGV2}
          </TextLink>
        </PVLLabel>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  field: { flex: 1 },
  button: { minHeight: 48 },
  method: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  terms: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  link: { textDecorationLine: 'underline' },
});
