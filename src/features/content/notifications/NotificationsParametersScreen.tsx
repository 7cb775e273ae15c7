/*
 * Lists the member's clubs, each with a switch for push messages on this device. A press travels
 * from ClubItem through change to the club's server, while the row already shows the new position.
 * usePushSwitches builds the rows from two sources, the loaded account and the switches made
 * since, and the second wins until the account changes.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { initStorageManager } from '@/app/StorageManager';
import { ClubLine } from '@/features/shared/ClubLine';
import { showFailure } from '@/features/shared/showFailure';
import { useTranslation } from '@/localization/LocalizationProvider';
import { compareOrder } from '@/localization/textFunctions';
import { useAthlete, useStoreAthlete } from '@/stores/account/StoreAthleteProvider';
import { type Club, patchPureClient } from '@/stores/club/clubApi';
import { useMemberClubs } from '@/stores/club/StoreClubProvider';
import { useStateUntilChange } from '@/stores/useFilters';
import { PVLSwitch } from '@/ui/pvl/inputs/PVLSwitch';
import { PVLSectionListHeader } from '@/ui/pvl/lists/PVLSectionListHeader';
import { MediumProgress, PVLLoaderWrapper } from '@/ui/pvl/progress/PVLProgress';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLSeparator, PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { outOfReach } from '@/ui/shared/touch/PressReach';
import { Touchable } from '@/ui/shared/touch/Touchable';

export function NotificationsParametersScreen() {
  const { localText } = useTranslation('NotificationsParametersScreen');
  const { rows, change, isChanging } = usePushSwitches();
  return (
    <PVLScreen themeShade="s1">
      {rows.length === 0 ? (
        <MediumProgress />
      ) : (
        <PVLLoaderWrapper isLoading={isChanging} style={styles.fill}>
          <ScrollView contentContainerStyle={styles.content}>
            <PVLSectionListHeader title={localText.intro} />
            <PVLViewSurface themeShade="s2" style={styles.block}>
              {rows.map(({ club, isOn }, place) => (
                <Fragment key={club.id}>
                  {place > 0 ? <PVLSeparator /> : null}
                  <ClubItem club={club} isOn={isOn} onChange={(value) => change(club.id, value)} />
                </Fragment>
              ))}
            </PVLViewSurface>
          </ScrollView>
        </PVLLoaderWrapper>
      )}
    </PVLScreen>
  );
}

/**
 * onChange receives the state that is wanted, not the present one.
 */
type ClubItemProps = { club: Club; isOn: boolean; onChange: (isOn: boolean) => void };

/** The whole row is the switch. */
function ClubItem({ club, isOn, onChange }: ClubItemProps) {
  // The row style sets pointerEvents to none, so a press on the inner PVLSwitch lands on the
  // Touchable around it and counts once. The Touchable also carries the role, the label and the
  // checked state.
  return (
    <Touchable
      role="switch"
      aria-checked={isOn}
      aria-label={club.name}
      activeOpacity={0.6}
      onPress={() => onChange(!isOn)}
    >
      <View {...outOfReach(true)} style={styles.row}>
        <ClubLine name={club.name} appIcon={club.appIcon} style={styles.club} />
        <PVLSwitch value={isOn} onValueChange={onChange} aria-label={club.name} />
      </View>
    </Touchable>
  );
}

const { getInstallationId } = initStorageManager();

/** For each of the member's clubs, whether it may send push messages to this device. */
function usePushSwitches() {
  const athlete = useAthlete();
  const clubs = useMemberClubs();
  const { reloadStoreAthlete } = useStoreAthlete();
  // What the member has switched, until the account's next load says it too.
  const [switched, setSwitched] = useStateUntilChange<Record<string, boolean>>({}, [athlete]);
  // Builds on the last map rather than on the one from this render, so switching a second club
  // keeps what was set for the first.
  const show = (clubId: string, isOn: boolean) =>
    setSwitched((last) => ({ ...last, [clubId]: isOn }));

  // Switching a club off shows false at once and sends notificationDisabled true. If the request
  // fails, the row goes back to true and the error is passed on; if it succeeds, the account is
  // loaded again.
  const [change, isChanging] = useAction(async (clubId: string, isOn: boolean) => {
    show(clubId, isOn);
    try {
      // Inside the try, so a failure to read the installation id also flips the switch back.
      const installationId = await getInstallationId();
      await patchPureClient(clubId, { installationId, notificationDisabled: !isOn })[0];
    } catch (error) {
      show(clubId, !isOn);
      // Rejecting again hands the error to useAction, which was given showFailure, and skips the
      // reload below.
      return Promise.reject(error);
    }
    // The club has accepted the change, whatever becomes of this load.
    await reloadStoreAthlete()[0].catch(() => {});
  }, showFailure);

  // A club missing from the account, or an account not loaded yet, gives undefined, which the rows
  // below read as switched on.
  const isSilenced = (clubId: string) =>
    athlete?.clubs.find(({ id }) => id === clubId)?.notificationDisabled;
  // The ?? matters because false is a real choice: a club just switched off has switched[id] false
  // and must not fall through to the account's older value. Sorting works on the array that map
  // made, so the clubs from the store keep their order.
  const rows = clubs
    .map((club) => ({ club, isOn: switched[club.id] ?? !isSilenced(club.id) }))
    .sort((one, other) => compareOrder(one.club.name, other.club.name));
  return { rows, change, isChanging };
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  block: { borderRadius: 16, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    pointerEvents: 'none',
  },
  club: { flex: 1, paddingHorizontal: 0, paddingVertical: 12 },
});
