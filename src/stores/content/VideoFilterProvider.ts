/*
 * Offers filters for videos, with choices drawn from the main club's `clubVOD` library. The
 * library's entries are flattened to videos, turned into lists of choices with translated names,
 * and handed to the shared filter hook.
 */
import { useState } from 'react';
import { createProvider } from '@/app/contexts';
import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useFilters } from '@/stores/useFilters';
import { getVideoFilterChoices, type VideoFilterSetting } from './videoFilterChoices';
import { getVideoLibrary, videosOf } from './videoLibraryApi';

const noFilter: VideoFilterSetting = {};

function useVideoFilter() {
  const { mainClubId } = useContextSession();
  const { localText } = useTranslation('VideoFilterProvider');
  // Until the library has loaded, or without a main club, the list is empty, and so are the
  // choices derived from it.
  const { value = [] } = useLoad(
    () => (mainClubId ? getVideoLibrary(mainClubId, 'clubVOD') : null),
    [mainClubId],
    { retriesOffline: true },
  );
  const { dataLists, filterSetting, setFilterValue, resetFilter } = useFilters(
    'VideoFilterSettingProvider',
    getVideoFilterChoices(videosOf(value), localText),
    noFilter,
    useState(noFilter),
  );
  // Renames the general filter functions, so that a component can use several filter contexts side
  // by side.
  return {
    dataLists,
    filterVideoSetting: filterSetting,
    setVideoFilterSettingValue: setFilterValue,
    resetVideoFilterSetting: resetFilter,
  };
}

/** The filters of every flat list of videos. Their choices come from the club's own videos. */
export const [VideoFilterProvider, useContextVideoFilterSetting] = createProvider(useVideoFilter);
