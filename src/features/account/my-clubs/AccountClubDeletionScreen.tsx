/*
 * Lists the clubs the member can leave and removes the pressed one after a confirmation. A removal
 * runs in a fixed order: confirm, delete on the server while the stored athlete is updated, clean
 * the planning filter, reload the club list, then update the device. The session's main club is
 * read anew between these steps, because it can change while one of them is awaited.
 */
import { StyleSheet } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { getSession } from '@/app/session';
import { ClubLine } from '@/features/shared/ClubLine';
import { showFailure } from '@/features/shared/showFailure';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { updateDevice } from '@/stores/account/deviceApi';
import { updateMainClub } from '@/stores/account/memberSession';
import { useStoreAthlete } from '@/stores/account/StoreAthleteProvider';
import { type Club, deletePureClient } from '@/stores/club/clubApi';
import { useContextPlanningFilterSetting } from '@/stores/seance/PlanningFilterSettingProvider';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { MyClubsPage, OtherClubsHeader, useOtherClubs } from './MyClubsPage';

/** Lets the member leave any club but the main club. */
export function AccountClubDeletionScreen() {
  const { localText } = useTranslation('AccountClubDeletionScreen');
  const { displayConfirm } = useContextModal();
  const { slot } = useStoreAthlete();
  const {
    filterSetting,
    setPlanningFilterSettingValue,
    resetPlanningFilterSetting,
    fetchClubList,
  } = useContextPlanningFilterSetting();
  const { otherClubs, clubCount, waiting } = useOtherClubs();

  // The planning's sheet has no row for a club that the member has left, so it could not be unticked.
  const dropFromPlanning = async ({ id }: Club) => {
    // Without a club filter, or with one that leaves this club out, the stored setting stays
    // untouched.
    if (!filterSetting.club?.includes(id)) return;
    // Leaving club 7 with a filter of [3, 7] stores [3]. Leaving 3 after that would store an empty
    // list, so the filter is reset instead.
    const others = filterSetting.club.filter((other) => other !== id);
    if (others.length > 0) await setPlanningFilterSettingValue('club', others);
    else await resetPlanningFilterSetting();
  };

  // The page is busy for the whole action, the open dialog included. An error thrown by an awaited
  // step skips the steps after it.
  const [remove, isRemoving] = useAction(async (club: Club) => {
    await displayConfirm({
      title: localText.removeClubValidationTitle,
      text: fillString(localText.removeClubValidationText, club.name),
      confirmThemeShade: 'md',
    });
    // The list may be older than the session: a club that became the main club while the dialog
    // was open must not be deleted.
    if (club.id === getSession().mainClubId) return;
    // The first function tells whether an athlete already lacks the club, the second builds a copy
    // without it. Both compare ids, since a reloaded club is a different object.
    await slot.change(
      deletePureClient(club.id),
      ({ clubs }) => !clubs.some(({ id }) => id === club.id),
      (athlete) => ({ ...athlete, clubs: athlete.clubs.filter(({ id }) => id !== club.id) }),
    )[0];
    // The member has opened the club while it was being removed.
    if (club.id === getSession().mainClubId) return updateMainClub(null);
    // Comes after the deletion, so a failed removal leaves the planning filter as it was.
    await dropFromPlanning(club);
    await fetchClubList().query;
    // Read once more after the awaits above, so the device is updated with the present main club
    // and not with an earlier one.
    const { mainClubId } = getSession();
    // Not awaited: it may wait for the member to allow notifications.
    if (mainClubId) void updateDevice(mainClubId);
  }, showFailure);

  // The empty view depends on the other clubs alone, so it also shows for a member who has just
  // the main club.
  return (
    <MyClubsPage waiting={waiting} isBusy={isRemoving} style={styles.content}>
      <OtherClubsHeader localText={localText} clubCount={clubCount} />
      {otherClubs.map((club) => (
        <ClubLine
          key={club.id}
          name={club.name}
          appIcon={club.appIcon}
          onSelect={() => remove(club)}
          style={styles.row}
        >
          <PVLIcon name="trash-can" size={24} themeShadeAlt="md" />
        </ClubLine>
      ))}
      {otherClubs.length === 0 ? (
        <PVLEmptyListView icon="eye" title={localText.emptyTitle} />
      ) : null}
    </MyClubsPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 8 },
  row: { paddingVertical: 10 },
});
