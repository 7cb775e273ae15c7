import type { Edition } from '@/app/config/editions';

export type VideoLibraryRow = {
  /** Place of its title in the catalog's list of titles. */
  id: number;
  /** What the server calls it. */
  name: string;
  pictureName: string;
  category: 'folder' | 'list' | 'live';
  /** Makes it show one folder of the library. */
  uri?: string;
};

export const builtInLibraries: VideoLibraryRow[] = [
  { id: 0, name: 'lesMills', pictureName: 'PictureVideoLibraryLesMills', category: 'folder' },
  { id: 1, name: 'vimeo', pictureName: 'PictureVimeo', category: 'folder' },
  { id: 2, name: 'clubVOD', pictureName: 'PictureDefault', category: 'list' },
  { id: 3, name: 'live', pictureName: 'PictureVideoLibraryLive', category: 'live' },
  { id: 4, name: 'waf', pictureName: 'PictureVideoLibraryWAF', category: 'folder' },
  { id: 5, name: 'myBestLife', pictureName: 'PictureVideoLibraryMBL', category: 'folder' },
];

export type TitleSources = {
  edition: Pick<
    Edition,
    'customVideoLibraryList' | 'customVodLibrarySectionLabel' | 'customVodLibraryLabelVimeo'
  >;
  texts: { videoLibraries: readonly string[]; quorvaneVideoLibrary: readonly string[] };
  /** What the club calls its own library. */
  clubLabel?: string | null;
};

export function getLibraryTitle(row: VideoLibraryRow, sources: TitleSources): string {
  const { edition, texts, clubLabel } = sources;
  const hasOwnList = edition.customVideoLibraryList !== undefined;
  const title = (hasOwnList ? texts.quorvaneVideoLibrary : texts.videoLibraries)[row.id] ?? '';
  if (row.name !== 'vimeo') return edition.customVodLibrarySectionLabel ?? title;
  if (row.uri) return title;
  return hasOwnList ? clubLabel || title : (edition.customVodLibraryLabelVimeo ?? title);
}

/** Folders that are libraries of their own, and are therefore left out of their library's view. */
export const getFoldersToSkip = (rows: VideoLibraryRow[]): string[] =>
  rows.flatMap(({ category, uri }) => (category === 'list' && uri ? [uri] : []));
