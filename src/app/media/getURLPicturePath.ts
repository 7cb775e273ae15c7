import { webAddresses } from './webAddresses';

/** The server names its pictures by file name, and those of others by their whole address. */
export const getURLPicturePath = <T>(picture: T): T =>
  typeof picture === 'string' && !picture.startsWith('http')
    ? ((webAddresses.mediaStorage + picture) as T)
    : picture;

type ClubPictures = { blurredPictureFileName?: string | null; bannerPlaceholder?: string | null };

/** The address of a club's banner, or null when it has none. */
export const parseBannerUrl = (club: ClubPictures): string | null =>
  getURLPicturePath(club.blurredPictureFileName ?? club.bannerPlaceholder ?? null);
