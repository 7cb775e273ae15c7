/*
 * Shows the member's profile as a form in which each line is saved on its own, with buttons for
 * deleting the account and logging out. A line calls edit, which turns the value into a change of
 * one field; updateAthleteData sends it and updates the athlete slot that the screen reads from.
 * The header's photo takes the same path. Failures end in showFailure, and a text that could not
 * be saved is kept for the next try.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { openRoute } from '@/app/navigation/openRoute';
import { genderList } from '@/features/shared/genderList';
import { showFailure } from '@/features/shared/showFailure';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type AthleteChange, patchAthleteData } from '@/stores/account/athleteApi';
import { logOutUser } from '@/stores/account/memberSession';
import { useAthlete, useStoreAthlete } from '@/stores/account/StoreAthleteProvider';
import { hasValues } from '@/stores/storeSlot';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { type FormLineValue, PVLFormLine, PVLFormPanel } from '@/ui/pvl/forms/PVLFormPanel';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLProgress';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { ScreenFoot } from '@/ui/shared/toast/ScreenFoot';
import { AccountHeader } from './AccountHeader';

/** A choice list takes no null, so "not specified" goes by the key of its text. */
const genderKeys = genderList.map((gender) => gender ?? ('null' as const));

type ProfileField = 'firstname' | 'lastname' | 'gender' | 'phone' | 'birthdate';

/** The member's profile. */
export function AccountScreen() {
  const { localText } = useTranslation('AccountScreen');
  const { labels } = localText;
  const { displayConfirm, displayEditText } = useContextModal();
  const { slot } = useStoreAthlete();
  // Undefined until the profile has loaded, so the lines start without values.
  const account = useAthlete();
  /** Texts whose save has failed. The editor offers them again. */
  const unsaved = useRef(new Map<string, string>());

  const updateAthleteData = async (change: AthleteChange) => {
    // The extra flag goes only into the request. The change merged into the stored athlete below
    // is the plain one.
    const request = patchAthleteData({ ...change, spreadEdition: true });
    // The last argument puts the accepted change into the stored athlete, so the screen can show
    // it even if reading the profile again fails. Awaiting the first entry passes a refusal on to
    // the caller.
    await slot.change(request, hasValues(change), (athlete) => ({ ...athlete, ...change }))[0];
  };

  // Choice and date lines have asked the member already; a text line hands over its current text.
  const edit = async (name: ProfileField, value: FormLineValue) => {
    if (name === 'gender') {
      // No value means that nothing was chosen, and nothing is sent. The key 'null' equals no
      // entry of the list, so find gives undefined and the change carries a real null.
      if (value)
        await updateAthleteData({ gender: genderList.find((gender) => gender === value) ?? null });
    } else if (name === 'birthdate') {
      // Removing the date arrives here as an empty value and is sent as null.
      await updateAthleteData({ birthdate: value ? String(value) : null });
    } else {
      // A text kept from a failed save wins over the current value.
      const text = await displayEditText({
        label: labels[name],
        textValue: unsaved.current.get(name) ?? String(value ?? ''),
        autoFocus: true,
        keyboardType: name === 'phone' ? 'phone-pad' : undefined,
      });
      // Stored before the save and deleted only after it: when the save throws, the deletion is
      // skipped. If "Lou" is refused for "Léa", the line still shows "Léa" but the editor opens
      // with "Lou".
      unsaved.current.set(name, text);
      await updateAthleteData({ [name]: text });
      unsaved.current.delete(name);
    }
  };

  const lineOf = (name: ProfileField) => ({
    label: labels[name],
    value: account?.[name],
    // The one place where a line's errors are caught, so edit can let them through from any step.
    onEdit: (_: string, value: FormLineValue) => edit(name, value).catch(showFailure),
  });

  // The logout starts only after the confirmation resolves; a rejected one ends the action before
  // it.
  const [logOut, isLoggingOut] = useAction(async () => {
    await displayConfirm({ iconName: 'account-off', title: localText.logOutTitle });
    await logOutUser();
  });

  // The gender line sets its own value after the spread of lineOf, because null must become the
  // key 'null' to match an option. Before the profile has loaded it stays undefined, so "not
  // specified" is not shown too early.
  return (
    <PVLScreen>
      <PVLLoaderWrapper isLoading={isLoggingOut}>
        <ScrollView contentContainerStyle={styles.content}>
          <AccountHeader account={account} updateAthleteData={updateAthleteData} />
          <PVLFormPanel title={localText.accountInformation}>
            <PVLFormLine type="action" {...lineOf('firstname')} />
            <PVLFormLine type="action" {...lineOf('lastname')} />
            <PVLFormLine
              type="choice"
              {...lineOf('gender')}
              value={account && (account.gender ?? 'null')}
              options={genderKeys.map((value) => ({ value, label: localText.gender[value] }))}
            />
            <PVLFormLine type="action" {...lineOf('phone')} />
            <PVLFormLine type="date" {...lineOf('birthdate')} enableNull />
          </PVLFormPanel>
          <ScreenFoot style={styles.footer}>
            <PVLButton
              size="l"
              iconL="account-remove"
              title={localText.deleteAccount}
              onPress={() => openRoute('AccountDeleteNavigator')}
            />
            <PVLButton
              tag="p"
              size="l"
              themeShade="md"
              title={localText.logOutLabel}
              onPress={() => logOut()}
            />
          </ScreenFoot>
        </ScrollView>
      </PVLLoaderWrapper>
    </PVLScreen>
  );
}

/**
 * The content grows to the height of the screen, so the automatic top margin moves the footer to
 * the bottom when the form is short.
 */
const styles = StyleSheet.create({
  content: { ...formColumn, flexGrow: 1, gap: 24, padding: 16, paddingBottom: 0 },
  footer: { gap: 12, marginTop: 'auto', paddingBottom: 16 },
});
