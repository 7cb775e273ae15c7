/*
 * Takes a promo code and applies it to the cart held by the cart store. The button and the
 * keyboard's submit key both run one action, which keeps its outcome in local state as an error or
 * a success message. That outcome is spread into the input, and a success also locks the field.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useCartResamania } from '@/stores/member-area/CartResamaniaProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { Card } from '../common/Card';

type Messages = { errorMessage?: string; successMessage?: string };

export function AddPromoCode() {
  const { localText } = useTranslation('AddPromoCode');
  const { addSpecialCodeToCart } = useCartResamania();
  const [code, setCode] = useState('');
  const [messages, setMessages] = useState<Messages>({});
  // The old outcome is cleared first, so an empty code leaves no message behind and sends no
  // request.
  const [apply, isApplying] = useAction(async () => {
    setMessages({});
    if (!code) return;
    // A null or undefined answer counts as success; any other answer is shown as the messages it
    // holds.
    setMessages((await addSpecialCodeToCart(code)) ?? { successMessage: localText.successMessage });
  });

  return (
    <Card title={localText.title}>
      <View style={styles.row}>
        <PVLInputText
          {...messages}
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  field: { flex: 1 },
  button: { minHeight: 48 },
});
