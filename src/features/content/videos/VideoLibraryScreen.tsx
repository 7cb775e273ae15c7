import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextVideoFilterSetting } from '@/stores/video/VideoFilterProvider';
import { getVideoLibrary } from '@/stores/video/videoLibraryApi';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { MediumProgress } from '@/ui/pvl/progress/MediumProgress';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { FilteredVideoList } from './FilteredVideoList';
import { FolderVideoList } from './FolderVideoList';
import { NoVideos } from './NoVideos';
import { hasAdvancedFilters, toVideoSections } from './videoSections';

export function VideoLibraryScreen({ route: { params } }: ScreenProps<'VideoLibraryScreen'>) {
  const { library, category } = params;
  const { localText } = useTranslation('VideoLibraryScreen');
  const { mainClubId } = useContextSession();
  const isFiltered = hasAdvancedFilters(params);
  const {
    value = [],
    error,
    isLoading,
    reload,
  } = useLoad(
    () => (mainClubId ? getVideoLibrary(mainClubId, library.name) : null),
    [mainClubId, library.name, library.uri, isFiltered],
  );
  const sections = toVideoSections(value, params);

  const { setVideoFilterSettingValue } = useContextVideoFilterSetting();
  const choose = useEffectEvent((name: string) =>
    setVideoFilterSettingValue('categoryList', [name]),
  );
  useEffect(() => {
    if (isFiltered && category) choose(category);
  }, [isFiltered, category]);

  if (isLoading || sections.length === 0) {
    return (
      <PVLScreen themeShade="s1">
        {isLoading ? <MediumProgress /> : <NoVideos text={localText.noVideo} />}
        {error ? <PVLLoadFailure hidesIcon onRetry={reload} /> : null}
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

const styles = StyleSheet.create({ title: { paddingHorizontal: 16 } });
