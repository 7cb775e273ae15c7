import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { giftSearchByClub } from '@/stores/club/giftApi';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import { NVLModalAlert, type NVLModalAlertHandle } from '@/ui/nvl/modal/NVLModalAlert';
import { NVLVideoThumbnail } from '@/ui/nvl/pictures/NVLVideoThumbnail';
import { NVLLoaderWrapper } from '@/ui/nvl/progress/NVLLoaderWrapper';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLSeparator } from '@/ui/nvl/surfaces/NVLSeparator';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLViewSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { showToast } from '@/ui/shared/toast/toast';
import { MaskedScrollView } from '../club/MaskedScrollView';
import { InviteLine } from './InviteLine';
import { inviteFriend } from './inviteFriend';
import { useChoosePhone } from './useChoosePhone';

/** What the club gives for an invitation, and the button that sends one. */
export function InviteScreen() {
  const { localText } = useTranslation('InviteScreen');
  const { mainClubId } = useContextSession();
  const alert = useRef<NVLModalAlertHandle>(null);
  const choosePhone = useChoosePhone();
  const {
    value: gifts,
    error,
    isLoading,
    reload,
  } = useLoad(() => (mainClubId ? giftSearchByClub(mainClubId) : null), [mainClubId], {
    onError: () => showToast(localText.toastError),
  });
  const [invite, isInviting] = useAction((id: string) =>
    inviteFriend({
      club: { id },
      displayConfirm: async (message) => alert.current?.displayConfirm(message),
      choosePhone,
    }),
  );

  return (
    <NVLScreen>
      <NVLLoaderWrapper isLoading={isLoading || isInviting}>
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
          {error === undefined ? null : <PVLLoadFailure onRetry={reload} />}
          {gifts?.map(({ id, name }) => (
            <InviteLine key={id} name={name} />
          ))}
        </MaskedScrollView>
        <NVLSeparator />
        <NVLViewSurface style={styles.footer}>
          <NVLButton
            title={localText.invite}
            themeShade="c1"
            onPress={() => mainClubId && invite(mainClubId)}
            style={formColumn}
          />
        </NVLViewSurface>
      </NVLLoaderWrapper>
      <NVLModalAlert ref={alert} />
    </NVLScreen>
  );
}

const styles = StyleSheet.create({
  picture: { marginBottom: 8 },
  mark: { alignSelf: 'center', marginTop: 96 },
  footer: { paddingVertical: 16, paddingHorizontal: 24, borderRadius: 0 },
});
