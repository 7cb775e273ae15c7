import { videoLinkParser } from '@/app/media/webAddresses';
import { openRoute } from '@/app/navigation/openRoute';

/** A video of the integrated library, played by its id. */
export type VideoProvider = { name: 'funxtion'; type: 'exercise'; id: string };

/** Whether a record has a video that the app can play, and what opens its player. */
export const videoOpener = (provider?: VideoProvider | null, videoUrl?: string | null) => ({
  isPlayable: Boolean(provider || videoLinkParser(videoUrl)?.embedURL),
  play() {
    if (provider?.name === 'funxtion') openRoute('IntegratedVideoPlayerScreen', { provider });
    else if (videoUrl) openRoute('EmbedVideoPlayerScreen', { url: videoUrl });
  },
});
