/*
 * Shows the gifts a club gives for invitations and a button that starts one. The session's main
 * club id feeds both the gift search and the invitation, and a shared loader covers the screen
 * while either is running. The invitation itself runs in inviteFriend, which gets two ways to ask
 * the member something: the alert mounted at the end of the screen and the phone chooser.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { giftSearchByClub } from '@/stores/club/clubApi';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import { NVLModalAlert, type NVLModalAlertHandle } from '@/ui/nvl/modal/NVLModalAlert';
import { NVLVideoThumbnail } from '@/ui/nvl/pictures/NVLVideoThumbnail';
import { NVLLoaderWrapper } from '@/ui/nvl/progress/NVLProgress';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLSeparator, NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { ScreenFoot } from '@/ui/shared/toast/ScreenFoot';
import { showToast } from '@/ui/shared/toast/toast';
import { MaskedScrollView } from '../club/ClubCards';
import { inviteFriend } from './inviteFriend';
import { useChoosePhone } from './useChoosePhone';

/** What the club gives for an invitation, and the button that sends one. */
export function InviteScreen() {
  const { localText } = useTranslation('InviteScreen');
  const { mainClubId } = useContextSession();
  // Filled once the alert below is mounted, so it is read at the moment of a message and not
  // during rendering.
  const alert = useRef<NVLModalAlertHandle>(null);
  const choosePhone = useChoosePhone();
  // Without a main club no search is sent. A failed search gives a toast at once, besides the card
  // in the list that appears when loading has ended.
  const load = useLoad(() => (mainClubId ? giftSearchByClub(mainClubId) : null), [mainClubId], {
    onError: () => showToast(localText.toastError),
  });
  // Undefined and empty differ below: without a value neither the large mark nor any gift shows,
  // while [] brings the mark. The picture at the top comes from the first gift.
  const gifts = load.value;
  const [invite, isInviting] = useAction((id: string) =>
    inviteFriend({
      club: { id },
      // The async wrapper gives a promise even when the alert isn't mounted; it then resolves to
      // undefined.
      displayConfirm: async (message) => alert.current?.displayConfirm(message),
      choosePhone,
    }),
  );

  // Loading gifts and sending an invitation share one loader. The button checks the club id again
  // before inviting, because the screen is also drawn without a main club, and the press then does
  // nothing.
  return (
    <NVLScreen>
      <NVLLoaderWrapper isLoading={load.isLoading || isInviting}>
        <MaskedScrollView gap={8}>
          <NVLVideoThumbnail picture={gifts?.[0]?.picture} style={styles.picture} />
          {gifts?.length === 0 ? (
            <NVLIcon
              name="account-multiple-plus-outline"
              size={96}
              themeShadeAlt="c1"
              style={styles.mark}
            />
          ) : null}
          {load.isLoading || load.error === undefined ? null : <LoadState as="card" load={load} />}
          {gifts?.map(({ id, name }) => (
            <InviteLine key={id} name={name} />
          ))}
        </MaskedScrollView>
        <ScreenFoot>
          <NVLSeparator />
          <NVLViewSurface style={styles.footer}>
            <NVLButton
              title={localText.invite}
              themeShade="c1"
              onPress={() => mainClubId && invite(mainClubId)}
              style={formColumn}
            />
          </NVLViewSurface>
        </ScreenFoot>
      </NVLLoaderWrapper>
      <NVLModalAlert ref={alert} />
    </NVLScreen>
  );
}

/** One gift for an invitation. */
const InviteLine = ({ name }: { name?: string | null }) => (
  <NVLViewSurface style={styles.gift}>
    <NVLIcon name="gift-outline" size={24} themeShadeAlt="c1" />
    <NVLLabel style={styles.giftName}>{name}</NVLLabel>
  </NVLViewSurface>
);

/**
 * The name's flex of 1 lets long gift names wrap beside the icon instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  picture: { marginBottom: 8 },
  mark: { alignSelf: 'center', marginTop: 96 },
  footer: { paddingVertical: 16, paddingHorizontal: 24, borderRadius: 0 },
  gift: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  giftName: { flex: 1, fontSize: 14, lineHeight: 20, textAlign: 'left' },
});
