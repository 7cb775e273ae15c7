export type WebPageNavigation = {
  /** A browser hides the address of a page of another origin. */
  url?: string;
  isLoading: boolean;
  stopLoading(): void;
};

export type WebPageProps = {
  url: string;
  /** For a video host's player: black, no scrolling, starts by itself, may go full screen. */
  isVideo?: boolean;
  /** Called when a page starts to load and when it has loaded, the first one too. */
  onNavigate?(navigation: WebPageNavigation): void;
  /** Takes over the links to documents on Android. A browser downloads them by itself. */
  onDownload?(url: string): void;
};

/** The address comes from outside: it must not run a script or show a file of the device. */
export const safePageAddress = (url: string): string =>
  /^https?:\/\//i.test(url) ? url : 'about:blank';
