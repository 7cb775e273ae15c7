import { useRef, useState } from 'react';

type Measures = { offset?: number; visibleHeight?: number; articleHeight?: number };

/**
 * Whether the member has reached the end of the article while its comments were open. The first
 * time at the end decides.
 */
export function useCommentBoxReveal(areCommentsOpen: boolean) {
  const [isShown, setIsShown] = useState<boolean>();
  const known = useRef<Measures>({});

  const measure = (measures: Measures) => {
    const { offset = 0, visibleHeight, articleHeight } = Object.assign(known.current, measures);
    if (isShown !== undefined || !visibleHeight || !articleHeight) return;
    if (offset + visibleHeight > articleHeight) setIsShown(areCommentsOpen);
  };
  return [Boolean(isShown) && areCommentsOpen, measure] as const;
}
