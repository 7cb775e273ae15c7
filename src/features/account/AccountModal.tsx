/*
 * Shows who is signed in on a sheet that also offers the log-out, and supplies the title bar that
 * opens it. The bar and the sheet are separate components joined by a ref: the owner passes the
 * same one to both, and a press on the bar's icon calls `displayAccount` through it. The sheet's
 * content loads the athlete by itself.
 */
import { type Ref, type RefObject, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { isNetworkError } from '@/app/http/QueryManager';
import { useAction } from '@/app/loading/useAction';
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { getAthleteData } from '@/stores/account/athleteApi';
import { logOutUser } from '@/stores/account/memberSession';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLModalSheet } from '@/ui/pvl/modal/PVLModalSheet';
import { OfflineNotice } from '@/ui/pvl/progress/LoadState';
import { LittleProgress } from '@/ui/pvl/progress/PVLProgress';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { Touchable } from '@/ui/shared/touch/Touchable';

export type AccountModalHandle = {
  /** Settles once the sheet has closed. */
  displayAccount: () => Promise<void>;
};

/** The way out for a member who is signed in but not in the app yet. Needs a `ModalProvider`. */
export function AccountModal({ ref }: { ref?: Ref<AccountModalHandle> }) {
  const { localText } = useTranslation('AccountInfo');
  const { open, keep, container } = usePromiseDialog();
  // The handle is made anew when `open` or `keep` changes, so a caller should read it from the ref
  // at the moment of use and not store it.
  useImperativeHandle(
    ref,
    () => ({
      displayAccount: () => {
        // The promise is held first, so that `keep` can follow the opening and the caller still
        // gets something to wait for.
        const closing = open();
        keep();
        return closing;
      },
    }),
    [open, keep],
  );
  return (
    <PVLModalSheet {...container} aria-label={localText.title}>
      <AccountInfo />
    </PVLModalSheet>
  );
}

/** Who is signed in, and the way back to the sign-in. */
function AccountInfo() {
  const { localText } = useTranslation('AccountInfo');
  // Without athlete and error the spinner shows. A network error brings the offline notice, next
  // to the athlete if one is there; another error leaves the area without a message.
  const { value: athlete, error } = useLoad(getAthleteData, [], { retriesOffline: true });
  // The arrow drops the press event, which `logOutUser` could otherwise receive as an argument.
  const [logOut, isLoggingOut] = useAction(() => logOutUser());

  // The button stands outside the conditions on the athlete, so the way out is there even when
  // loading fails.
  return (
    <DialogScrollView contentContainerStyle={styles.column}>
      <PVLIcon name="exit-to-app" size={56} />
      <PVLLabel tag="h5" textAlign="center">
        {localText.title}
      </PVLLabel>
      <View style={styles.account}>
        {athlete ? (
          <>
            <AccountLine
              icon="account-box"
              text={fillString(localText.athleteName, [athlete.firstname, athlete.lastname])}
            />
            <AccountLine icon="email-box" text={athlete.email} />
          </>
        ) : null}
        {athlete || error ? null : <LittleProgress />}
        <OfflineNotice show={isNetworkError(error)} />
      </View>
      <PVLButton
        tag="p"
        size="l"
        themeShade="md"
        title={localText.logOut}
        loading={isLoggingOut}
        onPress={logOut}
        style={styles.button}
      />
    </DialogScrollView>
  );
}

const AccountLine = ({ icon, text }: { icon: string; text: string }) => (
  <View style={styles.line}>
    <PVLIcon name={icon} odd="t2" />
    <PVLLabel tag="b1" style={styles.text}>
      {text}
    </PVLLabel>
  </View>
);

/**
 * The ref is null while no `AccountModal` is mounted with it.
 */
export type AccountTitleBarProps = { modalAccountRef: RefObject<AccountModalHandle | null> };

/** The title of a screen that has no back button, only one that opens the account. */
export function AccountTitleBar({
  title,
  modalAccountRef,
}: AccountTitleBarProps & { title: string }) {
  const { localText } = useTranslation('AccountInfo');
  // With a null ref the whole call chain is skipped, `catch` included, and the press does nothing.
  // A rejected promise is swallowed, since nobody waits for it here.
  return (
    <View style={useSafeAreaStyle(styles.header, { keyStyle: 'paddingTop' })}>
      <PVLLabel tag="h4" headingLevel={1} flex={1}>
        {title}
      </PVLLabel>
      <Touchable
        aria-label={localText.logOut}
        onPress={() => modalAccountRef.current?.displayAccount().catch(() => {})}
        style={styles.accountButton}
      >
        <PVLIcon name="exit-to-app" size={24} />
      </Touchable>
    </View>
  );
}

/**
 * The column centres its children, so the button has to stretch itself to reach the full width.
 * The minimum height of `account` keeps room while the small spinner stands in for the lines.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 16, padding: 24 },
  account: { justifyContent: 'center', gap: 8, minHeight: 56, maxWidth: '100%' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // An address is one long word, which would otherwise keep its length.
  text: { minWidth: 0 },
  button: { alignSelf: 'stretch', marginTop: 8 },
  header: { flexDirection: 'row', alignItems: 'center', paddingTop: 8, paddingLeft: 16 },
  accountButton: { padding: 16 },
});
