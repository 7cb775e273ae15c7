/*
 * Lets a member narrow a list of clubs by text or by nearness and press one. `ClubPicker` holds
 * the filter setting and derives the selection from it and the source's clubs on each render;
 * until those clubs exist, the load state stands in for the list. Turning on nearness makes the
 * hook ask for the position and hand measured clubs to `setClubs`, so distances live with the
 * source's owner and come back down as new `clubs`. The selection's `state` then decides header,
 * loader and footer.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getBundleConfigValue } from '@/app/config/config';
import { useAction } from '@/app/loading/useAction';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Translations } from '@/localization/loadTranslations';
import { DevicePosition } from '@/platform/position';
import type { FilterDataLists } from '@/ui/pvl/filter/FilterBehavior';
import { PVLFilterHeader } from '@/ui/pvl/filter/PVLFilterHeader';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { LoadState, type LoadStateProps } from '@/ui/pvl/progress/LoadState';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLProgress';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { showToast } from '@/ui/shared/toast/toast';
import { ClubList } from './ClubList';
import {
  type ClubEntry,
  type ClubFilterSetting,
  type ClubSelection,
  measureClubs,
  selectClubs,
} from './clubEntries';

/** Where a picker's clubs come from. */
type ClubSource = {
  /** Absent until they have been loaded. */
  clubs?: ClubEntry[];
  /** Takes the same clubs back with their distances. */
  setClubs: (clubs: ClubEntry[]) => void;
  /** The member's own clubs, for a picker that offers them before any search. */
  athleteClubs?: ClubEntry[];
  /**
   * Rendered in the list's place, and only while `clubs` is absent.
   */
  load: LoadStateProps['load'];
};

/**
 * The rest of the list's props, the selection, the setting and the reset, are made by the picker
 * itself.
 */
type ClubPickerProps = Pick<ClubSelectionListProps, 'localText' | 'onClubPress' | 'isJoining'> & {
  source: ClubSource;
};

/** Clubs to choose from, by name or by distance. */
export function ClubPicker({ source, ...list }: ClubPickerProps) {
  const { clubs, setClubs, athleteClubs, load } = source;
  const [filterSetting, setFilterSetting] = useState<ClubFilterSetting>({});
  useClubGeolocalisationDecorator(filterSetting.geolocation, clubs, setClubs);
  // An empty array is truthy, so a directory without clubs still reaches the list; only an absent
  // one shows the load state.
  const selection = clubs && selectClubs(clubs, athleteClubs, filterSetting);
  return (
    <>
      <ClubSelectionFilter
        contentCount={selection?.clubs.length}
        filterSetting={filterSetting}
        setFilterSetting={setFilterSetting}
      />
      {selection ? (
        <ClubSelectionList
          {...list}
          {...selection}
          filterSetting={filterSetting}
          resetFilter={() => setFilterSetting({})}
        />
      ) : (
        <LoadState load={load} />
      )}
    </>
  );
}

/** Gives a list of clubs their distances once the member asks for those nearby. */
function useClubGeolocalisationDecorator(
  geolocation: boolean | undefined,
  clubs: ClubEntry[] | undefined,
  setClubs: (clubs: ClubEntry[]) => void,
): void {
  const { localText } = useTranslation('useClubGeolocalisationDecorator');
  const isShown = useRef(false);

  // The flag is set in the effect and not only cleared there, because Strict Mode runs setup,
  // cleanup and setup again on one mount, and the flag must end up true.
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  // Asking can outlast the picker, so a refusal that arrives after it has gone shows no toast.
  const [measure] = useAction(
    async (list: ClubEntry[]) => {
      const { coords } = await DevicePosition.askCurrentPosition();
      setClubs(measureClubs(list, coords));
    },
    () => {
      if (isShown.current) void showToast(localText.permissionDenied);
    },
  );
  // Stops the cycle that `setClubs` would start: measured clubs arrive as a new array and run the
  // effect again, but infinity counts as a distance, so even clubs without a place cause no
  // further question. As an effect event it uses the latest `measure` without being a dependency.
  const measureNew = useEffectEvent((list: ClubEntry[]) => {
    if (list.some(({ geoDistance }) => geoDistance === undefined)) measure(list);
  });

  // Runs on either change, so it does not matter whether the switch or the clubs come first. After
  // a refusal neither has changed, so nothing is asked again until the switch goes off and on or
  // new clubs arrive.
  useEffect(() => {
    if (!geolocation || !clubs) return;
    if (!getBundleConfigValue('clubSelectionHideGeolocation', false)) measureNew(clubs);
  }, [geolocation, clubs]);
}

type ClubSelectionFilterProps = {
  contentCount?: number;
  filterSetting: ClubFilterSetting;
  setFilterSetting: (setting: ClubFilterSetting) => void;
};

/**
 * Spreading `false` adds no key, so hiding geolocation leaves the text search alone.
 */
const listFilters = (): FilterDataLists<keyof ClubFilterSetting> => ({
  clubTextField: 'SearchTextField',
  ...(!getBundleConfigValue('clubSelectionHideGeolocation', false) && { geolocation: 'boolean' }),
});

function ClubSelectionFilter({
  contentCount = 0,
  filterSetting,
  setFilterSetting,
}: ClubSelectionFilterProps) {
  const { localText } = useTranslation('ClubSelectionFilter');
  // Passed uncalled, so the configuration is read on the first render and the object stays the
  // same afterwards.
  const [dataList] = useState(listFilters);
  return (
    <PVLFilterHeader
      contentCount={contentCount}
      dataList={dataList}
      itemBehaviors={{ geolocation: { icon: 'map-marker' } }}
      itemLocalText={localText}
      filterSetting={filterSetting}
      setFilterSettingValue={(key, value) => setFilterSetting({ ...filterSetting, [key]: value })}
      resetFilterSetting={() => setFilterSetting({})}
    />
  );
}

type ListTexts = Translations['ClubSelectionList'];
type HeaderText = 'headerAllClubs' | 'headerAthleteClubs';

type ClubSelectionListProps = ClubSelection & {
  /** A list without headers has no texts for them. */
  localText: Omit<ListTexts, HeaderText> & Partial<Pick<ListTexts, HeaderText>>;
  filterSetting: ClubFilterSetting;
  onClubPress: (club: ClubEntry) => void;
  resetFilter: () => void;
  /** Covers the list. */
  isJoining?: boolean;
};

function ClubSelectionList({
  state,
  clubs,
  localText,
  filterSetting,
  onClubPress,
  resetFilter,
  isJoining = false,
}: ClubSelectionListProps) {
  const { geolocation = false } = filterSetting;
  const isEmpty = clubs.length === 0;
  // Stays undefined when the caller's texts have no headers.
  const header = state === 'athlete' ? localText.headerAthleteClubs : localText.headerAllClubs;
  return (
    <PVLLoaderWrapper isLoading={isJoining || state === 'filtering'} style={styles.wrapper}>
      <ClubList
        clubs={clubs}
        header={isEmpty ? undefined : header}
        showDistance={geolocation}
        onClubPress={onClubPress}
        request={filterSetting}
        ListFooterComponent={
          <ClubSelectionListFooter
            localText={localText}
            geolocation={geolocation}
            isEmpty={isEmpty && state === 'searching'}
            resetFilter={resetFilter}
          />
        }
      />
    </PVLLoaderWrapper>
  );
}

type ClubSelectionListFooterProps = {
  localText: Pick<
    Translations['ClubSelectionList'],
    'emptyList' | 'emptyListAroundMode' | 'emptyListSubtitle' | 'footerSearch'
  >;
  geolocation: boolean;
  /** A search has found nothing. */
  isEmpty: boolean;
  resetFilter?: () => void;
};

/** Says under the clubs how to find others. */
function ClubSelectionListFooter({
  localText,
  geolocation,
  isEmpty,
  resetFilter,
}: ClubSelectionListFooterProps) {
  if (isEmpty) {
    return (
      <PVLEmptyListView
        icon={geolocation ? 'map-marker-off' : undefined}
        title={geolocation ? localText.emptyListAroundMode : localText.emptyList}
        subTitle={localText.emptyListSubtitle}
        resetFilter={resetFilter}
      />
    );
  }
  // Also ends an empty list as long as no search has emptied it.
  return (
    <View style={styles.prompt}>
      <PVLIcon name="magnify" size={42} odd="t2" />
      <PVLLabel tag="h5" odd="t2" textAlign="center">
        {localText.footerSearch}
      </PVLLabel>
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { flex: 1 },
  prompt: {
    alignItems: 'center',
    gap: 16,
    paddingTop: 72,
    paddingBottom: 32,
    paddingHorizontal: 24,
  },
});
