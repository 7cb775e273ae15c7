/*
 * Adds the content screens and their parameters to the app's OpenRoutes interface through
 * declaration merging. These are types only, so nothing here runs.
 */
import type { VideoLibrary } from '@/stores/content/VideoLibraryProvider';

/** Where the native player's video comes from: "funxtion", "vimeo" or "live". */
export type VideoSource = {
  name?: string | null;
  type?: string | null;
  id?: string | number | null;
  /**
   * The integrated player takes this address only when the name is "vimeo"; for an exercise it
   * asks for the address by id.
   */
  videoUrl?: string;
  videoName?: string | null;
};

export type OpenedLibrary = Pick<VideoLibrary, 'name' | 'category' | 'uri'> & { title?: string };

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    BlogHomeScreen: undefined;
    BlogListScreen: undefined;
    BlogArticleScreen: { blogArticleId: string };
    BlogFilterNavigator: undefined;
    NotificationScreen: undefined;
    NotificationsParametersScreen: undefined;
    VideoLibrarySelectionScreen: undefined;
    VideoLibraryScreen: { library: OpenedLibrary; category?: string; foldersToSkip?: string[] };
    EmbedVideoPlayerScreen: { url: string; title?: string };
    IntegratedVideoPlayerScreen: { provider: VideoSource };
    ImageViewerScreen: { imageSource: { uri: string } };
  }
}
