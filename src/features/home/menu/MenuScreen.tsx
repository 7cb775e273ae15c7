import { ScrollView, StyleSheet, View } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { getFullName } from '@/stores/athlete/getFullName';
import { useAthlete } from '@/stores/athlete/useAthlete';
import { NVLPicture } from '@/ui/nvl/pictures/NVLPicture';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLSeparator } from '@/ui/nvl/surfaces/NVLSeparator';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { MenuAbout } from './MenuAbout';
import { MenuCustomSection } from './MenuCustomSection';
import { MenuTileGrid } from './MenuTileGrid';

function Profile() {
  const { localText } = useTranslation('MenuScreen');
  const athlete = useAthlete();
  return (
    <Touchable onPress={() => openRoute('AccountScreen')} style={styles.profile}>
      {athlete?.avatarURL ? (
        <NVLPicture source={athlete.avatarURL} style={styles.avatar} />
      ) : (
        <NVLIcon name="account-circle" size={50} />
      )}
      <View style={styles.texts}>
        <NVLLabel headingLevel={1} numberOfLines={2} style={styles.name}>
          {getFullName(athlete) || '‧'}
        </NVLLabel>
        <NVLLabel style={styles.hint}>{localText.gotToProfile}</NVLLabel>
      </View>
      <NVLIcon name="chevron-right" />
    </Touchable>
  );
}

export function MenuScreen() {
  return (
    <NVLScreen>
      <ScrollView contentContainerStyle={styles.content}>
        <Profile />
        <MenuTileGrid />
        <MenuCustomSection />
        <NVLSeparator />
        <MenuAbout />
      </ScrollView>
    </NVLScreen>
  );
}

const styles = StyleSheet.create({
  content: { ...formColumn, gap: 24, paddingHorizontal: 16, paddingTop: 24, paddingBottom: 32 },
  profile: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 50 },
  avatar: { width: 48, height: 48, borderRadius: 24 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 20, fontWeight: '700', textAlign: 'left' },
  hint: { fontSize: 13, textAlign: 'left', opacity: 0.6 },
});
