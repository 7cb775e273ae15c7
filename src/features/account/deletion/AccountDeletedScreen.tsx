/*
 * Shows that the account is deleted and signs the member out after five seconds. Two effects run
 * for as long as the screen is mounted: one takes over requests to close it, the other holds the
 * timer.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { takeCloseRequests } from '@/platform/backButton';
import { logOutUser } from '@/stores/account/memberSession';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

const logOutDelayInMs = 5000;

/** The farewell. There is no account to go back to, so it ends with the sign-out. */
export function AccountDeletedScreen() {
  const { localText } = useTranslation('AccountDeletedScreen');
  // The handler is empty on purpose: a close request is taken and leads nowhere. The returned
  // value serves as the effect's cleanup.
  useEffect(() => takeCloseRequests(() => {}), []);
  useEffect(() => {
    const timer = setTimeout(() => logOutUser(), logOutDelayInMs);
    // An unmount before the delay is over cancels the sign-out.
    return () => clearTimeout(timer);
  }, []);

  return (
    <PVLScreen style={styles.screen}>
      <PVLIcon name="check-circle-outline" size={56} themeShade="ss" />
      <PVLLabel tag="h5" headingLevel={1} textAlign="center">
        {localText.title}
      </PVLLabel>
      <PVLLabel odd="t2" textAlign="center">
        {localText.text}
      </PVLLabel>
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
});
