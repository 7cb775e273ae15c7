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
