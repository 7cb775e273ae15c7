import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { updateMainClub } from '@/stores/session/memberSession';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

/** What a member sees whose registration the club has yet to complete. */
export function RestrictedNavigator() {
  const { localText } = useTranslation('RestrictedAreaNotice');
  const homeText = useTranslation('RestrictedHomeScreen').localText;
  const [isLeaving, setIsLeaving] = useState(false);
  const changeClub = () => {
    setIsLeaving(true);
    updateMainClub(null).catch(() => setIsLeaving(false));
  };
  return (
    <PVLScreen themeShade="s1">
      <ScrollView contentContainerStyle={styles.content}>
        <PVLIcon name="check-decagram-outline" size={64} themeShadeAlt="c1" />
        <View style={styles.texts}>
          <PVLLabel tag="h5" headingLevel={1} textAlign="center">
            {localText.title}
          </PVLLabel>
          <PVLLabel tag="b3" odd="t2" textAlign="center">
            {localText.body}
          </PVLLabel>
        </View>
        <PVLButton title={homeText.changeClub} loading={isLeaving} onPress={changeClub} />
      </ScrollView>
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 24,
  },
  texts: { gap: 8 },
});
