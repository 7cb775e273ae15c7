/*
 * Shows how the cart will be paid, by SEPA debit or by card, as the cart's needSepa flag decides.
 * For SEPA it also looks up the club's mandates, and when none is valid it offers a way to get
 * one. That way is either the mandate form or a text that sends the member to the club, depending
 * on the custom view settings.
 */
import { StyleSheet, View } from 'react-native';
import { mapAnswer } from '@/app/http/mapAnswer';
import { useFocusLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import type { CartData } from '@/stores/member-area/cartApi';
import { mandateSearchByClub } from '@/stores/member-area/mandateApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { Card } from '../common/Card';
import { useAreaNavigation } from '../common/useAreaNavigation';
import { useClubId } from '../common/useClubId';
import { isValidAt } from '../mandates/mandateRules';
import { SepaLogo } from './SepaLogo';

/**
 * Turns the list of mandates into one yes or no. An empty list gives true, and a single mandate
 * valid at this moment is enough to give false.
 */
const askLacksMandate = (clubId: string) =>
  mapAnswer(
    mandateSearchByClub(clubId),
    (mandates) => !mandates.some((mandate) => isValidAt(mandate, Date.now())),
  );

function MandateEntry() {
  const { localText } = useTranslation('ShopCartResamaniaScreen');
  const { resamaniaAreaHideMandatCreation } = useContextCustomView().customViewMap;
  const navigation = useAreaNavigation();
  // The form is told which screen to return to, so that the member ends up in the cart again.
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

export function PayType({ cart }: { cart: CartData }) {
  const { localText } = useTranslation('ShopCartResamaniaScreen');
  const { palette } = useContextTheme();
  const clubId = useClubId();
  const { needSepa } = cart;
  // No request is made for a card payment. A change of club, cart, payment kind or number of
  // articles asks again. Until an answer is there the value is not true, so the entry does not
  // show on a mere guess.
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

const styles = StyleSheet.create({
  method: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
