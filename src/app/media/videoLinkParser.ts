/*
 * Recognises YouTube and Vimeo links by their form and builds the address of the embedded player
 * from the id, trying YouTube first.
 */
import { webAddresses } from './webAddresses';

type VideoLink = { type: 'youtube' | 'vimeo'; videoId: string; embedURL: string };

const youtubeLink = /^https?:\/\/(?:www\.youtube\.com\/watch\?v=|youtu\.be\/)([^#&?]+)/;
const vimeoLink = /^https?:\/\/(?:player\.)?vimeo\.com\/(?:video\/)?(\d+)/;

/** The video behind a link, with the page that plays it. Other links give nothing. */
export function videoLinkParser(
  link: unknown,
  { youtubeBaseUrl = webAddresses.youtube }: { youtubeBaseUrl?: string } = {},
): VideoLink | undefined {
  if (typeof link !== 'string') return undefined;
  const youtubeId = youtubeLink.exec(link)?.[1];
  if (youtubeId) {
    const embedURL = `${youtubeBaseUrl}/embed/${youtubeId}/?rel=0&playsinline=1&loop=1&autoplay=1&fs=0`;
    return { type: 'youtube', videoId: youtubeId, embedURL };
  }
  const vimeoId = vimeoLink.exec(link)?.[1];
  if (!vimeoId) return undefined;
  const embedURL = `${webAddresses.vimeoPlayer}/video/${vimeoId}`;
  return { type: 'vimeo', videoId: vimeoId, embedURL };
}
