import { ScrollView, StyleSheet, View } from 'react-native';
import { config } from '@/app/config/config';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { getApplicationId } from '@/platform/device';
import { openLink } from '@/platform/links';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { openURL } from '@/ui/shared/links/openURL';

/** The store application where there is one, else the store's page. */
async function openStoreLink(): Promise<void> {
  const details = `details?id=${getApplicationId()}`;
  const isOpen = await openLink(`market://${details}`).catch(() => false);
  if (!isOpen) await openURL(`${config.storeURL}store/apps/${details}`);
}

/** The server no longer accepts this version, so the only way leads to the store. */
export function ForceUpgradeScreen() {
  const { localText } = useTranslation('ForceUpgradeScreen');
  return (
    <PVLScreen themeShade="s1">
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.spacer} />
        <PVLIcon name="update" size={80} />
        <PVLLabel
          tag="h5"
          headingLevel={1}
          themeShadeAlt="c1"
          textAlign="center"
          style={styles.text}
        >
          {localText.title}
        </PVLLabel>
        <PVLLabel tag="b3" textAlign="center" style={styles.text}>
          {localText.mainText}
        </PVLLabel>
        <View style={[styles.spacer, styles.foot]}>
          <PVLButton tag="p" title={localText.updateButton} onPress={openStoreLink} />
          <PVLLabel tag="c1" odd="t2">
            {fillString(localText.versionApp, config.appVersion)}
          </PVLLabel>
        </View>
      </ScrollView>
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', gap: 20 },
  // As tall as the foot, which keeps the message in the middle. Both have room for large texts.
  spacer: { flexGrow: 1, flexBasis: 150 },
  text: { marginHorizontal: 30 },
  foot: { alignItems: 'center', justifyContent: 'flex-end', gap: 20, padding: 20 },
});
