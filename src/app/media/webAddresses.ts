import { config } from '@/app/config/config';

/** The base addresses of pictures, pages and videos. None ends in "/" but the media storage. */
export const webAddresses = {
  mediaStorage: process.env.EXPO_PUBLIC_MEDIA_URL ?? `${config.baseURL}media/`,
  policy: process.env.EXPO_PUBLIC_POLICY_URL ?? `${config.baseURL}mentions`,
  facebook: 'https://www.facebook.com',
  instagram: 'https://www.instagram.com',
  twitter: 'https://twitter.com',
  youtube: 'https://www.youtube.com',
  youtubePictures: 'https://img.youtube.com',
  vimeoPlayer: 'https://player.vimeo.com',
};

/** The server names its pictures by file name, and those of others by their whole address. */
export const getURLPicturePath = <T>(picture: T): T =>
  typeof picture === 'string' && !picture.startsWith('http')
    ? ((webAddresses.mediaStorage + picture) as T)
    : picture;

type ClubPictures = { blurredPictureFileName?: string | null; bannerPlaceholder?: string | null };

/** The address of a club's banner, or null when it has none. */
export const parseBannerUrl = (club: ClubPictures): string | null =>
  getURLPicturePath(club.blurredPictureFileName ?? club.bannerPlaceholder ?? null);

export const getVLPolicy = (): string => webAddresses.policy;

// Clubs fill in either the name of their account or the address of its page.
const getPage = (network: string, account: string): string =>
  account.startsWith('http') ? account : `${network}/${account}`;

export const getFacebookURLFromAccount = (account: string): string =>
  getPage(webAddresses.facebook, account);

export const getInstagramURLFromAccount = (account: string): string =>
  getPage(webAddresses.instagram, account);

export const getTwitterURLFromAccount = (account: string): string =>
  getPage(webAddresses.twitter, account);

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
