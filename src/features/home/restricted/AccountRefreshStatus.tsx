/*
 * A reload button that requests the client from the store again. useAction supplies the busy flag,
 * which turns the icon while the request runs, and showFailure handles an error.
 */
import { StyleSheet } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { showFailure } from '@/features/shared/showFailure';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useStoreClient } from '@/stores/club/StoreClientProvider';
import { AnimationSpin } from '@/ui/pvl/progress/AnimationSpin';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { showToast } from '@/ui/shared/toast/toast';
import { Touchable } from '@/ui/shared/touch/Touchable';

/** Asks the club again. When it has completed the registration, the shell opens the whole app. */
export function AccountRefreshStatus() {
  const { localText } = useTranslation('AccountRefreshStatus');
  const { getStoreClient } = useStoreClient();
  // The index binds before await, so what is awaited is the first element of the returned value.
  // If it rejects, the success toast is skipped. The toast confirms the request itself, not that
  // the registration is complete.
  const [refresh, isBusy] = useAction(async () => {
    await getStoreClient(true)[0];
    await showToast(localText.successRefresh);
  }, showFailure);
  // The button holds only an icon, so aria-label gives it a name, and aria-busy tells assistive
  // technology what the spinning shows to the eye.
  return (
    <Touchable
      aria-label={localText.refresh}
      aria-busy={isBusy}
      onPress={() => refresh()}
      style={styles.button}
    >
      <AnimationSpin isActive={isBusy} duration={1200}>
        <PVLIcon name="reload" size={20} />
      </AnimationSpin>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
