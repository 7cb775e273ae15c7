/*
 * Loads the memberships of the session's main club and shows them as pages of an autoplaying
 * carousel inside a titled card. The session supplies the club id, the load follows that id, and
 * each membership found becomes one page. Without a club or without memberships nothing is drawn.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import { useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type Membership, membershipSearchByClub } from '@/stores/club/clubApi';
import { NVLCarousel } from '@/ui/nvl/carousel/NVLCarousel';
import { NVLPicture } from '@/ui/nvl/pictures/NVLPicture';
import { NVLLoaderWrapper } from '@/ui/nvl/progress/NVLProgress';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { ClubCard } from './ClubCards';

/**
 * The picture is optional: with an empty or missing file name the texts take the whole row. The
 * same address feeds the small picture and the full-screen viewer opened by a press. A null name
 * becomes undefined because aria-label takes no null.
 */
const MembershipPage = ({ name, detail, pictureFileName: uri }: Membership) => (
  <View style={styles.page}>
    {uri ? (
      <Touchable
        aria-label={name ?? undefined}
        onPress={() => openRoute('ImageViewerScreen', { imageSource: { uri } })}
      >
        <NVLPicture source={uri} style={styles.picture} />
      </Touchable>
    ) : null}
    <View style={styles.texts}>
      <NVLLabel style={styles.name}>{name}</NVLLabel>
      <NVLLabel style={styles.detail}>{detail}</NVLLabel>
    </View>
  </View>
);

/** The main club's offers with their prices, one after the other. */
export function MembershipWidget({ style }: { style?: StyleProp<ViewStyle> }) {
  const { localText } = useTranslation('MembershipWidget');
  const { mainClubId } = useContextSession();
  // Without a main club the loader gives null instead of sending a search. The id is in the
  // dependency list, so another main club starts another load.
  const { value: memberships, isLoading } = useLoad(
    () => (mainClubId ? membershipSearchByClub(mainClubId) : null),
    [mainClubId],
    { keepsValue: true, retriesOffline: true },
  );
  // Covers both no value yet and an empty list. The loader wrapper below can therefore show
  // progress only while memberships are already held, and a first load stays invisible.
  if (!memberships?.length) return null;
  return (
    <NVLLoaderWrapper isLoading={isLoading} style={styles.wrapper}>
      <ClubCard title={localText.title} style={style}>
        <NVLCarousel autoplay disabledRoundMask aria-label={localText.title}>
          {memberships.map((membership) => (
            <MembershipPage key={membership.id} {...membership} />
          ))}
        </NVLCarousel>
      </ClubCard>
    </NVLLoaderWrapper>
  );
}

const styles = StyleSheet.create({
  wrapper: { flexGrow: 0 },
  page: { flexDirection: 'row', alignItems: 'flex-start', gap: 16, paddingRight: 8 },
  picture: { width: 80, height: 80, borderRadius: 8 },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 20, fontWeight: '600', textAlign: 'left' },
  detail: { fontSize: 14, lineHeight: 20, textAlign: 'left' },
});
