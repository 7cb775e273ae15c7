/*
 * Offers a button that sends the bundle request for the member and then refreshes what the new
 * clubs change. The request comes first, then the athlete and the device together, and the club
 * list last. A refusal ends in a toast whose text depends on the HTTP status.
 */
import { StyleSheet } from 'react-native';
import { HttpStatusCode, isServerError } from '@/app/http/QueryManager';
import { useAction } from '@/app/loading/useAction';
import { useContextSession } from '@/app/session/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Translations } from '@/localization/loadTranslations';
import { useStoreAthlete } from '@/stores/athlete/StoreAthleteProvider';
import { postPureClientBundle } from '@/stores/club/clientApi';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { useContextPlanningFilterSetting } from '@/stores/seance/PlanningFilterSettingProvider';
import { updateDevice } from '@/stores/session/deviceApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { showToast } from '@/ui/shared/toast/toast';

const refusalKeys: Record<number, keyof Translations['BundleAddClientButton'] | undefined> = {
  [HttpStatusCode.unprocessableEntity]: 'msgErrorUnprocessableEntity',
  [HttpStatusCode.accessForbidden]: 'msgErrorAccessForbidden',
  [HttpStatusCode.notAcceptable]: 'msgErrorNotAcceptable',
};

/**
 * An error that is no server error, has no status (looked up as 0) or has an unlisted one falls
 * through to msgErrorUnknown. A server error with the notAcceptable status gives
 * msgErrorNotAcceptable.
 */
const getRefusalKey = (error: unknown) =>
  (isServerError(error) && refusalKeys[error.statusCode ?? 0]) || 'msgErrorUnknown';

/** Joins every club of the member's network, from the sheet that lists their clubs. */
export function BundleAddClientButton() {
  const { localText } = useTranslation('BundleAddClientButton');
  const { mainClubId } = useContextSession();
  const { planning0DisplayAddAllClientRelatedCompaniesButton: isOffered } =
    useContextCustomView().customViewMap;
  const { reloadStoreAthlete } = useStoreAthlete();
  const { fetchClubList } = useContextPlanningFilterSetting();

  const [joinAll, isBusy] = useAction(
    async () => {
      // An empty answer means no club was added, so the reloads below are skipped.
      const added = await postPureClientBundle()[0];
      if (added.length === 0) return void showToast(localText.nothingDone);
      // Without a main club the second entry is just a falsy value, which Promise.all passes
      // through. If either call rejects, the club list is not fetched.
      await Promise.all([reloadStoreAthlete()[0], mainClubId && updateDevice(mainClubId)]);
      await fetchClubList().query;
    },
    (error) => showToast(localText[getRefusalKey(error)]),
  );

  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!isOffered) return null;
  return (
    <PVLViewSurface themeShade="s1" style={styles.surface}>
      <PVLButton tag="p" title={localText.title} loading={isBusy} onPress={() => joinAll()} />
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({ surface: { paddingVertical: 4 } });
