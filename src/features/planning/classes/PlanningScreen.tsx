/*
 * Puts together the planning screen: the day header, the filters, the external booking links and
 * the list of classes. The screen owns just two values, the selected day and the number of classes
 * shown. The day flows down from the header to SeanceList, and the count comes back up from the
 * list to the filter header. The filter selection itself lives in the planning settings context,
 * which the filter header and the links both read.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { asList } from '@/app/http/checkedQueries';
import { HttpStatusCode, isServerError } from '@/app/http/QueryManager';
import { useAction } from '@/app/loading/useAction';
import { openRoute } from '@/app/navigation/openRoute';
import type { ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Translations } from '@/localization/loadTranslations';
import { updateDevice } from '@/stores/account/deviceApi';
import { useAthlete, useStoreAthlete } from '@/stores/account/StoreAthleteProvider';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { type Club, postPureClientBundle } from '@/stores/club/clubApi';
import { useClubs } from '@/stores/club/StoreClubProvider';
import { fillUrlTemplate } from '@/stores/club/urlTemplate';
import { useContextPlanningFilterSetting } from '@/stores/seance/PlanningFilterSettingProvider';
import { limitClubSelection } from '@/stores/seance/planningSettings';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import type { FilterBehavior } from '@/ui/pvl/filter/FilterBehavior';
import { PVLFilterHeader } from '@/ui/pvl/filter/PVLFilterHeader';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { showToast } from '@/ui/shared/toast/toast';
import { PlanningHeader, startOfDay } from '../PlanningHeader';
import { SeanceList } from './SeanceList';

export function PlanningScreen({ route }: ScreenProps<'PlanningScreen'>) {
  // The route's date is read once, when the screen mounts; later days come from the header.
  // startOfDay also receives undefined when the route has no date.
  const [selectedDate, setSelectedDate] = useState(() =>
    startOfDay(route.params?.initialSelectedDate),
  );
  // Starts at 0 and is set by SeanceList after it renders, because the count depends on filtering
  // that happens there.
  const [contentCount, setContentCount] = useState(0);
  return (
    <PVLScreen themeShade="s1">
      <PlanningHeader selectedDate={selectedDate} setSelectedDate={setSelectedDate} />
      <PlanningFilterHeader contentCount={contentCount} />
      <PlanningExternalLink />
      <SeanceList selectedDate={selectedDate} setContentCount={setContentCount} />
    </PVLScreen>
  );
}

/**
 * The keys are checked against the translations' type, so a renamed text fails to compile instead
 * of showing up blank.
 */
const refusalKeys: Record<number, keyof Translations['BundleAddClientButton'] | undefined> = {
  [HttpStatusCode.unprocessableEntity]: 'msgErrorUnprocessableEntity',
  [HttpStatusCode.accessForbidden]: 'msgErrorAccessForbidden',
  [HttpStatusCode.notAcceptable]: 'msgErrorNotAcceptable',
};

/**
 * The status 0 stands in for a missing one and matches no entry. It therefore ends at
 * msgErrorUnknown, as do unlisted statuses and errors that did not come from the server.
 */
const getRefusalKey = (error: unknown) =>
  (isServerError(error) && refusalKeys[error.statusCode ?? 0]) || 'msgErrorUnknown';

/** Joins every club of the member's network, from the sheet that lists their clubs. */
function BundleAddClientButton() {
  const { localText } = useTranslation('BundleAddClientButton');
  const { mainClubId } = useContextSession();
  const { planning0DisplayAddAllClientRelatedCompaniesButton: isOffered } =
    useContextCustomView().customViewMap;
  const { reloadStoreAthlete } = useStoreAthlete();
  const { fetchClubList } = useContextPlanningFilterSetting();

  // isBusy feeds the button's loading state for the whole sequence, the reloads included, not just
  // for the request.
  const [joinAll, isBusy] = useAction(
    async () => {
      // The call returns a tuple whose first element is the promise to await.
      const added = await postPureClientBundle()[0];
      if (added.length === 0) return void showToast(localText.nothingDone);
      // These two do not depend on each other and run together. The device is updated only if
      // there is a main club, and the club list is fetched after both have succeeded.
      await Promise.all([reloadStoreAthlete()[0], mainClubId && updateDevice(mainClubId)]);
      await fetchClubList().query;
    },
    (error) => showToast(localText[getRefusalKey(error)]),
  );

  // The hooks above run even where the button is not offered, since React needs the same hooks on
  // each render.
  if (!isOffered) return null;
  return (
    <PVLViewSurface themeShade="s1" style={styles.surface}>
      <PVLButton tag="p" title={localText.title} loading={isBusy} onPress={() => joinAll()} />
    </PVLViewSurface>
  );
}

/**
 * The count is passed straight through to the header; the rest comes from context.
 */
function PlanningFilterHeader({ contentCount }: { contentCount: number }) {
  const { localText } = useTranslation('PlanningFilterHeader');
  const { mainClubId } = useContextSession();
  const filters = useContextPlanningFilterSetting();

  // Only the club filter gets an entry in itemBehaviors. Main club 'a' alone is inactive and is
  // also the default; adding 'b' or clearing the list makes the filter active. The join button
  // travels along as the header of the club choice.
  const club: FilterBehavior = {
    // The main club alone is no filter.
    isActive: (ids) => Array.isArray(ids) && !(ids.length === 1 && ids[0] === mainClubId),
    defaultValue: mainClubId ? [mainClubId] : [],
    limit: limitClubSelection,
    headerElement: <BundleAddClientButton />,
  };
  return (
    <PVLFilterHeader
      contentCount={contentCount}
      dataList={filters.dataLists}
      itemBehaviors={{ club }}
      itemLocalText={localText}
      filterSetting={filters.filterSetting}
      setFilterSettingValue={filters.setPlanningFilterSettingValue}
      resetFilterSetting={filters.resetPlanningFilterSetting}
    />
  );
}

/** The pages on which the chosen clubs take other bookings, where the main club shows them. */
function PlanningExternalLink() {
  const { planning0PlanningExternalLinkDisplay } = useContextCustomView().customViewMap;
  // Splitting off the list keeps its hooks from running in a club that has the setting turned off.
  return planning0PlanningExternalLinkDisplay ? <PlanningExternalLinkList /> : null;
}

function PlanningExternalLinkList() {
  const { localText } = useTranslation('PlanningExternalLinkList');
  const { displayButtons } = useContextModal();
  // Without a club selection this is an empty list, so no club passes the filter below and nothing
  // is drawn.
  const chosen = useContextPlanningFilterSetting().filterSetting.club ?? [];
  const athlete = useAthlete();
  const directory = useClubs().value ?? [];
  // A club must be both chosen and have at least one link, so each button leads to a choice that
  // is not empty.
  const clubs = directory.filter(
    (club) => chosen.includes(club.id) && asList(club.externalLinks).length > 0,
  );

  const [chooseLink] = useAction(async (club: Club) => {
    const links = asList(club.externalLinks);
    // The position is the id because titles may be missing or repeated. An untitled link borrows
    // the general booking text, so its button is never blank.
    const buttons = links.map(({ title }, place) => ({
      id: String(place),
      title: title || localText.booking,
    }));
    // The answer is the id from above: '0' becomes 0 and picks the first link.
    const { link } = links[Number(await displayButtons({ title: localText.booking, buttons }))];
    // The link is a template, filled with the pressed club and the athlete just before it opens;
    // an empty link is skipped.
    if (link) openRoute('webviewScreen', { url: fillUrlTemplate(link, { club, athlete }) });
  });

  // No bar is drawn without buttons. When several clubs are chosen each title carries the club's
  // name, as in "Booking (North)".
  if (clubs.length === 0) return null;
  return (
    <PVLViewSurface themeShade="s2" style={styles.bar}>
      {clubs.map((club) => (
        <PVLButton
          key={club.id}
          size="s"
          iconR="open-in-new"
          title={chosen.length > 1 ? `${localText.booking} (${club.name})` : localText.booking}
          onPress={() => chooseLink(club)}
          style={styles.button}
        />
      ))}
    </PVLViewSurface>
  );
}

/**
 * The buttons grow to fill a line and wrap onto the next when several clubs do not fit side by
 * side.
 */
const styles = StyleSheet.create({
  surface: { paddingVertical: 4 },
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    borderRadius: 0,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  button: { flexGrow: 1, flexShrink: 1 },
});
