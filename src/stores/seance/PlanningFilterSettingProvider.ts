/*
 * Joins the stored planning filters of the main club with the choices offered for them. The
 * settings hold the filters and notify the hook; the clubs chosen there decide whose classes,
 * rooms and coaches are loaded, and these names become the lists that go along with a new value
 * when it is set. Changes are dropped until `open` has given the club an entry.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { createProvider } from '@/app/contexts';
import { allOf } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session';
import { byName } from '@/localization/textFunctions';
import { useStoreAthlete } from '@/stores/account/StoreAthleteProvider';
import { getClasses, getCoach, getRooms, type NamedItem } from '@/stores/club/clubApi';
import { useMemberClubs, useStoreClub } from '@/stores/club/StoreClubProvider';
import { withFilterValue } from '@/stores/useFilters';
import type { FilterDataLists, FilterValue } from '@/ui/pvl/filter/FilterBehavior';
import { createPlanningSettings, type PlanningFilterSetting } from './planningSettings';

type PlanningFilterKey = keyof PlanningFilterSetting;

/**
 * One shared object, so that `filterSetting` keeps its identity from render to render while
 * nothing has been read.
 */
const unread: PlanningFilterSetting = {};
const noNames = { class: [], room: [], coach: [] };

const toChoices = (items: NamedItem[]) =>
  items.filter(({ name }) => name).map(({ id, name }) => ({ id, name }));

async function loadNames(clubId: string) {
  // One failure rejects the whole, so the three lists arrive together or not at all.
  const [coaches, classes, rooms] = await Promise.all([
    getCoach({ clubId }),
    getClasses({ clubId }),
    getRooms({ clubId }),
  ]);
  return {
    class: toChoices(classes).sort(byName),
    room: toChoices(rooms),
    coach: toChoices(coaches).sort(byName),
  };
}

/** The filters of the planning. Each main club keeps its own, also across restarts. */
export const [PlanningFilterSettingProvider, useContextPlanningFilterSetting] = createProvider(
  function usePlanningFilterSetting() {
    const { athleteId, mainClubId } = useContextSession();
    const { getStoreAthlete } = useStoreAthlete();
    const { getStoreClubAll } = useStoreClub();
    const [settings] = useState(() => createPlanningSettings(athleteId));
    const clubId = mainClubId ?? '';
    // `get` hands out the stored entry itself, so the snapshot stays identical until something is
    // set. A new object on each call would make React render again and again.
    const filterSetting =
      useSyncExternalStore(settings.subscribe, () => settings.get(clubId)) ?? unread;

    useEffect(() => {
      if (clubId) void settings.open(clubId);
    }, [settings, clubId]);

    // Joined to a text because dependencies are compared by identity: a new array with the same
    // clubs must not load the names again. An empty list gives an empty text, which loads nothing.
    const chosenClubs = filterSetting.club?.join();
    const { value: loaded, reload: reloadNames } = useLoad(
      () => (chosenClubs ? loadNames(chosenClubs).then((names) => ({ clubId, names })) : null),
      [clubId, chosenClubs],
      { keepsValue: true, retriesOffline: true, isLater: true },
    );
    // Names loaded under another main club are not offered. When only the chosen clubs change,
    // this check still passes and the names that `useLoad` holds stay in use.
    const names = chosenClubs && loaded?.clubId === clubId ? loaded.names : noNames;

    const dataLists: FilterDataLists<PlanningFilterKey> = {
      favoriteClass: 'boolean',
      class: names.class,
      room: names.room,
      club: toChoices(useMemberClubs()).sort(byName),
      coach: names.coach,
      bookingEnable: 'boolean',
      pastClass: 'boolean',
    };

    async function setPlanningFilterSettingValue(
      key: PlanningFilterKey,
      value: FilterValue | null | undefined,
    ): Promise<void> {
      if (!Object.hasOwn(dataLists, key)) {
        return console.warn('[PlanningFilterSettingProvider] invalide dataType : ', key);
      }
      // Null until the club has been opened. Writing then would replace filters that have not been
      // read yet.
      const last = settings.get(clubId);
      if (!last) return;
      if (key !== 'club') {
        return settings.set(clubId, withFilterValue(last, key, value, dataLists[key]));
      }
      // The choices of the other filters depend on the clubs. A sheet that was only looked at
      // reports the same clubs, which must not cost the member those filters.
      const club = Array.isArray(value) ? value : [];
      // Storing the club alone is what clears the other filters. The order counts as well: "a,b"
      // and "b,a" are different choices.
      if (club.join() !== last.club?.join()) return settings.set(clubId, { club });
    }

    /** For use after the member has joined or left a club. `query` never rejects. */
    function fetchClubList(): { query: Promise<void>; abort(): void } {
      // The names are loaded again only after both stores have answered, and not when that fails.
      const [stores, reader] = allOf(getStoreAthlete(), getStoreClubAll());
      return { query: stores.then(reloadNames, () => {}), abort: reader.cancel };
    }

    return {
      dataLists,
      filterSetting,
      setPlanningFilterSettingValue,
      // The same default that `open` gives to a club without stored filters.
      resetPlanningFilterSetting: () => settings.set(clubId, { club: [clubId] }),
      fetchClubList,
    };
  },
);
