/*
 * Scans a machine's QR code and opens the exercise it stands for. The screen draws the camera and
 * a loader, while the hook holds the state. A code passes through the number reader, then a search
 * in the member's main club, and ends in a new route or a toast. A lock in a ref guards this path,
 * because state would change too late for codes that arrive between two renders.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useContextSession } from '@/app/session';
import { QRCodeCamera } from '@/features/shared/QRCodeCamera';
import { showFailure } from '@/features/shared/showFailure';
import { useTranslation } from '@/localization/LocalizationProvider';
import { openAppSettings } from '@/platform/appSettings';
import { exerciseSearch } from '@/stores/training/exerciseApi';
import { useStateUntilChange } from '@/stores/useFilters';
import { NVLLoaderWrapper } from '@/ui/nvl/progress/NVLProgress';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { showToast } from '@/ui/shared/toast/toast';
import { readMachineNumber } from './readMachineNumber';

export function QRCodeScreen() {
  const { isLoading, readCode, openSettings } = useMachineScan();
  return (
    <NVLScreen>
      <NVLLoaderWrapper isLoading={isLoading} style={styles.fill}>
        <QRCodeCamera onBarCodeRead={readCode} onParamMove={openSettings} />
      </NVLLoaderWrapper>
    </NVLScreen>
  );
}

/** Opens the exercise of a machine's code. The camera repeats a code, so one is handled at a time. */
function useMachineScan() {
  const { localText } = useTranslation('QRCodeScreen');
  const { mainClubId } = useContextSession();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [isSearching, setIsSearching] = useStateUntilChange(false, [isFocused, mainClubId]);
  // Starts locked, so nothing is read until the effect below has seen that the screen is focused.
  const isLocked = useRef(true);
  const search = useRef<{ abort(): void }>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another club has other machines
  useEffect(() => {
    // Gaining focus, or a change of club while focused, releases a lock that an earlier scan left
    // on.
    isLocked.current = !isFocused;
    return () => {
      // Clearing the ref as well as aborting makes a late answer fail the comparison in readCode,
      // so it cannot navigate from a screen that has been left.
      search.current?.abort();
      search.current = undefined;
    };
  }, [isFocused, mainClubId]);

  const readCode = async (code: string) => {
    if (isLocked.current || !mainClubId) return;
    const number = readMachineNumber(code);
    // This returns before the lock is taken, so the next code can be read at once.
    if (number === null) return showToast(localText.invalidQRCode);

    isLocked.current = true;
    setIsSearching(true);
    const [response, request] = exerciseSearch(mainClubId, { exerciseId: number });
    search.current = request;
    const exercises = await response.catch(showFailure);
    if (search.current !== request) return;

    // After a failure there is no list, so the second toast is skipped. An empty list is truthy
    // and does reach it.
    const exerciseId = exercises?.[0]?.id;
    // The lock stays on here, or a repeated code would open the exercise twice. Coming back to the
    // screen releases it.
    if (exerciseId) return openRoute('ExerciseDetailScreen', { exerciseId });
    if (exercises) showToast(localText.noExerciseFound);
    isLocked.current = false;
    setIsSearching(false);
  };

  const openSettings = () => {
    if (isLocked.current) return;
    // Locks first, so that a second tap cannot go back twice.
    isLocked.current = true;
    navigation.goBack();
    openAppSettings().catch(() => {});
  };

  return { isLoading: isSearching || !isFocused, readCode, openSettings };
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
