/*
 * Loads the video library of the main club, turns its entries into sections and shows them in one
 * of two ways. The route's params decide which: a flat list with the filters of the shared
 * context, or folders with a search kept in local state. Until there is a value, only the state of
 * the load is shown, unless the load was refused. A library without sections gets a text instead
 * of a list.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isRefusal } from '@/app/http/QueryManager';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextVideoFilterSetting } from '@/stores/content/VideoFilterProvider';
import { getVideoLibrary } from '@/stores/content/videoLibraryApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLFilterHeader } from '@/ui/pvl/filter/PVLFilterHeader';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { NoVideos, VideoList } from './VideoList';
import {
  filterVideos,
  hasAdvancedFilters,
  searchVideos,
  toVideoSections,
  type VideoSection,
} from './videoRules';

export function VideoLibraryScreen({ route: { params } }: ScreenProps<'VideoLibraryScreen'>) {
  const { library, category } = params;
  const { localText } = useTranslation('VideoLibraryScreen');
  const { mainClubId } = useContextSession();
  // toVideoSections applies the same test, so the shape of the sections agrees with the component
  // chosen below. A library with a uri is never filtered this way, even when a category is passed.
  const isFiltered = hasAdvancedFilters(params);
  // Without a main club the loader gives null and no request is made.
  const load = useLoad(
    () => (mainClubId ? getVideoLibrary(mainClubId, library.name) : null),
    [mainClubId, library.name, library.uri, isFiltered],
    { retriesOffline: true },
  );
  // The empty array keeps this call valid before anything is loaded. In that state only a refusal
  // gets past the next check.
  const sections = toVideoSections(load.value ?? [], params);

  const { setVideoFilterSettingValue } = useContextVideoFilterSetting();
  // As an effect event this is no dependency of the effect below. A new setter from the context
  // therefore can't run the effect again and overwrite the category that the user has chosen
  // since.
  const choose = useEffectEvent((name: string) =>
    setVideoFilterSettingValue('categoryList', [name]),
  );
  // Preselects the category that the route asks for: opened with "Core", the setting's
  // categoryList becomes ["Core"]. It writes to the context, so it has to wait until after the
  // render. A folder library leaves the shared setting alone.
  useEffect(() => {
    if (isFiltered && category) choose(category);
  }, [isFiltered, category]);

  // A refusal falls through to the sections, while any other failure without a value stays here
  // with the load's state.
  if (!load.value && !isRefusal(load.error)) {
    return (
      <PVLScreen themeShade="s1">
        <LoadState load={load} />
      </PVLScreen>
    );
  }
  // An opened uri that matches no entry ends here, as does a flat library without videos. Folders
  // that are merely empty still count as sections and go on to the list.
  if (sections.length === 0) {
    return (
      <PVLScreen themeShade="s1">
        <NoVideos text={localText.noVideo} />
        {load.error ? <LoadState load={load} as="card" hidesIcon /> : null}
      </PVLScreen>
    );
  }
  return (
    <PVLScreen themeShade="s1">
      <PVLLabel empty tag="h4" headingLevel={1} style={styles.title}>
        {library.title}
      </PVLLabel>
      {isFiltered ? (
        <FilteredVideoList sections={sections} />
      ) : (
        <FolderVideoList sections={sections} />
      )}
    </PVLScreen>
  );
}

/** A flat list of videos under the five filters that all such lists share. */
function FilteredVideoList({ sections }: { sections: VideoSection[] }) {
  const { localText } = useTranslation('VideoFilterHeader');
  const { dataLists, filterVideoSetting, setVideoFilterSettingValue, resetVideoFilterSetting } =
    useContextVideoFilterSetting();
  // A flat library has a single section at most, so flatMap merely unwraps its videos.
  const videos = filterVideos(
    sections.flatMap((section) => section.videos),
    filterVideoSetting,
    dataLists,
  );
  // Changing a filter changes the key and thereby replaces the list, so the scroll position of the
  // former result is not kept.
  return (
    <>
      <PVLFilterHeader
        contentCount={videos.length}
        dataList={dataLists}
        itemLocalText={localText}
        filterSetting={filterVideoSetting}
        setFilterSettingValue={setVideoFilterSettingValue}
        resetFilterSetting={resetVideoFilterSetting}
      />
      <VideoList key={JSON.stringify(filterVideoSetting)} videos={videos} />
    </>
  );
}

type Setting = { search: string; sections: readonly string[] };

/**
 * One shared object serves as the initial state and as the reset value, so resetting an untouched
 * setting leaves the state as it is.
 */
const noFilter: Setting = { search: '', sections: [] };

/** The videos of a library's folders, under a search field and one chip for each folder. */
function FolderVideoList({ sections }: { sections: VideoSection[] }) {
  const { localText } = useTranslation('VideoLibraryFoldersList');
  const [setting, setSetting] = useState(noFilter);
  const reset = () => setSetting(noFilter);
  // The limit of one chip lets the first entry stand for the whole choice.
  const [folder] = setting.sections;
  const videos = searchVideos(sections, setting.search, folder);
  // Titles serve as both id and label of the chips, so equal ones are merged. Blank titles are
  // dropped where the chips are built.
  const titles = sections.length > 1 ? [...new Set(sections.map(({ title }) => title))] : [];

  // Names the folder on a second line only if one is chosen. The button clears the search and the
  // folder together.
  const noResult = (
    <View style={styles.noResult}>
      <PVLLabel tag="b3" odd="t2" textAlign="center">
        {`${localText.noResultFromSearch.trim()} "${setting.search}"`}
        {folder ? `\n${localText.noResultFromSearchAndCategory.trim()} ${folder}` : null}
      </PVLLabel>
      <PVLButton size="m" tag="s" title={localText.resetFilters} onPress={reset} />
    </View>
  );

  // The no-result text is passed on only for a search that is more than blanks, because it quotes
  // the search text. An empty folder without a search shows no such text.
  return (
    <>
      <PVLFilterHeader
        contentCount={videos.length}
        dataList={{
          search: 'SearchTextField',
          sections: titles.filter(Boolean).map((id) => ({ id, name: id })),
        }}
        itemBehaviors={{ sections: { renderInline: true, limit: 1 } }}
        itemLocalText={{}}
        filterSetting={setting}
        setFilterSettingValue={(key, value) => setSetting((last) => ({ ...last, [key]: value }))}
        resetFilterSetting={reset}
      />
      <VideoList
        key={JSON.stringify(setting)}
        videos={videos}
        empty={setting.search.trim() ? noResult : undefined}
      />
    </>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16 },
  noResult: { alignItems: 'center', gap: 16, padding: 32 },
});
