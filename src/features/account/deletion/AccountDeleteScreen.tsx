/*
 * Lets a member delete their account, in a fixed order: load, warn, confirm, delete. The athlete
 * and the bookings are loaded together and turned into the address to confirm and the list of
 * warnings. The strict confirmation gets that address as its target, and the deletion runs once it
 * resolves. Afterwards the local traces are forgotten, and the member goes to the farewell or, if
 * they have left the screen, is signed out directly.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { allOf, mapAnswer } from '@/app/loading/pending';
import { useAction } from '@/app/loading/useAction';
import { useFocusLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { deleteAthlete } from '@/stores/account/athleteApi';
import { forgetDeletedAccount, logOutUser } from '@/stores/account/memberSession';
import { useStoreAthlete } from '@/stores/account/StoreAthleteProvider';
import { useStoreBooking } from '@/stores/booking/StoreBookingProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { ScreenFoot } from '@/ui/shared/toast/ScreenFoot';
import { showToast } from '@/ui/shared/toast/toast';
import { getDeletionWarnings } from './deletionWarnings';

/** Says what the deletion takes away, and has the member confirm it with their e-mail address. */
export function AccountDeleteScreen({ navigation }: ScreenProps<'AccountDeleteScreen'>) {
  const { localText } = useTranslation('AccountDeleteScreen');
  const { displayConfirmStrict } = useContextModal();
  const { getStoreAthlete } = useStoreAthlete();
  const { getStoreBooking } = useStoreBooking();
  // Both answers are needed before anything shows, as the warnings draw on the athlete and the
  // bookings. The time is taken when the answers are mapped, so a booking that starts later while
  // the screen stays open is still counted.
  const load = useFocusLoad(
    () =>
      mapAnswer(allOf(getStoreAthlete(), getStoreBooking()), ([athlete, bookings]) => ({
        target: athlete.email,
        warnings: getDeletionWarnings(localText, athlete, bookings, Date.now()),
      })),
    [],
    { retriesOffline: true },
  );
  const value = load.value;

  const [deleteAccount, isDeleting] = useAction(
    async (email: string) => {
      // The order matters: if the request is rejected, nothing is forgotten and the screen does
      // not change, so the member keeps an account that still exists.
      await deleteAthlete(email)[0];
      await forgetDeletedAccount();
      // Who has closed the screen meanwhile must not stay in an account that is gone.
      if (navigation.isFocused()) navigation.replace('AccountDeletedScreen');
      else await logOutUser();
    },
    () => showToast(localText.error),
  );

  // Without an address there is nothing to confirm against, so the form is held back. It is also
  // taken away while the deletion runs, which rules out a second press.
  if (!value?.target || isDeleting) {
    return (
      <PVLScreen>
        <LoadState load={load} />
      </PVLScreen>
    );
  }

  const { target, warnings } = value;
  // The empty handler is for a confirmation that was turned down. As the second argument of the
  // same then, it does not swallow a rejection that comes from deleteAccount itself.
  const confirm = () =>
    displayConfirmStrict({
      icon: 'account-remove',
      title: localText.deleteAccountPopupTitle,
      text: localText.deleteAccountPopupText,
      target,
    }).then(
      () => deleteAccount(target),
      () => {},
    );

  return (
    <PVLScreen>
      <ScrollView contentContainerStyle={styles.content}>
        <PVLLabel tag="h5" headingLevel={1}>
          {localText.title}
        </PVLLabel>
        <PVLLabel>
          <PVLLabel odd="t2">{localText.mainWarning1}</PVLLabel>
          {localText.mainWarning2}
        </PVLLabel>
        <PVLSeparator />
        <PVLLabel>{localText.secondWarning}</PVLLabel>
        {warnings.map(({ title, text }) => (
          <Fragment key={title}>
            <PVLSeparator />
            <View style={styles.warning}>
              <PVLLabel tag="s1" odd="t2" headingLevel={2}>
                {title}
              </PVLLabel>
              <PVLLabel>{text}</PVLLabel>
            </View>
          </Fragment>
        ))}
        <ScreenFoot style={styles.footer}>
          <PVLButton
            tag="p"
            size="l"
            themeShade="md"
            title={localText.buttonConfirm}
            onPress={confirm}
          />
          <PVLButton size="l" title={localText.buttonCancel} onPress={() => navigation.goBack()} />
        </ScreenFoot>
      </ScrollView>
    </PVLScreen>
  );
}

/**
 * flexGrow lets the content fill the height of the screen, and the automatic margin then pushes
 * the buttons to the bottom. When the warnings are longer than the screen, the buttons simply
 * follow them.
 */
const styles = StyleSheet.create({
  content: { ...formColumn, flexGrow: 1, gap: 16, paddingHorizontal: 16 },
  warning: { gap: 4 },
  footer: { gap: 12, marginTop: 'auto', paddingTop: 8, paddingBottom: 16 },
});
