export {};

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    BlogHomeScreen: undefined;
    BlogListScreen: undefined;
    BlogArticleScreen: { blogArticleId: string };
    BlogFilterNavigator: undefined;
    NotificationScreen: undefined;
    NotificationsParametersScreen: undefined;
    VideoLibrarySelectionScreen: undefined;
    VideoLibraryScreen: {
      library: { name: string; category: string; uri?: string };
      category?: string;
      foldersToSkip?: number;
    };
    EmbedVideoPlayerScreen: { url: string } & { title?: string };
    IntegratedVideoPlayerScreen: { provider: { name: string; type?: string; id?: string } };
    ImageViewerScreen: { imageSource: { uri: string } };
  }
}
