/*
 * Turns a video link into an embeddable address and plays that in a web page inside the player
 * frame.
 */
import { useState } from 'react';
import { videoLinkParser } from '@/app/media/webAddresses';
import type { ScreenProps } from '@/app/navigation/routes';
import { WebPage } from '@/platform/WebPage';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { PlayerFrame } from './PlayerFrame';

/** Plays a YouTube or Vimeo link in its host's own player. */
export function EmbedVideoPlayerScreen({ route }: ScreenProps<'EmbedVideoPlayerScreen'>) {
  const { url } = route.params;
  return (
    <PlayerFrame pageUrl={url}>
      <WebViewVideoPlayer videoLink={url} />
    </PlayerFrame>
  );
}

function WebViewVideoPlayer({ videoLink }: { videoLink: string }) {
  const { commonConfig } = useContextCustomView();
  const address = videoLinkParser(videoLink, commonConfig)?.embedURL;
  const [shown, setShown] = useState(address);
  // Setting state during rendering makes React render again at once with the new address. When the
  // parser yields none, the last usable address stays, so a page that is already playing is kept.
  if (address && address !== shown) setShown(address);
  return shown ? <WebPage url={shown} isVideo /> : null;
}
