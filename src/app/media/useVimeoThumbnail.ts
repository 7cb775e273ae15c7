/*
 * Asks for the still of a Vimeo video when a record has no picture, and keeps the answer with its
 * link, so that a still is not shown for another video.
 */
import { useEffect, useState } from 'react';
import { getExerciseThumbnail } from './getExerciseThumbnail';
import { videoLinkParser } from './videoLinkParser';

/** A still that only the server knows: undefined until it responds, null when there is none. */
export function useVimeoThumbnail(
  picture: string | null | undefined,
  videoLink: string | null | undefined,
): string | null | undefined {
  const link = !picture && videoLinkParser(videoLink)?.type === 'vimeo' ? videoLink : null;
  const [answer, setAnswer] = useState<{ link: string; uri: string | null }>();

  useEffect(() => {
    if (!link) return;
    // Cleared when the link changes or the component goes, so a late answer can't overwrite a
    // newer one.
    let isWanted = true;
    getExerciseThumbnail(null, link).then((uri) => {
      if (isWanted) setAnswer({ link, uri });
    });
    return () => {
      isWanted = false;
    };
  }, [link]);

  if (!link) return null;
  // Right after a change of link the stored answer still belongs to the old one, which counts as
  // not yet answered.
  return answer?.link === link ? answer.uri : undefined;
}
