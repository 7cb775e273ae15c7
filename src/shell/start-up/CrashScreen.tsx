import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { keyValueStore } from '@/platform/keyValueStore';
import { restartApp } from '@/platform/restart';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

/** Shown when the app crashes at every start. The member can try again. */
export function CrashScreen() {
  const { localText } = useTranslation('General');
  return (
    <PVLScreen themeShade="s1" style={styles.screen}>
      <PVLIcon name="alert-circle-outline" size={64} odd="t2" />
      <PVLLabel tag="h5" headingLevel={1} textAlign="center">
        {localText.error}
      </PVLLabel>
      <PVLButton tag="p" title={localText.continue} onPress={restartApp} />
    </PVLScreen>
  );
}

const storedTimes = 'vl-crash-restarts';
const mostRestarts = 3;
const shortTimeInMs = 60_000;

/**
 * Restarts the app after an error that no screen survives. Resolves with false if that would
 * go on for ever: the error has come back with each of the latest starts.
 */
export async function restartAfterCrash(): Promise<boolean> {
  const now = Date.now();
  const isRecent = (time: number) => time > now - shortTimeInMs && time <= now;
  try {
    const times = (await keyValueStore.get(storedTimes))?.split(',').map(Number) ?? [];
    const recentTimes = times.filter(isRecent);
    if (recentTimes.length >= mostRestarts) return false;
    await keyValueStore.set(storedTimes, [...recentTimes, now].join());
  } catch {
    return false; // Restarts that cannot be counted might never end.
  }
  restartApp();
  return true;
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
});
