import { useAction } from '@/app/loading/useAction';
import { initStorageManager } from '@/app/storage/StorageManager';
import { showFailure } from '@/features/shared/showFailure';
import { compareOrder } from '@/localization/textFunctions';
import { useStoreAthlete } from '@/stores/athlete/StoreAthleteProvider';
import { useAthlete } from '@/stores/athlete/useAthlete';
import { patchPureClient } from '@/stores/club/clientApi';
import { useMemberClubs } from '@/stores/club/useMemberClubs';
import { useStateUntilChange } from '@/stores/filter/useStateUntilChange';

const { getInstallationId } = initStorageManager();

/** For each of the member's clubs, whether it may send push messages to this device. */
export function usePushSwitches() {
  const athlete = useAthlete();
  const clubs = useMemberClubs();
  const { reloadStoreAthlete } = useStoreAthlete();
  // What the member has switched, until the account's next load says it too.
  const [switched, setSwitched] = useStateUntilChange<Record<string, boolean>>({}, [athlete]);
  const show = (clubId: string, isOn: boolean) =>
    setSwitched((last) => ({ ...last, [clubId]: isOn }));

  const [change, isChanging] = useAction(async (clubId: string, isOn: boolean) => {
    show(clubId, isOn);
    try {
      const installationId = await getInstallationId();
      await patchPureClient(clubId, { installationId, notificationDisabled: !isOn })[0];
    } catch (error) {
      show(clubId, !isOn);
      return Promise.reject(error);
    }
    // The club has accepted the change, whatever becomes of this load.
    await reloadStoreAthlete()[0].catch(() => {});
  }, showFailure);

  const isSilenced = (clubId: string) =>
    athlete?.clubs.find(({ id }) => id === clubId)?.notificationDisabled;
  const rows = clubs
    .map((club) => ({ club, isOn: switched[club.id] ?? !isSilenced(club.id) }))
    .sort((one, other) => compareOrder(one.club.name, other.club.name));
  return { rows, change, isChanging };
}
