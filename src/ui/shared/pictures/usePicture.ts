import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { retryDelayInMs } from '@/app/http/QueryManager';
import { followAppState } from '@/platform/appState';

/** An address may be missing: not known yet, or not given by the server. */
type RemotePicture = { uri?: string | null; width?: number; height?: number };
/**
 * An imported picture (a number on a phone, an address in a browser), a remote one, or one in
 * several sizes, the best first.
 */
export type PictureSource = number | string | RemotePicture | readonly RemotePicture[];

type Candidate = {
  key: string;
  source: number | { uri: string; width?: number; height?: number }[];
};
type PictureProps = Pick<Candidate, 'source'> & {
  recyclingKey: string;
  accessibilityLabel: string;
  onError: () => void;
};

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
 * address or only broken ones. Those are tried again, as the network may have been to blame.
 */
export function usePicture(source: PictureSource | null | undefined): PictureProps | undefined {
  const [broken, setBroken] = useState<string[]>([]);
  const current = pictureCandidates(source).find(({ key }) => !broken.includes(key));
  useRetry(!current && broken.length > 0, () => setBroken([]));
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

/** Calls `retry` after a pause, and when the member opens the screen or comes back to the app. */
function useRetry(hasFailed: boolean, retry: () => void): void {
  const screen = use(NavigationContext);
  const pause = useRef(retryDelayInMs);
  const onRetry = useEffectEvent(retry);

  useEffect(() => {
    if (!hasFailed) return;
    const timer = setTimeout(() => onRetry(), pause.current);
    pause.current *= 2; // The address may be wrong for good.
    const stopFocus = screen?.addListener('focus', () => onRetry());
    const stopAppState = followAppState((isActive) => isActive && onRetry());
    return () => {
      clearTimeout(timer);
      stopFocus?.();
      stopAppState();
    };
  }, [hasFailed, screen]);
}
