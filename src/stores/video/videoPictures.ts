/*
 * Maps the picture names used in library rows to images. Some names let the edition supply an
 * image address and have a bundled image as fallback, while others always use the bundled one. The
 * map is built anew on each call, so a caller that wants a stable object has to keep it.
 */
import type { Edition } from '@/app/config/editions';
import { getBundleConfigValue } from '@/app/config/getBundleConfigValue';
import defaultPicture from '../../../assets/images/Video/defaultVideoImage.jpeg';
import lesMills from '../../../assets/images/Video/lesMills.jpg';
import live from '../../../assets/images/Video/liveVideoImage.jpg';
import myBestLife from '../../../assets/images/Video/myBestLife.png';
import waf from '../../../assets/images/Video/waf.jpeg';

export type LibraryPicture = typeof defaultPicture | { uri: string };

/**
 * Wraps a configured address as `{ uri }`, the form an image source takes for a remote picture; a
 * bundled asset is used as it is. The `Extract` type limits `field` to edition keys that begin
 * with `customImageVod` or `customImageVideo`.
 */
const ofEdition = (
  field: Extract<keyof Edition, `customImage${'Vod' | 'Video'}${string}`>,
  builtIn: LibraryPicture = defaultPicture,
) => getBundleConfigValue(field, builtIn, (uri): LibraryPicture => ({ uri }));

/**
 * The keys must match the `pictureName` of the library rows exactly. An unknown name yields
 * undefined, which the return type makes callers handle.
 */
export const getVideoPictureMap = (): Record<string, LibraryPicture | undefined> => ({
  PictureDefault: ofEdition('customImageVodVideoImage'),
  PictureVimeo: ofEdition('customImageVodVimeoImage'),
  PictureVideoLibraryLive: ofEdition('customImageVideoLibraryLive', live),
  PictureVideoLibraryLesMills: lesMills,
  PictureVideoLibraryWAF: waf,
  PictureVideoLibraryMBL: myBestLife,
  PictureVideoLibrarySpecial1: ofEdition('customImageVodVideoImageSpecial1'),
  PictureVideoLibrarySpecial2: ofEdition('customImageVodVideoImageSpecial2'),
  PictureVideoLibrarySpecial3: ofEdition('customImageVodVideoImageSpecial3'),
});
