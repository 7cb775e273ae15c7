import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { initStorageManager } from '@/app/StorageManager';
import { useTranslation } from '@/localization/LocalizationProvider';
import { keyValueStore } from '@/platform/keyValueStore';
import { restartApp } from '@/platform/restart';
import { logOutUser } from '@/stores/account/memberSession';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

/**
 * Shown when the app crashes at every start. The member can try again and, where that has just
 * failed, sign out: what fails may be a screen of the club or the account.
 */
export function CrashScreen() {
  const { General: localText, AccountClubSelectionScreen } = useTranslation().localText;
  const [mayLogOut, setMayLogOut] = useState(false);
  const [logOut, isLoggingOut] = useAction(leave);
  useEffect(() => {
    Promise.all([hasJustContinued(), initStorageManager().getLoginUserToken()])
      .then(([isRepeated, token]) => setMayLogOut(isRepeated && token !== null))
      .catch(() => {});
  }, []);
  return (
    <PVLScreen themeShade="s1" style={styles.screen}>
      <PVLIcon name="alert-circle-outline" size={64} odd="t2" />
      <PVLLabel tag="h5" headingLevel={1} textAlign="center">
        {localText.error}
      </PVLLabel>
      <PVLButton tag="p" title={localText.continue} onPress={tryAgain} />
      {mayLogOut ? (
        <PVLButton
          title={AccountClubSelectionScreen.logOut}
          loading={isLoggingOut}
          onPress={logOut}
        />
      ) : null}
    </PVLScreen>
  );
}

const storedTimes = 'vl-crash-restarts';
const storedContinue = 'vl-crash-continue';
const mostRestarts = 3;
const shortTimeInMs = 60_000;

const isRecent = (time: number) => time > Date.now() - shortTimeInMs && time <= Date.now();

const hasJustContinued = async () => isRecent(Number(await keyValueStore.get(storedContinue)));

async function tryAgain(): Promise<void> {
  await keyValueStore.set(storedContinue, String(Date.now())).catch(() => {});
  restartApp();
}

async function leave(): Promise<void> {
  await logOutUser();
  // Or the next sign-in would lead straight back to the club that cannot be shown.
  await initStorageManager().resetLastMainClubLogin();
  restartApp();
}

/**
 * Restarts the app after an error that no screen survives. Resolves with false if that would
 * go on for ever: the error has come back with each of the latest starts.
 */
export async function restartAfterCrash(): Promise<boolean> {
  try {
    if (await hasJustContinued()) return false;
    const times = (await keyValueStore.get(storedTimes))?.split(',').map(Number) ?? [];
    const recentTimes = times.filter(isRecent);
    if (recentTimes.length >= mostRestarts) return false;
    await keyValueStore.set(storedTimes, [...recentTimes, Date.now()].join());
  } catch {
    return false; // Restarts that cannot be counted might never end.
  }
  restartApp();
  return true;
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
});
