/*
 * Works out which video libraries the member can open in the main club and gives each a title and
 * a picture. The table of candidates comes from the edition's configuration or else from the
 * built-in list. An access check for each row thins it out, and the remaining rows are joined with
 * texts and pictures on each render.
 */
import { useState } from 'react';
import { getBundleConfigValue } from '@/app/config/config';
import type { Edition } from '@/app/config/editions';
import { createProvider } from '@/app/contexts';
import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import defaultPicture from '../../../assets/images/Video/defaultVideoImage.jpeg';
import lesMills from '../../../assets/images/Video/lesMills.jpg';
import live from '../../../assets/images/Video/liveVideoImage.jpg';
import myBestLife from '../../../assets/images/Video/myBestLife.png';
import waf from '../../../assets/images/Video/waf.jpeg';
import {
  builtInLibraries,
  getFoldersToSkip,
  getLibraryTitle,
  keepAccessible,
  type TitleSources,
  type VideoLibraryRow,
} from './videoLibraryApi';

/**
 * `picture` is missing when the row's `pictureName` has no entry in the picture map.
 */
export type VideoLibrary = VideoLibraryRow & { title: string; picture?: LibraryPicture };

/**
 * The undefined defaults matter: `getLibraryTitle` and the choice of the table both take undefined
 * to mean that the edition sets nothing.
 */
const readEdition = (): TitleSources['edition'] => ({
  customVideoLibraryList: getBundleConfigValue('customVideoLibraryList', undefined),
  customVodLibrarySectionLabel: getBundleConfigValue('customVodLibrarySectionLabel', undefined),
  customVodLibraryLabelVimeo: getBundleConfigValue('customVodLibraryLabelVimeo', undefined),
});

function useVideoLibraries() {
  const { mainClubId } = useContextSession();
  const { localText: texts } = useTranslation('VideoLibraryProvider');
  const { customViewMap, customHomeTemplate } = useContextCustomView();
  const clubLabel = customViewMap.homeScreen0VideoCustomLibraryLabel;
  // Passing the function itself makes React read the configuration once per mounted provider, not
  // on each render.
  const [edition] = useState(readEdition);
  const [pictureMap] = useState(getVideoPictureMap);
  // An edition's list replaces the built-in one as a whole, even when it is empty.
  const table = edition.customVideoLibraryList ?? builtInLibraries;
  const load = useLoad(
    () => (mainClubId ? keepAccessible(mainClubId, table) : null),
    [mainClubId],
    // The fixed home has a tile for them.
    { retriesOffline: true, isLater: customHomeTemplate.components.length > 0 },
  );
  // Empty while the checks are running; `load` is returned as well, so that a consumer can tell
  // this from a club without libraries.
  const rows = load.value ?? [];
  const videoLibrary: VideoLibrary[] = rows.map((row) => ({
    ...row,
    title: getLibraryTitle(row, { edition, texts, clubLabel }),
    picture: pictureMap[row.pictureName],
  }));
  // Only rows that passed the check count here, so the folder of a refused library is not among
  // those to skip.
  return { videoLibrary, load, pictureMap, foldersToSkip: getFoldersToSkip(rows) };
}

/** The video libraries that the member may open in the main club. */
export const [VideoLibraryProvider, useContextVideoLibraries] = createProvider(useVideoLibraries);

type LibraryPicture = typeof defaultPicture | { uri: string };

/**
 * A configured value is wrapped as `{ uri }`, while the fallback is an image bundled with the app.
 */
const ofEdition = (
  field: Extract<keyof Edition, `customImage${'Vod' | 'Video'}${string}`>,
  builtIn: LibraryPicture = defaultPicture,
) => getBundleConfigValue(field, builtIn, (uri): LibraryPicture => ({ uri }));

/**
 * The keys are the values that `pictureName` takes in the library tables. The three pictures
 * without `ofEdition` are the same in every edition.
 */
const getVideoPictureMap = (): Record<string, LibraryPicture | undefined> => ({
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
