import { ScrollView, StyleSheet } from 'react-native';
import { openRoute } from '@/app/links/openRoute';
import { parseBannerUrl } from '@/app/media/getURLPicturePath';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { useContextCustomView } from '@/stores/CustomViewProvider';
import { useAthlete } from '@/stores/useAthlete';
import { useMainClub } from '@/stores/useMainClub';
import { PVLButton } from '@/ui/pvl/PVLButton';
import { PVLImageClub } from '@/ui/pvl/PVLImageClub';
import { PVLLabel } from '@/ui/pvl/PVLLabel';
import { PVLScreen } from '@/ui/pvl/PVLScreen';
import { PVLViewSurface } from '@/ui/pvl/PVLViewSurface';
import { formColumn } from '@/ui/shared/formColumn';

/** The home of a club that has no layout of its own. */
export function HomeTemplateScreen() {
  const { localText } = useTranslation('HeaderHome');
  const cardText = useTranslation('AccessCardButton').localText;
  const { accessCardEnabled } = useContextCustomView().customViewMap;
  const athlete = useAthlete();
  const club = useMainClub();
  const greeting = `${localText.helloAthlete1} ${fillString(localText.helloAthlete2, athlete?.firstname ?? '')}`;
  return (
    <PVLScreen themeShade="s1">
      <ScrollView contentContainerStyle={styles.content}>
        <PVLLabel tag="h4">{athlete ? greeting : '\u00a0'}</PVLLabel>
        {club ? (
          <PVLImageClub
            title={club.name}
            picture={{ uri: parseBannerUrl(club) }}
            style={styles.banner}
          />
        ) : (
          <PVLViewSurface style={styles.banner} />
        )}
        {accessCardEnabled ? (
          <PVLButton
            tag="p"
            size="l"
            iconL="qrcode"
            title={cardText.title}
            onPress={() => openRoute('AccessCardScreen')}
          />
        ) : null}
      </ScrollView>
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  content: { ...formColumn, padding: 16, gap: 16 },
  banner: { aspectRatio: 16 / 9, borderRadius: 24 },
});
