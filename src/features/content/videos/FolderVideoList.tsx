/*
 * Keeps a search text and a chosen folder in local state, works out the matching videos from them
 * on each render, and hands the result to a filter header and a list. The state is lost when the
 * component unmounts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLFilterHeader } from '@/ui/pvl/filter/PVLFilterHeader';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { VideoList } from './VideoList';
import type { VideoSection } from './videoSections';
import { searchVideos } from './videoSections';

/**
 * The field names double as the header's keys, since the setter writes the value under the key it
 * receives. The sections are folder titles.
 */
type Setting = { search: string; sections: readonly string[] };

const noFilter: Setting = { search: '', sections: [] };

/** The videos of a library's folders, under a search field and one chip for each folder. */
export function FolderVideoList({ sections }: { sections: VideoSection[] }) {
  const { localText } = useTranslation('VideoLibraryFoldersList');
  const [setting, setSetting] = useState(noFilter);
  const reset = () => setSetting(noFilter);
  // With no chip chosen this is undefined, which equals no title, so the search covers all
  // folders.
  const [folder] = setting.sections;
  const videos = searchVideos(sections, setting.search, folder);
  // A single folder gets no chips, as choosing it would change nothing.
  const titles = sections.length > 1 ? [...new Set(sections.map(({ title }) => title))] : [];

  const noResult = (
    <View style={styles.noResult}>
      <PVLLabel tag="b3" odd="t2" textAlign="center">
        {`${localText.noResultFromSearch.trim()} "${setting.search}"`}
        {folder ? `\n${localText.noResultFromSearchAndCategory.trim()} ${folder}` : null}
      </PVLLabel>
      <PVLButton size="m" tag="s" title={localText.resetFilters} onPress={reset} />
    </View>
  );

  // Only the list is keyed by the setting. The header stays mounted while each typed character
  // replaces the list.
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

const styles = StyleSheet.create({ noResult: { alignItems: 'center', gap: 16, padding: 32 } });
