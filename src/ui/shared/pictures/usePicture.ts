import type { ImageProps, ImageSource } from 'expo-image';
import { useState } from 'react';

/** An address may be missing: not known yet, or not given by the server. */
type RemotePicture = { uri?: string | null; width?: number; height?: number };
/**
 * An imported picture (a number on a phone, an address in a browser), a remote one, or one in
 * several sizes, the best first.
 */
export type PictureSource = number | string | RemotePicture | readonly RemotePicture[];

type Candidate = { key: string; source: number | ImageSource[] };

/** Sizes that are known let the platform choose. Without them, each address is a try of its own. */
function pictureCandidates(source: PictureSource | null | undefined): Candidate[] {
  if (source == null) return [];
  if (typeof source === 'number') return [{ key: String(source), source }];
  if (typeof source === 'string') return pictureCandidates({ uri: source });
  const pictures = [source].flat().flatMap(({ uri, width, height }) => {
    if (!uri) return [];
    return width && height ? { uri, width, height } : { uri };
  });
  if (pictures.length > 1 && pictures.every((picture) => 'width' in picture)) {
    return [{ key: pictures.map(({ uri }) => uri).join(' '), source: pictures }];
  }
  return pictures.map((picture) => ({ key: picture.uri, source: [picture] }));
}

/**
 * The properties of the image that shows a picture; undefined, for a placeholder, when it has no
 * address or only broken ones.
 */
export function usePicture(source: PictureSource | null | undefined): ImageProps | undefined {
  const [broken, setBroken] = useState<string[]>([]);
  const current = pictureCandidates(source).find(({ key }) => !broken.includes(key));
  return (
    current && {
      source: current.source,
      // A row of a list that shows another item never shows the picture of the one before.
      recyclingKey: current.key,
      // Decoration, unless the caller names it. In a browser the library ignores `alt`.
      accessibilityLabel: '',
      onError: () => setBroken((keys) => [...keys, current.key]),
    }
  );
}
