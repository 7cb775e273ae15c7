/*
 * Collects the billing details and the consent to the terms, then starts the payment through the
 * shop context. The form is a merge of the member's account and what has been typed or used
 * before, worked out at each render. A refusal is turned into a text, shown in an alert and
 * followed by a return to the cart. Success has no handler here: ShopGate switches to the payment
 * once the context holds an order.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isServerError } from '@/app/http/QueryManager';
import { useAction } from '@/app/loading/useAction';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useStoreAthlete } from '@/stores/account/StoreAthleteProvider';
import type { BillingInformations } from '@/stores/shop/shopCommandApi';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import { NVLCheckBox } from '@/ui/nvl/inputs/NVLCheckBox';
import { NVLTextInput } from '@/ui/nvl/inputs/NVLTextInput';
import { NVLModalAlert, type NVLModalAlertHandle } from '@/ui/nvl/modal/NVLModalAlert';
import { NVLLoaderWrapper } from '@/ui/nvl/progress/NVLProgress';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { contentColor } from '@/ui/nvl/shades/shadeRules';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { TextLink } from '@/ui/shared/links/TextLink';
import { showToast } from '@/ui/shared/toast/toast';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';
import { useContextShop } from '../ShopContext';

/**
 * Each key serves three times, as field of the billing details, as name of its label text and as
 * React key. The const assertion keeps the keys as literal types, which is what allows both
 * lookups.
 */
const fields = [
  ['firstName', { textContentType: 'givenName', autoCapitalize: 'words' }],
  ['lastName', { textContentType: 'familyName', autoCapitalize: 'words' }],
  [
    'shopperEmail',
    { textContentType: 'emailAddress', autoCapitalize: 'none', keyboardType: 'email-address' },
  ],
] as const;

/** The refusals that have a text of the same name. */
const refusals = ['productUpdate', 'deletedProduct', 'notEnoughQuantity'] as const;

/**
 * Maps a failure to a text key. A server error with restCode 'notEnoughQuantity' gives that key;
 * another code, or an error that is not from the server, finds no match and gives 'error'.
 */
const textKeyOf = (error: unknown) =>
  refusals.find((code) => isServerError(error) && error.restCode === code) ?? 'error';

export function CheckoutScreen({ navigation }: ScreenProps<'CheckoutScreen'>) {
  const { localText } = useTranslation('CheckoutScreen');
  const { shopCommandPayment, lastBilling } = useContextShop();
  const { getStoreAthlete } = useStoreAthlete();
  // Loaded once when the screen mounts; the loader covers the form meanwhile.
  const { value: athlete, isLoading } = useLoad(() => getStoreAthlete(), []);
  // Holds just the fields that differ from the account, not the full form. The last billing
  // details seed it, so they take precedence over the account.
  const [edits, setEdits] = useState<Partial<BillingInformations>>(lastBilling ?? {});
  const [isAccepted, setIsAccepted] = useState(false);
  const alert = useRef<NVLModalAlertHandle>(null);

  // Merged at each render, so an account that arrives late still fills untouched fields. The edits
  // come last, and an emptied field stays empty: with the account's first name 'Ana' and an edit
  // of '', the result is '', not 'Ana'. Copying the account into state would need an effect and
  // could overwrite typed text.
  const billing: BillingInformations = {
    firstName: athlete?.firstname ?? '',
    lastName: athlete?.lastname ?? '',
    shopperEmail: athlete?.email ?? '',
    ...edits,
  };
  // The updater form builds on the latest edits, so two quick changes to different fields are both
  // kept.
  const edit = (key: keyof BillingInformations, text: string) =>
    setEdits((known) => ({ ...known, [key]: text }));

  // Goes back to the cart already in the stack, dropping the screens above it, instead of pushing
  // a new one.
  const returnToCart = () => navigation.popTo('CartScreen');
  const [pay, isPaying] = useAction(
    () => shopCommandPayment(billing),
    (error) => {
      const text = localText[textKeyOf(error)];
      // The member has left the checkout, and its alert with it.
      if (!alert.current) return void showToast(text);
      // The member goes back to the cart after confirming, where the check runs at focus and can
      // show what the club has changed. The focus test avoids moving a member who has gone
      // elsewhere in the meantime.
      alert.current
        .displayConfirm({ title: localText.alertTitle, text })
        .then(() => navigation.isFocused() && returnToCart());
    },
  );

  // Payment needs the consent and three non-empty fields, since one '' among the values disables
  // the button. The checkbox gets both halves of the sentence as its label because the visible
  // text is a separate element. Taps are handled while the keyboard is open, so the first press on
  // a button counts.
  return (
    <NVLScreen>
      <NVLLoaderWrapper isLoading={isLoading || isPaying} style={styles.fill}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <NVLLabel headingLevel={2} style={styles.title}>
            {localText.formTitle}
          </NVLLabel>
          {fields.map(([key, input]) => (
            <NVLTextInput
              key={key}
              {...input}
              autoCorrect={false}
              label={localText[key]}
              value={billing[key]}
              onChangeText={(text) => edit(key, text)}
            />
          ))}
          <View style={styles.terms}>
            <NVLCheckBox
              aria-label={localText.acceptCGV1 + localText.acceptCGV2}
              value={isAccepted}
              onPress={setIsAccepted}
            />
            <CheckoutCgvLabel openCGV={() => navigation.navigate('CGVScreen')} />
          </View>
          <NVLButton
            title={localText.paymentLabel}
            iconProps={{ name: 'cart-arrow-down', size: 18 }}
            isDisabled={!isAccepted || Object.values(billing).includes('')}
            onPress={pay}
          />
          <NVLButton title={localText.cancelLabel} unfilledStyle onPress={returnToCart} />
        </ScrollView>
      </NVLLoaderWrapper>
      <NVLModalAlert ref={alert} />
    </NVLScreen>
  );
}

/** The sentence that accepts the terms of sale, with the link to them. */
function CheckoutCgvLabel({ openCGV }: { openCGV: () => void }) {
  const { localText } = useTranslation('CheckoutScreen');
  // A nested link needs its colour set explicitly to stand out from the sentence, so it is taken
  // from the current theme's palette.
  const color = contentColor(useNVLTheme().palette, { themeShadeAlt: 'c2' });
  return (
    <NVLLabel style={styles.sentence}>
      {localText.acceptCGV1}
      <TextLink address="#" onPress={() => openCGV()} style={[styles.link, { color }]}>
        {localText.acceptCGV2}
      </TextLink>
    </NVLLabel>
  );
}

/**
 * The sentence takes the width left beside the checkbox and wraps there instead of running off the
 * row.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 12, padding: 16 },
  title: { fontSize: 18, fontWeight: '700', textAlign: 'left' },
  terms: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 12 },
  sentence: { flex: 1, fontSize: 14, lineHeight: 21, textAlign: 'left' },
  link: { textDecorationLine: 'underline' },
});
