/*
 * Joins the videos of the given sections into one list, filters them by the setting held in the
 * shared context, and shows what is left under a filter header. The header writes each change back
 * to that context, which renders this component again with a fresh result.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextVideoFilterSetting } from '@/stores/video/VideoFilterProvider';
import { PVLFilterHeader } from '@/ui/pvl/filter/PVLFilterHeader';
import { filterVideos } from './filterVideos';
import { VideoList } from './VideoList';
import type { VideoSection } from './videoSections';

/** A flat list of videos under the five filters that all such lists share. */
export function FilteredVideoList({ sections }: { sections: VideoSection[] }) {
  const { localText } = useTranslation('VideoFilterHeader');
  const { dataLists, filterVideoSetting, setVideoFilterSettingValue, resetVideoFilterSetting } =
    useContextVideoFilterSetting();
  const videos = filterVideos(
    sections.flatMap((section) => section.videos),
    filterVideoSetting,
    dataLists,
  );
  // The serialised setting is the list's key, so a changed filter mounts a new list that starts at
  // its top.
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
