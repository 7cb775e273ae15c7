/*
 * Follows an order after the payment page has ended, since that end alone does not tell whether
 * the money was paid. While `followCommand` polls, a text and a progress sign are shown; the
 * settled order then brings an icon, the outcome and a button to leave. A validated order is also
 * listed with its purchases.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import { NVLMediumProgress } from '@/ui/nvl/progress/NVLProgress';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { BottomBar } from '../BottomBar';
import { ShopCommandList } from '../CommandHistoryScreen';
import { followCommand } from './paymentEnd';

/** Waits for the server to confirm or cancel the order, and shows which. */
export function CommandValidatedScreen({ shopCommandId }: { shopCommandId: string }) {
  const { localText } = useTranslation('CommandValidatedScreen');
  const navigation = useNavigation();
  // Failed requests are retried inside `followCommand`, so no error is read here. `result` stays
  // undefined until the order is Paid, Delivered or Canceled.
  const { value: result } = useLoad(() => followCommand(shopCommandId), [shopCommandId]);
  const isCanceled = result?.state === 'Canceled';
  // Not simply the opposite of `isCanceled`: while the result is awaited, both are false.
  const isValidated = result !== undefined && !isCanceled;
  // Already holds the validated text while waiting, so it must be shown only once there is a
  // result.
  const outcome = isCanceled ? localText.canceled : localText.validated;

  return (
    <NVLScreen>
      <View style={[styles.message, !isValidated && styles.alone]}>
        {result ? (
          <NVLIcon
            name={isCanceled ? 'close-circle-outline' : 'check-circle-outline'}
            size={56}
            themeShadeAlt={isCanceled ? 'error' : 'validation'}
          />
        ) : null}
        <NVLLabel aria-live="polite" style={styles.text}>
          {result ? outcome : localText.isLoading}
        </NVLLabel>
        {result ? null : <NVLMediumProgress containerStyle={styles.progress} />}
      </View>
      {isValidated ? <ShopCommandList shopCommandId={shopCommandId} /> : null}
      {result ? (
        <BottomBar>
          <NVLButton
            title={localText.buttonCheck}
            iconProps={{ name: 'check', size: 18 }}
            onPress={navigation.goBack}
          />
        </BottomBar>
      ) : null}
    </NVLScreen>
  );
}

/**
 * `alone` centres the message in the free height when no order list stands below it.
 */
const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 12, padding: 24 },
  alone: { flex: 1, justifyContent: 'center' },
  text: { fontSize: 18, fontWeight: '600' },
  progress: { flexGrow: 0, marginTop: 12 },
});
