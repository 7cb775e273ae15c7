/*
 * Lists the video libraries held by the context and opens the one that is pressed. A sole library
 * is opened at once in place of this screen. Both ways take their target from routeOf, so a
 * library leads to the same route however it is reached.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import type { RouteCall, ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { useContextVideoLibraries, type VideoLibrary } from '@/stores/content/VideoLibraryProvider';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { NoVideos, VideoLine } from './VideoList';

/**
 * Returns the route's name and params as a tuple that can be spread into either navigation call. A
 * library of category "live" gives LivePlanningScreen with showOnlyLive and needs no folders; the
 * others carry just the four fields the library screen is opened with.
 */
function routeOf(
  { name, title, category, uri }: VideoLibrary,
  foldersToSkip: string[],
): RouteCall<'LivePlanningScreen' | 'VideoLibraryScreen'> {
  if (category === 'live') return ['LivePlanningScreen', { showOnlyLive: true }];
  return ['VideoLibraryScreen', { library: { name, title, category, uri }, foldersToSkip }];
}

/** The choice among the libraries. With only one there is none to make. */
export function VideoLibrarySelectionScreen({
  navigation,
}: ScreenProps<'VideoLibrarySelectionScreen'>) {
  const { localText } = useTranslation('VideoLibrarySelectionScreen');
  const { videoLibrary, load, foldersToSkip } = useContextVideoLibraries();
  // The club's label takes precedence, and the localized title is used only when the label is null
  // or undefined.
  const clubTitle = useContextCustomView().customViewMap.homeScreen0VideoLibrarySelectionLabel;
  const only = videoLibrary.length === 1 ? videoLibrary[0] : undefined;

  // Replacing rather than pushing keeps this screen out of the back history, where returning to it
  // would send the user forward again.
  useEffect(() => {
    if (only) navigation.replace(...routeOf(only, foldersToSkip));
  }, [navigation, only, foldersToSkip]);

  // Stays blank while the replacement takes place, so a list of one row doesn't flash up. It comes
  // before the load check because a known library needs no further waiting.
  if (only) return <PVLScreen themeShade="s1" />;
  if (!load.value) {
    return (
      <PVLScreen themeShade="s1">
        <LoadState load={load} />
      </PVLScreen>
    );
  }
  // The key joins three fields, so libraries that share an id stay distinct when their name or uri
  // differs.
  return (
    <PVLScreen themeShade="s1">
      <PVLLabel tag="h4" headingLevel={1} style={styles.title}>
        {clubTitle ?? localText.title}
      </PVLLabel>
      <ScrollView style={styles.list}>
        {videoLibrary.map((library) => (
          <VideoLine
            key={`${library.id} ${library.name} ${library.uri}`}
            name={library.title}
            picture={library.picture}
            onPress={() => openRoute(...routeOf(library, foldersToSkip))}
          />
        ))}
        {videoLibrary.length === 0 ? <NoVideos text={localText.noLibrary} /> : null}
      </ScrollView>
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  title: { paddingHorizontal: 16, paddingBottom: 16 },
});
