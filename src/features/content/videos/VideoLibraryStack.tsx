/*
 * Adds the library screen and the selection screen to the navigator it is given, as one group with
 * common options. The title comes from the club's custom view, so both screens carry the same one.
 */
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import type { ScreenGroupProps } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { VideoLibraryScreen } from './VideoLibraryScreen';
import { VideoLibrarySelectionScreen } from './VideoLibrarySelectionScreen';

/** The screens of the video libraries, for the home's stack. */
export function VideoLibraryStack({ stack: Stack }: ScreenGroupProps) {
  const title = useContextCustomView().customViewMap.homeScreen0VideoLibrarySectionLabel ?? '';
  // useStackOptions is a hook, and it may stand inside the JSX because it runs on each render
  // without a condition.
  return (
    <Stack.Group {...useStackOptions({ title }, { hasPalette: false })}>
      <Stack.Screen name="VideoLibraryScreen" getComponent={() => VideoLibraryScreen} />
      <Stack.Screen
        name="VideoLibrarySelectionScreen"
        getComponent={() => VideoLibrarySelectionScreen}
      />
    </Stack.Group>
  );
}
