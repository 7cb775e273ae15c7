/*
 * Builds the home screen for a member whose access is restricted or not known yet. The client from
 * the store and the pending flag of the custom view together decide between the notice with the
 * club's template and a loading card. Greeting, refresh, club banner and club change are there in
 * both cases, so the member can retry or switch clubs at any time. A refresh goes through
 * getStoreClient, and the outcome is read through useClient.
 */
import { Image } from 'expo-image';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { openRoute } from '@/app/navigation/openRoute';
import { ClubBannerButton } from '@/features/account/clubs/ClubBannerButton';
import { RoundedAvatarPlaceholder } from '@/features/account/profile/RoundedAvatarPlaceholder';
import { showFailure } from '@/features/shared/showFailure';
import { CustomComponentList } from '@/features/template/CustomComponentList';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useAthlete } from '@/stores/account/StoreAthleteProvider';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { useClient, useStoreClient } from '@/stores/club/StoreClubProvider';
import { PVLButtonIcon } from '@/ui/pvl/buttons/PVLButtonIcon';
import { AnimationSpin } from '@/ui/pvl/progress/AnimationSpin';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { usePicture } from '@/ui/shared/pictures/usePicture';
import { useIsTextLarge } from '@/ui/shared/text/useTextGrowth';
import { showToast } from '@/ui/shared/toast/toast';
import { Touchable } from '@/ui/shared/touch/Touchable';
import adviser from '../../../../assets/images/RestrictedArea/Adviser.png';

/** Also for a member of whom the club has not said yet whether the registration is complete. */
export function RestrictedHomeScreen() {
  const { localText } = useTranslation('RestrictedHomeScreen');
  const { isPending, customRestrictedAreaTemplate } = useContextCustomView();
  const client = useClient();
  // Both conditions must hold: the client says true outright, and the custom view is no longer
  // pending. A missing client, or a flag that is undefined, counts as not restricted and shows
  // LoadState instead of the notice.
  const isRestricted = client.value?.isRestrictedAccess === true && !isPending;
  // An empty list outside the restricted state keeps the template's surface away while its content
  // may still change.
  const components = isRestricted ? customRestrictedAreaTemplate.components : [];
  // The screen's own safe area is switched off below, and the scroll content gets its style from
  // this hook instead, so content can scroll to the edges.
  const columnStyle = useSafeAreaStyle(styles.column, { keyStyle: 'paddingVertical' });
  return (
    <PVLScreen disableSafeViewArea>
      <ScrollView contentContainerStyle={columnStyle}>
        <View style={styles.header}>
          <AccountGreeting style={styles.greeting} />
          <AccountRefreshStatus />
        </View>
        {isRestricted ? <RestrictedAreaNotice /> : <LoadState as="card" load={client} />}
        <ClubBannerButton />
        <PVLButtonIcon
          iconName="arrow-u-right-top-bold"
          title={localText.changeClub}
          onPress={() => openRoute('AccountClubSelectionScreen')}
        />
        {components.length > 0 ? (
          <PVLViewSurface themeShade="s4" style={styles.template}>
            <CustomComponentList components={components} />
          </PVLViewSurface>
        ) : null}
      </ScrollView>
    </PVLScreen>
  );
}

/**
 * The placeholder depends on the result of usePicture and not on imageUri, so it covers whatever
 * the hook gives no picture for. The image fills the surface absolutely and relies on the overflow
 * of circle to be clipped round.
 */
function RoundedAvatar({ imageUri }: { imageUri?: string | null }) {
  const picture = usePicture(imageUri);
  return (
    <PVLViewSurface themeShade="s3" themeShadeBorder="b1" style={styles.circle}>
      {picture ? (
        <Image {...picture} style={StyleSheet.absoluteFill} />
      ) : (
        <RoundedAvatarPlaceholder />
      )}
    </PVLViewSurface>
  );
}

/**
 * The header passes flex 1, which makes the greeting take the width that the refresh button
 * leaves.
 */
function AccountGreeting({ style }: { style?: StyleProp<ViewStyle> }) {
  const { localText } = useTranslation('AccountGreeting');
  const athlete = useAthlete();
  // Greeting and name are nested labels, so they share one line and are cut together when it is
  // too long. Without a first name only the greeting shows.
  return (
    <Touchable onPress={() => openRoute('AccountScreen')} style={[styles.row, style]}>
      <RoundedAvatar imageUri={athlete?.avatarURL} />
      <PVLLabel tag="s1" numberOfLines={1}>
        <PVLLabel tag="s1" odd="t2">
          {localText.greeting}
        </PVLLabel>
        {athlete?.firstname}
      </PVLLabel>
    </Touchable>
  );
}

/** Asks the club again. When it has completed the registration, the shell opens the whole app. */
function AccountRefreshStatus() {
  const { localText } = useTranslation('AccountRefreshStatus');
  const { getStoreClient } = useStoreClient();
  // The flag isBusy follows this whole function, including the wait for the toast's promise.
  const [refresh, isBusy] = useAction(async () => {
    // Member access comes before await, so this waits for the first element of what getStoreClient
    // returns. A rejection skips the toast and goes to showFailure.
    await getStoreClient(true)[0];
    await showToast(localText.successRefresh);
  }, showFailure);
  // There is no visible text, so aria-label is the button's only name.
  return (
    <Touchable
      aria-label={localText.refresh}
      aria-busy={isBusy}
      onPress={() => refresh()}
      style={styles.button}
    >
      <AnimationSpin isActive={isBusy} duration={1200}>
        <PVLIcon name="reload" size={20} />
      </AnimationSpin>
    </Touchable>
  );
}

function RestrictedAreaNotice() {
  const { localText } = useTranslation('RestrictedAreaNotice');
  const picture = usePicture(adviser);
  // Text and picture share a row only while the text is of normal size; large text gets the whole
  // width with the picture below.
  const isRow = !useIsTextLarge();
  return (
    <PVLViewSurface style={[styles.notice, isRow && styles.noticeRow]}>
      <View style={styles.texts}>
        <PVLLabel tag="s1" headingLevel={1}>
          {localText.title}
        </PVLLabel>
        <PVLLabel tag="c1" odd="t2">
          {localText.body}
        </PVLLabel>
      </View>
      <Image {...picture} contentFit="contain" style={styles.picture} />
    </PVLViewSurface>
  );
}

/**
 * The circle's radius of 20 is half of its 40, and its hidden overflow clips the avatar. The
 * refresh button is 48 by 48 around an icon of 20, so the area to touch is larger than the
 * drawing. The row's minimum height of 48 matches that button in the header.
 */
const styles = StyleSheet.create({
  column: { ...formColumn, gap: 16, padding: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  greeting: { flex: 1 },
  template: { gap: 16, padding: 16, borderRadius: 24 },
  circle: { width: 40, height: 40, borderRadius: 20, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  notice: { alignItems: 'center', gap: 8, padding: 16, borderRadius: 24 },
  noticeRow: { flexDirection: 'row' },
  texts: { flexGrow: 1, flexShrink: 1, gap: 8 },
  picture: { width: '50%', maxWidth: 200, aspectRatio: 1.12 },
});
