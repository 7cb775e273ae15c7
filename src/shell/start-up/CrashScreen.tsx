import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { restartApp } from '@/platform/restart';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

/** Shown when the app crashes at every start. The member can try again. */
export function CrashScreen() {
  const { toastError } = useTranslation('BlogListScreen').localText;
  const { localText } = useTranslation('PVLModalAlert');
  return (
    <PVLScreen themeShade="s1" style={styles.screen}>
      <PVLIcon name="alert-circle-outline" size={64} odd="t2" />
      <PVLLabel tag="h5" headingLevel={1} textAlign="center">
        {toastError}
      </PVLLabel>
      <PVLButton tag="p" title={localText.continue} onPress={restartApp} />
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
});
