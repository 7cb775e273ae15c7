/*
 * Provides the video libraries of the current main club, ready to display. The edition's own
 * table, or else the built-in one, goes through `keepAccessible`, which asks the server about
 * every row. The rows that remain get their title and picture during render, outside the load, so
 * new texts or a new club label show without repeating the access checks.
 */
import { useState } from 'react';
import { getBundleConfigValue } from '@/app/config/getBundleConfigValue';
import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { createProvider } from '@/stores/slot/createProvider';
import { keepAccessible } from './keepAccessible';
import {
  builtInLibraries,
  getFoldersToSkip,
  getLibraryTitle,
  type TitleSources,
  type VideoLibraryRow,
} from './videoLibraries';
import { getVideoPictureMap, type LibraryPicture } from './videoPictures';

/**
 * `picture` is optional because a row's `pictureName` may have no entry in the picture map.
 */
export type VideoLibrary = VideoLibraryRow & { title: string; picture?: LibraryPicture };

/**
 * The undefined fallbacks matter: `getLibraryTitle` takes any other value of
 * `customVideoLibraryList` as a sign that the edition has its own list, and then looks up titles
 * in a different list of texts.
 */
const readEdition = (): TitleSources['edition'] => ({
  customVideoLibraryList: getBundleConfigValue('customVideoLibraryList', undefined),
  customVodLibrarySectionLabel: getBundleConfigValue('customVodLibrarySectionLabel', undefined),
  customVodLibraryLabelVimeo: getBundleConfigValue('customVodLibraryLabelVimeo', undefined),
});

function useVideoLibraries() {
  const { mainClubId } = useContextSession();
  const { localText: texts } = useTranslation('VideoLibraryProvider');
  const clubLabel = useContextCustomView().customViewMap.homeScreen0VideoCustomLibraryLabel;
  // Passing the function itself lets React call it for the initial state only, so later renders
  // reuse the same edition values.
  const [edition] = useState(readEdition);
  const [pictureMap] = useState(getVideoPictureMap);
  // An edition's list replaces the built-in libraries as a whole; the two are not merged.
  const table = edition.customVideoLibraryList ?? builtInLibraries;
  // Without a club there is nothing to ask, and `rows` is an empty list until an answer arrives.
  const { value: rows = [] } = useLoad(
    () => (mainClubId ? keepAccessible(mainClubId, table) : null),
    [mainClubId],
    { retriesOffline: true },
  );
  const videoLibrary: VideoLibrary[] = rows.map((row) => ({
    ...row,
    title: getLibraryTitle(row, { edition, texts, clubLabel }),
    picture: pictureMap[row.pictureName],
  }));
  // Only accessible rows count here, so a folder whose own library is refused is not skipped in
  // the library that contains it.
  return { videoLibrary, pictureMap, foldersToSkip: getFoldersToSkip(rows) };
}

/** The video libraries that the member may open in the main club. */
export const [VideoLibraryProvider, useContextVideoLibraries] = createProvider(useVideoLibraries);
